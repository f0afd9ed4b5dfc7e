export { ClaimPnrModal } from './ClaimPnrModal';
export { ClaimPnrPassengerList } from './ClaimPnrPassengerList';
