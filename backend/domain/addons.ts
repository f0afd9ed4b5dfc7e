import type { Product } from '../data/addons';
import { Refusal } from '../refusal';
import { chooseComboMeals } from './combo';
import { completeNote } from './extraSeats';
import { segmentKeyOf } from './flightRecords';
import { journeysAhead, salesFor } from './offers';
import type { Reservation, SoldSsr } from './reservation';
import { findSeat, isFree } from './seatMaps';
import { sellSeats, sellSsrs } from './selling';

export interface SsrOrder {
  readonly ssrKey: string;
  readonly note?: string;
}

/** Neither the passenger nor the flight may have more of it than there is. */
function isWithinLimits({ ssrs }: Reservation, ssrKey: string, { available, limitPerPassenger = 1 }: Product) {
  const own = ssrs.filter((ssr) => ssr.ssrKey === ssrKey);
  const [sample] = own;
  const everybodys = ssrs.filter(
    ({ ssrCode, segmentKeys }) => ssrCode === sample?.ssrCode && segmentKeys[0] === sample.segmentKeys[0],
  );
  return own.length <= limitPerPassenger && (available === undefined || everybodys.length <= available);
}

/** What was taken off a committed booking comes back as it was, at the price that was paid. */
function restoreSales(reservation: Reservation, { ssrs }: Pick<Reservation, 'ssrs'>): Reservation {
  const gone = ssrs.filter(
    ({ ssrKey, createdDate }) =>
      !reservation.ssrs.some((ssr) => ssr.ssrKey === ssrKey && ssr.createdDate === createdDate),
  );
  const restore = (ssr: SoldSsr) => {
    const isNew = ssr.createdDate > reservation.modifiedDate;
    const index = isNew ? gone.findIndex(({ ssrKey }) => ssrKey === ssr.ssrKey) : -1;
    return index < 0 ? ssr : gone.splice(index, 1);
  };
  return { ...reservation, ssrs: reservation.ssrs.flatMap(restore) };
}

/** Sells everything that is asked for, or nothing. */
export function addSsrs(
  reservation: Reservation,
  orders: readonly SsrOrder[],
  now: Date,
  committed: Pick<Reservation, 'ssrs'> = { ssrs: [] },
): Reservation {
  const onSale = new Map(salesFor(reservation, now).map((offer) => [offer.ssrKey, offer]));
  const offers = orders.map(({ ssrKey, note }) => {
    const offer = onSale.get(ssrKey);
    if (!offer) throw new Refusal(400, 'nsk-server:SsrNotAvailable');
    return { ...offer, sale: { ...offer.sale, note: completeNote(reservation, note) } };
  });
  const sold = sellSsrs(
    reservation,
    offers.map(({ sale }) => sale),
    now,
  );
  if (!offers.every(({ ssrKey, product }) => isWithinLimits(sold, ssrKey, product))) {
    throw new Refusal(400, 'nsk-server:SsrLimitExceeded');
  }
  return chooseComboMeals(restoreSales(sold, committed));
}

/** Takes back the last one with the key. */
export function deleteSsr(reservation: Reservation, ssrKey: string): Reservation {
  const index = reservation.ssrs.findLastIndex((ssr) => ssr.ssrKey === ssrKey);
  if (index < 0) throw new Refusal(404, 'nsk-server:SsrNotFound');
  return chooseComboMeals({ ...reservation, ssrs: reservation.ssrs.toSpliced(index, 1) });
}

interface SeatOrder {
  readonly passengerKey: string;
  readonly unitKey: string;
}

export function assignSeat(reservation: Reservation, { passengerKey, unitKey }: SeatOrder, now: Date) {
  const seat = findSeat(reservation, unitKey);
  const isOwn = reservation.seats.some((sold) => sold.unitKey === unitKey && sold.passengerKey === passengerKey);
  const isAhead = journeysAhead(reservation, now).some(({ flights }) =>
    flights.some((flight) => segmentKeyOf(flight) === seat?.segmentKey),
  );
  if (!seat || !isAhead || !(isOwn || isFree(reservation, unitKey)))
    throw new Refusal(400, 'nsk-server:SeatNotAvailable');
  if (!reservation.travellers.some((traveller) => traveller.passengerKey === passengerKey)) {
    throw new Refusal(404, 'nsk-server:PassengerNotFound');
  }
  const hasOther = reservation.seats.some(
    (sold) => sold.passengerKey === passengerKey && sold.segmentKey === seat.segmentKey && sold.unitKey !== unitKey,
  );
  if (hasOther) throw new Refusal(400, 'nsk-server:PassengerHasSeat');
  return sellSeats(reservation, [{ ...seat, passengerKey }], now);
}

export function removeSeat(reservation: Reservation, { passengerKey, unitKey }: SeatOrder): Reservation {
  const seats = reservation.seats.filter((seat) => seat.unitKey !== unitKey || seat.passengerKey !== passengerKey);
  if (seats.length === reservation.seats.length) throw new Refusal(404, 'nsk-server:SeatNotFound');
  return { ...reservation, seats, seatsGivenBack: [...(reservation.seatsGivenBack ?? []), unitKey] };
}
