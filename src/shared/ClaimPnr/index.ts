export { ClaimDialogs } from './ClaimDialogs';
export { PnrEntry } from './PnrEntry';
