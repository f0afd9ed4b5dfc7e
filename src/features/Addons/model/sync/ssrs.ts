import type { CreditOrder, SsrOrder } from '#/types/addonRequests';
import type { AddonType, Place, SelectedSsr } from '#/types/addons';
import type { Journey } from '#/types/booking';
import { ADDONS, GLOBAL_SSR_TYPES, getSSRType } from '#/utils/booking/addonCatalogue';
import {
  ADJACENT_SEAT,
  AUTO_CHECKIN_SSR_KEY,
  MEAL_SSR_KEY,
  TARLA_CREDIT_SSR_KEY,
  WHEEL_CHAIR_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import { hasOffers } from '../rules/offers';
import type { LoadedAddons } from '../types';

type Ssrs = readonly SelectedSsr[];

/** One passenger's add-ons of a kind, on a journey or on one of its flights. */
export interface SsrChange {
  readonly type: AddonType;
  readonly journey: Journey;
  readonly passengerKey: string;
  readonly removed: Ssrs;
  readonly added: Ssrs;
}

/** What the booking notes about a wheelchair. */
const wheelChairNote = ({ reason, comments = '', note }: SelectedSsr) =>
  reason ? `${reason.name};${comments}` : (note ?? ';');

/** A wheelchair with another reason is another one. */
const identify = (ssr: SelectedSsr) =>
  getSSRType(ssr) === WHEEL_CHAIR_SSR_KEY ? `${ssr.ssrKey} ${wheelChairNote(ssr).replace(/;$/, '')}` : ssr.ssrKey;

/** What the first list holds beyond the second: units of one key count one by one. */
export function difference(ssrs: Ssrs, others: Ssrs) {
  const left = others.map(identify);
  return ssrs.filter((ssr) => {
    const index = left.indexOf(identify(ssr));
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

/** What holds for a whole journey stands on each of its flights, but is sold once. */
const merge = (flights: readonly Ssrs[]) => flights.reduce((all, ssrs) => all.concat(difference(ssrs, all)), []);

/** A booked meal may stand with the bundles or with the legs, as the offers tell. */
export function chosenOn(
  addons: LoadedAddons,
  { journeyKey, segmentKey, passengerKey }: Place,
  type: string,
): readonly SelectedSsr[] {
  const chosen = addons.selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.[type] ?? [];
  if (type !== MEAL_SSR_KEY) return chosen;
  const legs = Object.values(addons.selectedSSRsLegLevel[journeyKey]?.[segmentKey] ?? {});
  return [...chosen, ...legs.flatMap((passengers) => passengers[passengerKey]?.[type] ?? [])];
}

/** TarlaCredit goes once the journey doesn't offer it any more, unless it is paid. */
const isKept = (addons: LoadedAddons, { journeyKey }: Journey, type: AddonType, ssr: SelectedSsr) =>
  type !== TARLA_CREDIT_SSR_KEY ||
  ssr.isConfirmed ||
  !hasOffers(addons) ||
  Boolean(addons.availableSSRs.tarlaCredit?.[journeyKey]?.ssrs.length);

function changesOf(addons: LoadedAddons, journey: Journey, passengerKey: string, type: AddonType) {
  const { journeyKey, segments } = journey;
  const booked = segments.map(
    ({ segmentKey }) => addons.storedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.[type] ?? [],
  );
  const chosen = segments.map(({ segmentKey }) => chosenOn(addons, { journeyKey, segmentKey, passengerKey }, type));
  const pairs = ADDONS[type].isForJourney
    ? [{ was: merge(booked), is: merge(chosen) }]
    : booked.map((was, index) => ({ was, is: chosen[index] ?? [] }));

  return pairs.map(({ was, is }): SsrChange => {
    const kept = is.filter((ssr) => isKept(addons, journey, type, ssr));
    return { type, journey, passengerKey, removed: difference(was, kept), added: difference(is, was) };
  });
}

/** Where the chosen add-ons differ from those that the booking holds. */
export const ssrChanges = (addons: LoadedAddons): readonly SsrChange[] =>
  addons.currentBooking.journeys
    .flatMap((journey) =>
      Object.keys(addons.currentBooking.passengers).flatMap((passengerKey) =>
        GLOBAL_SSR_TYPES.flatMap((type) => changesOf(addons, journey, passengerKey, type)),
      ),
    )
    .filter(({ removed, added }) => removed.length > 0 || added.length > 0);

const creditOf = ({ currentBooking }: LoadedAddons, { designator }: Journey, { finalAmountOfAddon }: SelectedSsr) => ({
  passengerKeys: Object.keys(currentBooking.passengers),
  price: finalAmountOfAddon,
  origin: designator.origin,
  departure: designator.departure,
  collectedCurrencyCode: currentBooking.currencyCode,
  isInternationalBooking: currentBooking.flags.isInternational.booking,
});

/** `seatNote` names the hold of a passenger's extra seats on a journey; without one they get none. */
export function ordersOf(
  addons: LoadedAddons,
  change: SsrChange,
  seatNote: (journeyKey: string, passengerKey: string) => string | undefined = () => undefined,
): readonly (SsrOrder | CreditOrder)[] {
  const { type, journey, passengerKey, added } = change;
  return added.flatMap((ssr): SsrOrder | CreditOrder | [] => {
    const { ssrKey, ssrCode } = ssr;
    if (!ssrKey) return [];
    switch (type) {
      case ADJACENT_SEAT: {
        const note = seatNote(journey.journeyKey, passengerKey);
        return note ? { passengerKey, ssrKey, ssrCode, note } : [];
      }
      case WHEEL_CHAIR_SSR_KEY:
        return { passengerKey, ssrKey, ssrCode, note: wheelChairNote(ssr) };
      case AUTO_CHECKIN_SSR_KEY:
        return { ssrKey, ssrCode };
      case TARLA_CREDIT_SSR_KEY:
        return { passengerKey, ssrKey, ssrCode, ...creditOf(addons, journey, ssr) };
      default:
        return { passengerKey, ssrKey, ssrCode };
    }
  });
}
