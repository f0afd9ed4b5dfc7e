import type {
  AddSsrsRequest,
  AdjacentSeatFeeRequest,
  AdjacentSeatHold,
  CancelHoldRequest,
  DeleteAdjacentSeatsRequest,
  DeleteSsrRequest,
  EmptySeatFare,
  EmptySeatFareRequest,
  SeatHoldOrder,
} from '#/types/addonRequests';
import { clientApi } from '#/utils/clientApi';
import { change } from './answer';
import { endpoints } from './endpoints';
import type { OpenBooking } from './openBooking';
import { readSeatMapsAnswer, readSsrTable } from './records/addons';

export const readAvailableSsrs = (_: OpenBooking, currencyCode = 'INR') =>
  clientApi.post(`${endpoints.getAvailableSSRsForBooking}?t=${Date.now()}`, { currencyCode }).then(readSsrTable);

export const addSsrs = ({ recordLocator: pnr }: OpenBooking, keys: AddSsrsRequest['keys']) =>
  change('POST', endpoints.addSSRBulk, { keys, pnr });

export const deleteSsr = ({ recordLocator: pnr }: OpenBooking, { ssrKey, ssrCode }: DeleteSsrRequest) =>
  change('DELETE', endpoints.deleteSSR, { ssrKey, ssrCode, pnr });

interface SsrChanges {
  readonly deleted: readonly DeleteSsrRequest[];
  readonly added: AddSsrsRequest['keys'];
}

/** Takes SSRs off before it adds others: of some, a passenger has only one. */
export async function changeSsrs(booking: OpenBooking, changes: readonly SsrChanges[]) {
  for (const ssr of changes.flatMap(({ deleted }) => deleted)) await deleteSsr(booking, ssr);
  const keys = changes.flatMap(({ added }) => added);
  if (keys.length > 0) await addSsrs(booking, keys);
}

export const readInsuranceFee = (_: OpenBooking, passengerKey: string) =>
  clientApi.get<{ readonly data: number }>(
    `${endpoints.insuranceFee}?passengerKey=${encodeURIComponent(passengerKey)}`,
  );

/** Takes insurance and other fees off the booking. */
export const deleteFees = (_: OpenBooking, passengerFeeKeys: readonly string[]) =>
  change('DELETE', endpoints.insuranceFee, { passengerFeeKeys });

/** Charges for what the booking holds of it; without any it changes nothing. */
export const settleZeroCancellation = ({ currencyCode: collectedCurrencyCode }: OpenBooking) =>
  change('PUT', endpoints.zeroCancellation, { collectedCurrencyCode });

/** Notes that the traveller agreed to a change or, with a text of its own, that they have proved who they are. */
export const addConfirmComment = ({ recordLocator: pnr }: OpenBooking, verifyOtpCanModComment?: string) =>
  change('POST', endpoints.addConfirmComment, verifyOtpCanModComment ? { verifyOtpCanModComment } : { pnr });

/** A map for each flight of the booking. */
export const readAllSeatMaps = (_: OpenBooking) => clientApi.get(endpoints.fetchAllSeatMaps).then(readSeatMapsAnswer);

export const readSeatMaps = (_: OpenBooking, journeyKey: string) =>
  clientApi.get(`${endpoints.fetchSeatMaps}?journeyKey=${encodeURIComponent(journeyKey)}`).then(readSeatMapsAnswer);

export interface SeatOrder {
  readonly passengerKey: string;
  readonly unitKey: string;
}

const seatQuery = ({ passengerKey, unitKey }: SeatOrder) =>
  `?passengerKey=${encodeURIComponent(passengerKey)}&unitKey=${encodeURIComponent(unitKey)}`;

export const assignSeat = (_: OpenBooking, seat: SeatOrder) => change('POST', endpoints.assignSeat + seatQuery(seat));

export const removeSeat = (_: OpenBooking, seat: SeatOrder) => change('DELETE', endpoints.removeSeat + seatQuery(seat));

export const readEmptySeatFare = (_: OpenBooking, request: EmptySeatFareRequest) =>
  clientApi.post<{ readonly data: EmptySeatFare }>(endpoints.emptySeatFare, request);

/** Blocks empty seats; each order is answered on its own. */
export const holdSeats = (_: OpenBooking, CreateHoldBookings: readonly SeatHoldOrder[]) =>
  clientApi.post<{ readonly CreateHoldBookingsResponse: readonly AdjacentSeatHold[] }>(
    endpoints.createHoldBookingForAdjacentSeatFare,
    { CreateHoldBookings },
  );

export const cancelHolds = ({ passengers, info }: OpenBooking, CancelPsuedoPNR: CancelHoldRequest['CancelPsuedoPNR']) =>
  change('POST', endpoints.cancelHoldBookingForAdjacentSeatFare, { CancelPsuedoPNR, passengers, info });

export const chargeAdjacentSeats = (_: OpenBooking, request: AdjacentSeatFeeRequest) =>
  change('POST', endpoints.adjacentSeatFee, request);

export const dropAdjacentSeats = ({ passengers, info }: OpenBooking, paxKeys: DeleteAdjacentSeatsRequest['paxKeys']) =>
  change('DELETE', endpoints.deleteAdjacentSeatFee, { paxKeys, passengers, info });

interface HoldConfirmation {
  readonly TXNID: string;
  readonly PseudoPNR: string;
  /** The booking that has paid for the seats. */
  readonly BookingPNR: string;
}

export const confirmHolds = (ConfirmHoldBookings: readonly HoldConfirmation[]) =>
  change('POST', endpoints.confirmHoldBookingForAdjacentSeatFare, { ConfirmHoldBookings });
