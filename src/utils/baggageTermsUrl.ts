import { settings } from './settings';

/** What travellers may take along. */
export const baggageTermsUrl = `${settings.staticPagesUrl}/Tnc.aspx`;
