import type { AdjacentSeatHold, SeatHoldOrder } from '#/types/addonRequests';
import type { EmptyAdjacentSeatEntry } from '#/types/addons';
import { marketOf } from '#/utils/booking/segments';
import { PNR_IS_ON_HOLD_SUCCESS } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../types';

/** The empty seats beside one passenger on a journey: those to give back, and those to take. */
export interface AdjacentSeatChange {
  readonly journeyKey: string;
  readonly passengerKey: string;
  /** "DELBOM" */
  readonly route: string;
  readonly booked?: EmptyAdjacentSeatEntry;
  readonly chosen?: EmptyAdjacentSeatEntry;
}

const withSeats = (entry: EmptyAdjacentSeatEntry | undefined) => (entry?.seats.length ? entry : undefined);

export const adjacentSeatChanges = (addons: LoadedAddons): readonly AdjacentSeatChange[] =>
  addons.currentBooking.journeys
    .flatMap((journey) =>
      Object.keys(addons.currentBooking.passengers).map((passengerKey) => ({
        journeyKey: journey.journeyKey,
        passengerKey,
        route: marketOf(journey),
        booked: withSeats(addons.emptyAdjacentSeatsApi[journey.journeyKey]?.[passengerKey]),
        chosen: withSeats(addons.emptyAdjacentSeats[journey.journeyKey]?.[passengerKey]),
      })),
    )
    .filter(({ booked, chosen }) => booked?.seats.join() !== chosen?.seats.join());

export const holdOrderOf = ({ TXNID, seats, paxInfo }: EmptyAdjacentSeatEntry): SeatHoldOrder => ({
  TXNID: TXNID ?? '',
  PaxFirstName: '',
  PaxLastName: '',
  PaxTitle: '',
  PaxType: '',
  ...paxInfo,
  SeatNo: seats,
});

const isSameName = (one: string, other = '') => one.toUpperCase() === other.toUpperCase();

/** The hold of each change. Passengers of one name take one answer each. */
export function matchHolds(changes: readonly AdjacentSeatChange[], answers: readonly AdjacentSeatHold[]) {
  const left = answers.filter(({ Status }) => Status === PNR_IS_ON_HOLD_SUCCESS);
  return changes.flatMap((change) => {
    const { paxInfo } = change.chosen ?? {};
    const index = left.findIndex(
      ({ PaxFname, PaxLname, Journey }) =>
        Journey === change.route &&
        isSameName(PaxFname, paxInfo?.PaxFirstName) &&
        isSameName(PaxLname, paxInfo?.PaxLastName),
    );
    const [hold] = index < 0 ? [] : left.splice(index, 1);
    return hold && change.chosen ? [{ ...change, chosen: change.chosen, hold }] : [];
  });
}
