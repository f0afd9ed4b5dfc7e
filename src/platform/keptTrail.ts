import { keptText } from './keptText';

/** Where this tab has been. */
export const keptTrail = keptText('trail');
