import type { TravellerDobEntry } from '#/types/addons';
import type { Booking, Passenger, PersonName } from '#/types/booking';
import { getSpecialCategorySsrFromBooking } from '#/utils/booking/classification';
import { INSURANCE_FEE_KEY } from '#/utils/booking/feeCodes';
import { calendarDay } from '#/utils/calendarDay';
import { dateUtils } from '#/utils/dateUtils';
import type { AddonsFlow } from '../../types';

const INFANT = 'INF';

export const isInfant = ({ passengerTypeCode }: TravellerDobEntry) => passengerTypeCode === INFANT;

const namesOf = (name: PersonName | null) => {
  const { first = '', last = '', title = '' } = name ?? {};
  return { first, last, title };
};

const departureOf = ({ journeys }: Booking) => calendarDay.ofTime(journeys[0]?.designator.departure ?? '');

/** The birth date and what follows from it. */
function bornOn(booking: Booking, day: string) {
  return {
    dob: calendarDay.toTime(day) ?? null,
    age: day ? dateUtils.differenceInYears(departureOf(booking), day) : 0,
  };
}

/** Everybody whom the insurance would cover, with the birth dates that were entered where they can be. */
export const readTravellers = (
  booking: Booking,
  addonsFlow: AddonsFlow,
  entered: readonly TravellerDobEntry[],
): readonly TravellerDobEntry[] =>
  Object.entries(booking.passengers).flatMap(([paxKey, { name, info, infant, passengerTypeCode }]) => {
    const own = entered.find((entry) => entry.paxKey === paxKey && !isInfant(entry));
    const dateOfBirth = (own && !isDOBDisable(booking, addonsFlow, own) && own.dob) || info.dateOfBirth;
    const passenger: TravellerDobEntry = {
      paxKey,
      ...namesOf(name),
      ...bornOn(booking, calendarDay.ofTime(dateOfBirth ?? '')),
      infant: null,
      passengerTypeCode,
      gender: String(info.gender ?? ''),
    };
    if (!infant?.dateOfBirth) return passenger;
    const birthday = calendarDay.ofTime(infant.dateOfBirth);
    return [
      passenger,
      {
        paxKey,
        ...namesOf(infant.name),
        ...bornOn(booking, birthday),
        passengerTypeCode: INFANT,
        ageInDays: dateUtils.differenceInCalendarDays(departureOf(booking), birthday),
      },
    ];
  });

/** The insured may have been corrected since. Only birth dates that the booking doesn't know are kept. */
export const readInsuredAgain = (booking: Booking, addonsFlow: AddonsFlow, insured: readonly TravellerDobEntry[]) =>
  insured.length === 0
    ? []
    : readTravellers(
        booking,
        addonsFlow,
        insured.filter(({ paxKey }) => !booking.passengers[paxKey]?.info.dateOfBirth),
      );

/** An empty day takes the one away that was entered before. */
export const enterBirthday = (
  booking: Booking,
  travellers: readonly TravellerDobEntry[],
  position: number,
  day: string,
) => travellers.map((traveller, index) => (index === position ? { ...traveller, ...bornOn(booking, day) } : traveller));

const LOCKED_CATEGORIES = ['UNMR', 'SNCT', 'SSCT'];

const isInsured = ({ fees }: Passenger) => fees.some(({ code }) => code === INSURANCE_FEE_KEY);

/** A birth date that the booking itself holds can't be changed where the fare or the insurance was sold for it. */
export function isDOBDisable(booking: Booking, { flow }: AddonsFlow, { paxKey, passengerTypeCode }: TravellerDobEntry) {
  if (passengerTypeCode === INFANT) return true;
  if (!booking.passengers[paxKey]?.info.dateOfBirth) return false;
  return (
    booking.flags.isInternational.booking ||
    LOCKED_CATEGORIES.includes(getSpecialCategorySsrFromBooking(booking) ?? '') ||
    (flow === 'modificationFlow' && Object.values(booking.passengers).some(isInsured))
  );
}
