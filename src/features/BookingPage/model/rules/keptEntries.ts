import type { Booking, Passenger } from '#/types/booking';
import type { SpecialAssistanceOption } from '#/types/config';
import type { Maybe } from '#/types/maybe';
import { isBookingInternational, specialFareOf } from '#/utils/booking/classification';
import type { BookingPageState, Entries, InfantForm, Kept, KeptEntries, KeptTraveller, TravellerForm } from '../types';
import { assistanceOf } from './assistanceForm';
import { infantsOf } from './infantForms';
import { travellerForm } from './travellerForm';
import { getPassengerTypeTitle, isPassengerFilled } from './travellers';

type Papers = Partial<Pick<TravellerForm, 'number' | 'expirationDate' | 'organizationName' | 'nameOnCertificate'>>;

/** What travellers have to show: a passport abroad, or what their fare asks for. */
const papersOf = (booking: Booking) => (isBookingInternational(booking) ? 'P' : (specialFareOf(booking) ?? ''));

/** "Adult 2": another booking may have another key for them. */
const placeOf = ({ passengers }: Booking, passengerKey: string) =>
  getPassengerTypeTitle(passengers, passengerKey) ?? '';

const findPlace = (booking: Booking, place: string) =>
  Object.keys(booking.passengers).find((passengerKey) => placeOf(booking, passengerKey) === place);

/** All that the pages of a booking know of its travellers, and what is known of those who don't travel now. */
export function entriesToKeep(
  page: BookingPageState,
  booking: Booking,
  options: readonly SpecialAssistanceOption[] = [],
  earlier: Maybe<KeptEntries> = {},
): KeptEntries {
  const papers = papersOf(booking);
  const keepTraveller = (passenger: Passenger): KeptTraveller => {
    const typed = page.travellerEntries[passenger.passengerKey];
    const isNamed = isPassengerFilled(passenger);
    return {
      entries: { ...(isNamed && travellerForm(passenger)), ...typed },
      isSaved: isNamed && !typed,
      papers,
      assistance: assistanceOf(page, passenger.passengerKey, options),
    };
  };
  const keepInfant = (infant: InfantForm): Kept<InfantForm> => ({
    entries: { ...infant, assignedTo: placeOf(booking, infant.assignedTo) },
    isSaved: !page.infantList && infant.first !== '',
    papers,
  });
  const travellers = Object.values(booking.passengers);
  const infants = page.infantList ?? infantsOf(booking);
  return {
    contact: page.primaryContactDetails,
    gst: page.gstDetails,
    isGstOn: page.gstInfoVisible,
    travellers: {
      ...earlier.travellers,
      ...Object.fromEntries(travellers.map((one) => [placeOf(booking, one.passengerKey), keepTraveller(one)])),
    },
    infants: [...infants.map(keepInfant), ...(earlier.infants ?? []).slice(infants.length)],
  };
}

/** Other papers are of no use. */
function usable<Form extends Papers>(booking: Booking, { entries, papers }: Kept<Form>): Omit<Form, keyof Papers> {
  if (papers === papersOf(booking)) return entries;
  const { number, expirationDate, organizationName, nameOnCertificate, ...others } = entries;
  return others;
}

/** The infants keep their grown-ups where all of these travel again. */
function infantEntries(booking: Booking, kept: KeptEntries['infants']) {
  const own = infantsOf(booking);
  const infants = kept.slice(0, own.length);
  if (infants.length === 0 || (infants.every(({ isSaved }) => isSaved) && own.every(({ first }) => first))) {
    return undefined;
  }
  const companions = infants.flatMap(({ entries }) => findPlace(booking, entries.assignedTo) ?? []);
  return own.map((infant, index): InfantForm => {
    const typed = infants[index];
    const assignedTo = (companions.length === own.length && companions[index]) || infant.assignedTo;
    return { ...infant, ...(typed && usable(booking, typed)), assignedTo };
  });
}

/** What was kept, as far as it says something of this booking. */
export function entriesFor(booking: Booking, kept: KeptEntries): Entries {
  const known = Object.values(booking.passengers).flatMap((passenger) => {
    const traveller = kept.travellers[placeOf(booking, passenger.passengerKey)];
    return traveller ? [{ passenger, traveller }] : [];
  });
  const unsaved = known.filter(({ passenger, traveller }) => !(traveller.isSaved && isPassengerFilled(passenger)));
  const helped = known.filter(({ traveller }) => traveller.assistance.length > 0);
  return {
    primaryContactDetails: kept.contact,
    gstDetails: kept.gst,
    gstInfoVisible: kept.isGstOn,
    travellerEntries: Object.fromEntries(
      unsaved.map(({ passenger, traveller }) => [passenger.passengerKey, usable(booking, traveller)]),
    ),
    infantList: infantEntries(booking, kept.infants),
    specialAssistance: Object.fromEntries(
      helped.map(({ passenger, traveller }) => [passenger.passengerKey, traveller.assistance]),
    ),
  };
}

/** Whether a new booking can have them as the last one had them. */
const isSavedFor = (booking: Booking, kept?: Kept<unknown>) => kept?.isSaved && kept.papers === papersOf(booking);

export const isTravellerSaved = (booking: Booking, { travellers }: KeptEntries, passengerKey: string) =>
  isSavedFor(booking, travellers[placeOf(booking, passengerKey)]);

export const areInfantsSaved = (booking: Booking, { infants }: KeptEntries, count: number) =>
  infants.length >= count && infants.slice(0, count).every((infant) => isSavedFor(booking, infant));
