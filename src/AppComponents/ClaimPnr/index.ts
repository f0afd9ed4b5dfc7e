export { ClaimDialogs } from './ClaimDialogs';
