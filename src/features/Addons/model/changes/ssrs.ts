/*
 * Changes the add-ons that passengers have chosen by writing into an immer draft of the state. A
 * change names a slot of journey, flight, passenger and kind; placesOf turns it into the
 * passenger's entries, and the list of that kind is edited in each of them. Kinds that belong to a
 * journey are written to all its flights together, so that the copies stay alike. Adding and
 * deleting also keep the tables of bundle members in step with the lists. Wheelchairs take a path
 * of their own, which writes the new entry on one flight.
 */
import { castDraft, type Draft } from 'immer';
import type { AddonType, SelectedSsr, SsrOffer, SsrsByType } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { ADDONS } from '#/utils/booking/addonCatalogue';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { isSSRSold } from '#/utils/booking/ssrSold';
import type * as actions from '../actions';
import type { AddonsState } from '../types';

type State = Draft<AddonsState>;
type DataOf<Create extends (...args: never) => { readonly data: unknown }> = ReturnType<Create>['data'];
/**
 * Says where an add-on stands, without saying which entry of the list is meant. The leg key is
 * optional: without it, the flight's own entries are used.
 */
type Slot = Omit<DataOf<typeof actions.deleteSSR>, 'ssrIndex' | 'ssrDetails'> & { readonly currentLegKey?: string };

/** The tables of the passengers who hold a bundle. */
const BUNDLES: { readonly [type in AddonType]?: 'seatMealComboAddonSegments' | 'tarlaPlusComboAddonSegments' } = {
  seatMealCombo: 'seatMealComboAddonSegments',
  tarlaPlus: 'tarlaPlusComboAddonSegments',
};

/**
 * The amount is written twice, as the single service charge and as the final amount, and both must
 * agree. A price of 500 gives one charge of 500, finalAmountOfAddon 500 and count 1; fields of
 * these names in the add-on are overwritten.
 */
const withPrice = <T extends { readonly ssrCode: string }>(ssr: T, amount: number) => ({
  ...ssr,
  serviceCharges: [{ amount, code: ssr.ssrCode, type: PASSENGER_FARE_SERVICE_CHARGE_TPYE.ServiceCharge }],
  finalAmountOfAddon: amount,
  count: 1,
});

/** The offer as one passenger takes it; null when it is not made to them. */
function choose({ passengersAvailability, ...offer }: SsrOffer, passengerKey: string): SelectedSsr | null {
  // The passenger's own values are spread over the general offer, so where both have a field, the
  // passenger's wins. The table of all passengers is left out of the entry.
  const offered = passengersAvailability[passengerKey];
  return offered ? withPrice({ ...offer, ...offered }, offered.price) : null;
}

/** The add-ons by type wherever the slot's kind stands: on all flights of its journey, on the flight, or on its leg. */
function placesOf(state: State, slot: Slot): Draft<SsrsByType>[] {
  const { currentJourneyKey, currentSegmentKey = '', currentLegKey, currentUserCode, ssrType } = slot;
  const flights = state.selectedSSRs[currentJourneyKey] ?? {};
  const legs = state.selectedSSRsLegLevel[currentJourneyKey]?.[currentSegmentKey];
  const place = currentLegKey ? legs?.[currentLegKey] : flights[currentSegmentKey];
  // For a journey with two flights, a journey kind yields up to two entries and ignores flight and
  // leg; other kinds yield one at most. A passenger without an entry is filtered out, so callers
  // change what exists and create nothing.
  return (ADDONS[ssrType].isForJourney ? Object.values(flights) : [place])
    .map((passengers) => passengers?.[currentUserCode])
    .filter((ssrs) => ssrs !== undefined);
}

function addTo(ssrs: Draft<SsrsByType>, ssr: SelectedSsr, type: AddonType) {
  const list = ssrs[type] ?? [];
  // A kind that does not repeat keeps its first entry when the same code comes again. A repeating
  // kind gets one more entry, so its quantity is the length of the list.
  if (!ADDONS[type].repeats && list.some(({ ssrCode }) => ssrCode === ssr.ssrCode)) return;
  ssrs[type] = [...list, castDraft(ssr)];
}

export function addSsr(state: State, data: Slot & { readonly ssrDetails: SsrOffer | SelectedSsr }) {
  const { currentSegmentKey = '', currentUserCode, ssrType, ssrDetails } = data;
  // Offers still hold the table of passengers and must be narrowed to this one; an add-on that was
  // chosen before is taken as it is.
  const chosen = 'passengersAvailability' in ssrDetails ? choose(ssrDetails, currentUserCode) : ssrDetails;
  // This return must stay ahead of the bundle table, or a passenger without an offer would become
  // a member.
  if (!chosen) return;

  const bundle = BUNDLES[ssrType];
  // A passenger is listed once per flight, which deleteSsr relies on: it takes out a single
  // occurrence.
  if (bundle && !state[bundle][currentSegmentKey]?.includes(currentUserCode)) {
    state[bundle][currentSegmentKey] = [...(state[bundle][currentSegmentKey] ?? []), currentUserCode];
  }
  for (const ssrs of placesOf(state, data)) addTo(ssrs, chosen, ssrType);
}

export function deleteSsr(state: State, data: Slot & { readonly ssrIndex?: number }) {
  const { currentSegmentKey = '', currentUserCode, ssrType, ssrIndex = 0 } = data;
  const bundle = BUNDLES[ssrType];
  const members = (bundle && state[bundle][currentSegmentKey]) ?? [];
  if (members.includes(currentUserCode)) members.splice(members.indexOf(currentUserCode), 1);
  // It is the presence of the key that counts, not its value. A journey kind without ssrIndex
  // loses its whole list; with the key, or for any other kind, one entry goes, the first by
  // default.
  const isWholeList = ADDONS[ssrType].isForJourney && !('ssrIndex' in data);
  for (const ssrs of placesOf(state, data)) {
    const list = ssrs[ssrType] ?? [];
    if (isWholeList) list.splice(0);
    else list.splice(ssrIndex, 1);
  }
}

export function deleteSsrs(state: State, data: DataOf<typeof actions.deleteMultipleSSRs>) {
  const { currentJourneyKey, currentSegmentKey, currentUserCode, ssrType, ssrsToBeDeleted } = data;
  const list = state.selectedSSRs[currentJourneyKey]?.[currentSegmentKey]?.[currentUserCode]?.[ssrType];
  // Removing from the back keeps the remaining indexes valid, provided they come in ascending
  // order. With 0 and 2 in [a, b, c], c goes first, then a, and b is left. The reversed copy
  // leaves the action's data unchanged.
  for (const { ssrIndex } of ssrsToBeDeleted.toReversed()) list?.splice(ssrIndex, 1);
}

/** The last units go first; the first one that is sold ends it. */
export function deleteForPassengers(
  state: State,
  booking: Booking,
  data: DataOf<typeof actions.deleteSSRForMultiplePax>,
) {
  const { paxListDetails, ssrDetails, ...slot } = data;

  // A passenger's own details take precedence over the shared ones. A missing count is 0, so
  // nothing is removed for a kind that is counted in units.
  for (const { paxKey, count = 0, ssrDetails: ownDetails = ssrDetails } of paxListDetails) {
    const place = { journeyKey: slot.currentJourneyKey, segmentKey: slot.currentSegmentKey, passengerKey: paxKey };
    const isSold = (unit: number) => isSSRSold(booking, place, ownDetails.ssrCode, unit);
    const ownSlot = { ...slot, currentUserCode: paxKey };
    // Kinds not counted in units are judged by their first unit alone: if it is sold, the
    // passenger keeps what they have.
    if (ADDONS[slot.ssrType].repeats !== 'inUnits') {
      if (!isSold(1)) deleteSsr(state, ownSlot);
      continue;
    }
    // Units count from 1 and indexes from 0. With count 3 and unit 1 sold, indexes 2 and 1 are
    // removed and the loop stops. Passing ssrIndex also keeps deleteSsr from clearing the whole
    // list of a journey kind.
    for (let unit = count; unit > 0 && !isSold(unit); unit--) deleteSsr(state, { ...ownSlot, ssrIndex: unit - 1 });
  }
}

/**
 * Taken by addWheelchair when the action brings no details; it costs nothing until
 * describeWheelchair replaces it.
 */
const UNKNOWN_WHEELCHAIR = withPrice({ ssrCode: '' }, 0);

/** The chosen reason and remarks stay with the entry. */
const chooseWheelchair = (details: SsrOffer | SelectedSsr, passengerKey: string): SelectedSsr =>
  'passengersAvailability' in details
    ? (choose(details, passengerKey) ?? withPrice(details, 0))
    : withPrice(details, details.price ?? 0);

function wheelchairsOf(state: State, data: DataOf<typeof actions.addWheelChairSsr>) {
  const { currentJourneyKey, currentSegmentKey, currentUserCode } = data;
  return state.selectedSSRs[currentJourneyKey]?.[currentSegmentKey]?.[currentUserCode];
}

export function addWheelchair(state: State, data: DataOf<typeof actions.addWheelChairSsr>) {
  const ssrs = wheelchairsOf(state, data);
  // The entry goes to the current flight alone, unlike in addSsr, which writes journey kinds to
  // all flights.
  const chosen = data.ssrDetails ? chooseWheelchair(data.ssrDetails, data.currentUserCode) : UNKNOWN_WHEELCHAIR;
  if (ssrs) addTo(ssrs, chosen, data.ssrType);
}

type WheelChairDetails = Pick<SelectedSsr, 'comments' | 'number' | 'selectedCountryDetails'>;

export function describeWheelchair(
  state: State,
  data: DataOf<typeof actions.updateWheelComments | typeof actions.updateWheelCountryCode>,
  details: WheelChairDetails,
) {
  const ssrs = wheelchairsOf(state, data);
  if (!ssrs) return;
  const chosen = chooseWheelchair(data.ssrDetails, data.currentUserCode);
  // Once it is booked, the wheelchair as it was stands on the other flights too.
  for (const flight of placesOf(state, data)) flight[data.ssrType] = [];
  // This must follow the clearing above, which can include the current flight and would wipe the
  // new entry. The details are spread last, so the new remarks, number or country replace those
  // that came with the offer.
  ssrs[data.ssrType] = [castDraft({ ...chosen, ...details })];
}
