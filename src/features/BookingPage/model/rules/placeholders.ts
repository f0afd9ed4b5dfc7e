import type { Booking } from '#/types/booking';
import type { HeldTravellersRequest, IdentityDocument } from '#/types/travellers';
import { isBookingInternational, specialFareOf } from '#/utils/booking/classification';
import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { calendarDay } from '#/utils/calendarDay';
import { findFareProof } from './fareProofs';
import { PLACEHOLDER_DOCUMENT } from './travellers';

const yearsFrom = (now: Date, years: number) => calendarDay.add(calendarDay.today(now), years, 'year');

/** The age for which a traveller without a birthday passes; undefined where the fare asks for none. */
function ageOf(booking: Booking, isChild: boolean) {
  const fare = specialFareOf(booking);
  if (isBookingInternational(booking)) return isChild || fare === UNACCOMPANIED_MINOR ? 10 : 20;
  if (fare === UNACCOMPANIED_MINOR) return 10;
  return fare === 'SNCT' ? 60 : undefined;
}

function documentOf(
  booking: Booking,
  dateOfBirth: string | undefined,
  now: Date,
): Partial<IdentityDocument> | undefined {
  const number = PLACEHOLDER_DOCUMENT;
  if (isBookingInternational(booking)) {
    const expirationDate = yearsFrom(now, 20);
    return { documentTypeCode: 'P', number, nationality: 'IN', issuedByCode: 'IN', expirationDate, dateOfBirth };
  }
  const { documentTypeCode, detail } = findFareProof(booking) ?? {};
  if (!documentTypeCode || detail) return undefined;
  return { documentTypeCode, number, ...(specialFareOf(booking) === 'DFNS' && { issuedByCode: 'IN' }) };
}

/** Names for travellers who are not known yet, told apart by a letter: "Tbafa Tbala", "Tbafb Tbalb". */
export function placeholders(
  booking: Booking,
  now = new Date(),
): Pick<HeldTravellersRequest, 'passengers' | 'infants'> {
  const [first, last] = isBookingInternational(booking) ? ['Tba', 'Tba'] : ['Tbaf', 'Tbal'];
  const travellers = Object.values(booking.passengers).map((passenger, index) => ({
    passenger,
    letter: String.fromCharCode('a'.charCodeAt(0) + index),
  }));
  return {
    passengers: Object.fromEntries(
      travellers.map(({ passenger: { passengerKey, passengerTypeCode }, letter }) => {
        const age = ageOf(booking, passengerTypeCode === 'CHD');
        const dateOfBirth = age && yearsFrom(now, -age);
        return [
          passengerKey,
          {
            name: { first: first + letter, last: last + letter, middle: '', title: 'MR' },
            info: { gender: '1', dateOfBirth },
            specialCategoryInfo: documentOf(booking, dateOfBirth, now),
          },
        ];
      }),
    ),
    infants: Object.fromEntries(
      travellers
        .filter(({ passenger }) => passenger.infant)
        .map(({ passenger: { passengerKey }, letter }) => [
          passengerKey,
          {
            dateOfBirth: yearsFrom(now, -1),
            gender: '1',
            name: { first: `Tbaif${letter}`, middle: '', last: `Tbail${letter}`, title: 'MR', suffix: '' },
            specialCategoryInfo: isBookingInternational(booking)
              ? documentOf(booking, yearsFrom(now, -1), now)
              : undefined,
          },
        ]),
    ),
  };
}
