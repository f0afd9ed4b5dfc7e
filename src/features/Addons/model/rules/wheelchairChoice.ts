import type { Place, SelectedSsr, SsrOffer } from '#/types/addons';
import type { WheelChairReason } from '#/types/config';
import type { CountryInfo } from '#/types/country';
import { getAircraftType } from '#/utils/booking/flight';
import { findSegment } from '#/utils/booking/segments';
import { SPECIAL_ASSISTANCE_SSR_LABELS, WHEEL_CHAIR_SSR_KEY } from '#/utils/booking/ssrCodes';
import { countryOfPhone } from '#/utils/countries';
import {
  addWheelChairSsr,
  deleteSSR,
  updateWheelComments,
  updateWheelCountryCode,
  updateWheelMobileNumber,
} from '../actions';
import type { AddonsFlow, LoadedAddons } from '../types';
import { journeyTabs } from './journeyTabs';
import { isEmergencySeat } from './seats/exitRow';
import { heldSsrs, keysOf } from './tapSteps';
import { UNESCORTED_WHEEL_CHAIR } from './wheelchair';

/** For somebody who can't leave the wheelchair without being carried. */
const CARRIED = 'WCHC';

const offersOn = ({ availableSSRs }: Pick<LoadedAddons, 'availableSSRs'>, journeyKey: string) =>
  availableSSRs.wheelChair?.[journeyKey]?.ssrs ?? [];

/** Decides on the booking as it stands when the traveller taps. */
export type Change = (decide: (addons: LoadedAddons, place: Place) => readonly { readonly type: string }[]) => void;

/** A passenger has one wheelchair for a journey; it stands on the first flight. */
export const wheelChairOf = (addons: LoadedAddons, place: Place): SelectedSsr | undefined =>
  heldSsrs(addons, place, WHEEL_CHAIR_SSR_KEY)[0];

/** Flights that stay as they are in a changed booking can be asked for, too. */
export function wheelChairTabs(addons: LoadedAddons, { flow, ...addonsFlow }: AddonsFlow) {
  const allFlights: AddonsFlow = { ...addonsFlow, flow: flow === 'modificationFlow' ? 'tripDetailsFlow' : flow };
  return journeyTabs(addons, allFlights, (place) => {
    const held = wheelChairOf(addons, place);
    const offer = offersOn(addons, place.journeyKey).find(({ ssrCode }) => ssrCode === held?.ssrCode);
    return {
      label: offer?.name ?? SPECIAL_ASSISTANCE_SSR_LABELS[held?.ssrCode ?? ''],
      amount: held?.finalAmountOfAddon ?? 0,
    };
  });
}

/** The seats of a TarlaMax fare may stand at an exit, where nobody with a wheelchair can sit. */
export const sitsAtExit = (
  { selectedSeats, tarlaMaxFareJourneys }: LoadedAddons,
  { journeyKey, segmentKey, passengerKey }: Place,
) =>
  tarlaMaxFareJourneys.includes(journeyKey) &&
  isEmergencySeat(selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey] ?? {});

function limitOf({ currentBooking }: LoadedAddons, { journeyKey, segmentKey }: Place, offer: SsrOffer) {
  if (offer.ssrCode === UNESCORTED_WHEEL_CHAIR) return offer.available;
  if (offer.ssrCode !== CARRIED) return Number.POSITIVE_INFINITY;
  const leg = findSegment(currentBooking, journeyKey, segmentKey)?.legs[0]?.legInfo;
  return leg && getAircraftType(leg.equipmentType, leg.equipmentTypeSuffix) === 'Q-400' ? 2 : 4;
}

/** Whether as many have asked for a wheelchair as the journey has left. Those that are booked aren't among them. */
function areAllTaken({ selectedSSRs, storedSSRs, ...addons }: LoadedAddons, { journeyKey, segmentKey }: Place) {
  const holdersIn = (table: typeof selectedSSRs) =>
    Object.entries(table[journeyKey]?.[segmentKey] ?? {}).flatMap(([key, ssrs]) =>
      ssrs[WHEEL_CHAIR_SSR_KEY]?.length ? key : [],
    );
  const booked = holdersIn(storedSSRs);
  const asked = holdersIn(selectedSSRs).filter((key) => !booked.includes(key));
  const [firstKind] = offersOn(addons, journeyKey);
  return firstKind !== undefined && asked.length >= firstKind.available;
}

/** The kinds that the other passengers leave for this one, and the one that they have, by name. */
export function wheelChairTypes(addons: LoadedAddons, place: Place) {
  if (!wheelChairOf(addons, place) && areAllTaken(addons, place)) return [];
  const { journeyKey, segmentKey, passengerKey } = place;
  const others = Object.entries(addons.selectedSSRs[journeyKey]?.[segmentKey] ?? {})
    .filter(([key]) => key !== passengerKey)
    .map(([, ssrs]) => ssrs[WHEEL_CHAIR_SSR_KEY]?.[0]?.ssrCode);
  const own = wheelChairOf(addons, place)?.ssrCode;
  const isAvailable = (offer: SsrOffer) =>
    others.filter((ssrCode) => ssrCode === offer.ssrCode).length < limitOf(addons, place, offer);
  return offersOn(addons, journeyKey)
    .filter((offer) => offer.ssrCode === own || isAvailable(offer))
    .sort((one, other) => one.name.localeCompare(other.name));
}

const slotOf = (place: Place) => ({ ...keysOf(place), ssrType: WHEEL_CHAIR_SSR_KEY }) as const;

const replace = (addons: LoadedAddons, place: Place, ssrDetails: SsrOffer | SelectedSsr | undefined) => [
  deleteSSR({ ...slotOf(place), ssrIndex: 0, ssrDetails: wheelChairOf(addons, place) }),
  ...(ssrDetails ? [addWheelChairSsr({ ...slotOf(place), ssrDetails })] : []),
];

/** Another kind starts anew, without reason and remarks; none gives the wheelchair up. */
export const chooseType = (addons: LoadedAddons, place: Place, offer: SsrOffer | undefined) =>
  replace(addons, place, offer);

/** Says more about the wheelchair that the passenger has. */
function explain(
  addons: LoadedAddons,
  place: Place,
  details: Pick<SelectedSsr, 'reason' | 'category' | 'subCategory' | 'selectedCountryDetails'>,
) {
  const held = wheelChairOf(addons, place);
  return held ? replace(addons, place, { ...held, ...details }) : [];
}

export const chooseReason = (addons: LoadedAddons, place: Place, reason: WheelChairReason) =>
  explain(addons, place, { reason });

/** The category of a reason that only the passenger can tell, on the phone. */
export const IN_OWN_WORDS = 'FREETEXT';

export const chooseCategory = (addons: LoadedAddons, place: Place, category: string) =>
  explain(addons, place, {
    category,
    ...(category === IN_OWN_WORDS && { selectedCountryDetails: bookersCountry(addons) }),
  });

export const chooseSubCategory = (addons: LoadedAddons, place: Place, subCategory: string) =>
  explain(addons, place, { subCategory });

const bookersCountry = ({ currentBooking: { contacts } }: LoadedAddons) =>
  countryOfPhone(contacts.P?.phoneNumbers[0] ?? {});

/** The country of the number under which the passenger can be reached. */
export const contactCountryOf = (addons: LoadedAddons, place: Place) =>
  wheelChairOf(addons, place)?.selectedCountryDetails ?? bookersCountry(addons);

/** Something entered about the wheelchair that the passenger has. */
function entryFor<Input>(addons: LoadedAddons, place: Place, input: Input) {
  const ssrDetails = wheelChairOf(addons, place);
  return ssrDetails ? [{ ...slotOf(place), ssrDetails, input }] : [];
}

export const enterRemarks = (addons: LoadedAddons, place: Place, remarks: string) =>
  entryFor(addons, place, remarks).map(updateWheelComments);

export const enterContactNumber = (addons: LoadedAddons, place: Place, number: string) =>
  entryFor(addons, place, number).map(updateWheelMobileNumber);

export const chooseContactCountry = (addons: LoadedAddons, place: Place, country: CountryInfo) =>
  entryFor(addons, place, country).map(updateWheelCountryCode);
