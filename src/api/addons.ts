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
import type { AvailableSsrTable } from '#/types/addons';
import type { SegmentSeatMap } from '#/types/seatMap';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

type Done = Readonly<Record<string, never>>;

/** What can be added to the current booking. */
export const readAvailableSsrs = (currencyCode = 'INR') =>
  clientApi.post<AvailableSsrTable>(`${endpoints.getAvailableSSRsForBooking}?t=${Date.now()}`, { currencyCode });

export const addSsrs = (request: AddSsrsRequest) => clientApi.post<Done>(endpoints.addSSRBulk, request);

export const deleteSsr = (request: DeleteSsrRequest) => clientApi.delete<Done>(endpoints.deleteSSR, request);

interface SsrChanges {
  readonly deleted: readonly DeleteSsrRequest[];
  readonly added: AddSsrsRequest['keys'];
}

/** Takes SSRs off the open booking before it adds others: of some, a passenger has only one. */
export async function changeSsrs(pnr: string | null, changes: readonly SsrChanges[]) {
  for (const { ssrKey, ssrCode } of changes.flatMap(({ deleted }) => deleted)) {
    await deleteSsr({ ssrKey, ssrCode, pnr });
  }
  const keys = changes.flatMap(({ added }) => added);
  if (keys.length > 0) await addSsrs({ keys, pnr });
}

export const readInsuranceFee = (passengerKey: string) =>
  clientApi.get<{ readonly data: number }>(
    `${endpoints.insuranceFee}?passengerKey=${encodeURIComponent(passengerKey)}`,
  );

/** Takes insurance and other fees off the booking. */
export const deleteFees = (passengerFeeKeys: readonly string[]) =>
  clientApi.delete<Done>(endpoints.insuranceFee, { passengerFeeKeys });

/** Charges for what the booking holds of it; without any it changes nothing. */
export const settleZeroCancellation = (collectedCurrencyCode: string) =>
  clientApi.put<Done>(endpoints.zeroCancellation, { collectedCurrencyCode });

type ConfirmComment =
  | { readonly pnr: string | null }
  /** A text of its own, on the booking that is open. */
  | { readonly verifyOtpCanModComment: string };

/** Notes that the traveller agreed to a change, or has proved who they are. */
export const addConfirmComment = (comment: ConfirmComment) =>
  clientApi.post<Done>(endpoints.addConfirmComment, comment);

interface SeatMapsAnswer {
  readonly data: readonly SegmentSeatMap[];
}

/** A map for each flight of the booking. */
export const readAllSeatMaps = () => clientApi.get<SeatMapsAnswer>(endpoints.fetchAllSeatMaps);

export const readSeatMaps = (journeyKey: string) =>
  clientApi.get<SeatMapsAnswer>(`${endpoints.fetchSeatMaps}?journeyKey=${encodeURIComponent(journeyKey)}`);

export interface SeatOrder {
  readonly passengerKey: string;
  readonly unitKey: string;
}

const seatQuery = ({ passengerKey, unitKey }: SeatOrder) =>
  `?passengerKey=${encodeURIComponent(passengerKey)}&unitKey=${encodeURIComponent(unitKey)}`;

export const assignSeat = (seat: SeatOrder) => clientApi.post<Done>(endpoints.assignSeat + seatQuery(seat));

export const removeSeat = (seat: SeatOrder) => clientApi.delete<Done>(endpoints.removeSeat + seatQuery(seat));

export const readEmptySeatFare = (request: EmptySeatFareRequest) =>
  clientApi.post<{ readonly data: EmptySeatFare }>(endpoints.emptySeatFare, request);

/** Blocks empty seats; each order is answered on its own. */
export const holdSeats = (CreateHoldBookings: readonly SeatHoldOrder[]) =>
  clientApi.post<{ readonly CreateHoldBookingsResponse: readonly AdjacentSeatHold[] }>(
    endpoints.createHoldBookingForAdjacentSeatFare,
    { CreateHoldBookings },
  );

export const cancelHolds = (request: CancelHoldRequest) =>
  clientApi.post<unknown>(endpoints.cancelHoldBookingForAdjacentSeatFare, request);

export const chargeAdjacentSeats = (request: AdjacentSeatFeeRequest) =>
  clientApi.post<Done>(endpoints.adjacentSeatFee, request);

export const dropAdjacentSeats = (request: DeleteAdjacentSeatsRequest) =>
  clientApi.delete<Done>(endpoints.deleteAdjacentSeatFee, request);

interface HoldConfirmation {
  readonly TXNID: string;
  readonly PseudoPNR: string;
  /** The booking that has paid for the seats. */
  readonly BookingPNR: string;
}

export const confirmHolds = (ConfirmHoldBookings: readonly HoldConfirmation[]) =>
  clientApi.post<unknown>(endpoints.confirmHoldBookingForAdjacentSeatFare, { ConfirmHoldBookings });
