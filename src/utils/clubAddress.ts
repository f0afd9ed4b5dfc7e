import { encryptWithPassPhrase } from './passPhraseEncryption';
import { settings } from './settings';

/** A page of the loyalty club that knows the member by the encrypted token details. */
export const clubAddress = (page: string, userTokenDetails: object) =>
  `${page}?userTokenKey=${encryptWithPassPhrase(JSON.stringify(userTokenDetails), settings.userTokenKey)}`;
