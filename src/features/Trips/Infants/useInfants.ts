import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { infantBirthdays } from '#/utils/booking/birthdays';
import { adultsOf } from '#/utils/booking/passengers';
import { addUpdateInfantList } from '../model/actions';
import type { NewInfant } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { emptyInfant, isComplete, isOnBooking, MAX_INFANTS } from './infantEntries';
import { detailsMissing, tooManyInfants } from './messages';

export interface KeptInfants {
  /** Typed at an earlier visit to the page, and not booked. */
  readonly kept: readonly NewInfant[];
  readonly keep: (infants: readonly NewInfant[]) => void;
}

/**
 * The infants of the open trip. Only what was typed and who was taken off is kept; who is on the trip already is read
 * from it at each drawing.
 */
export function useInfants({ kept, keep }: KeptInfants) {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const adults = adultsOf(booking); // each takes one infant on the lap
  const days = infantBirthdays(booking);
  const carriers = adults.filter(({ infant }) => infant?.name);
  const [typed, setTyped] = useState(kept.length > 0 || carriers.length > 0 ? kept : [emptyInfant]);
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const [openIndex, setOpenIndex] = useState(0);
  const [isChecked, setIsChecked] = useState(false);

  const update = (infants: readonly NewInfant[]) => {
    setTyped(infants);
    keep(infants);
  };
  /** A companion who was chosen earlier may have left the trip since, or have another infant. */
  const mayCarry = (key: string) =>
    removed.includes(key) || adults.some(({ passengerKey, infant }) => passengerKey === key && !infant?.name);

  // An infant that was taken off can be entered again, under the same name too.
  const added = typed
    .filter((infant) => removed.includes(infant.assignedTo) || !isOnBooking(booking, infant))
    .map((infant) => (mayCarry(infant.assignedTo) ? infant : { ...infant, assignedTo: '' }));
  const staying = carriers.filter(({ passengerKey }) => !removed.includes(passengerKey));
  const count = staying.length + added.length;
  const takenAdults = [
    ...staying.map(({ passengerKey }) => passengerKey),
    ...added.map(({ assignedTo }) => assignedTo),
  ];

  /** The first infant that lacks something opens. */
  const check = () => {
    const faulty = added.findIndex((infant) => !isComplete(infant, days));
    setIsChecked(faulty >= 0);
    if (faulty >= 0) setOpenIndex(staying.length + faulty);
    return faulty < 0;
  };

  return {
    days,
    staying,
    added,
    count,
    isChecked,
    openIndex,
    toggle: (index: number) => setOpenIndex(index === openIndex ? -1 : index),
    hasFreeAdult: count < adults.length,
    isAnyRemoved: removed.length > 0,
    canContinue: added.length > 0 || removed.length > 0 || booking.breakdown.balanceDue > 0,

    /** Those who can still take the infant along. */
    companionsOf: ({ assignedTo }: NewInfant) =>
      adults.filter(({ passengerKey }) => passengerKey === assignedTo || !takenAdults.includes(passengerKey)),
    enter: (place: number, entries: Partial<NewInfant>) =>
      update(added.map((infant, index) => (index === place ? { ...infant, ...entries } : infant))),
    drop: (place: number) => update(added.filter((_, index) => index !== place)),
    takeOff: (passengerKey: string) => setRemoved([...removed, passengerKey]),

    add: () => {
      if (count >= MAX_INFANTS) dispatch(addError(tooManyInfants, true));
      else if (check()) {
        update([...added, emptyInfant]);
        setOpenIndex(count);
      }
    },
    proceed: () => dispatch(check() ? addUpdateInfantList({ added, removed }) : addError(detailsMissing, true)),
  };
}
