import type { Place, SelectedSsr, SsrOffer } from '#/types/addons';
import { roundToCents, sum } from '#/utils/booking/charges';
import type { AddonsFlow, LoadedAddons } from '../types';
import { journeyTabs } from './journeyTabs';
import { heldSsrs } from './tapSteps';

/** More weight in the hold, more bags there, more weight in the cabin, and how many bags are handed in at all. */
export type BagType = 'baggage' | 'additionalBaggage' | 'carrymoreonboard' | 'checkInBaggage';

type Bag = Pick<SsrOffer, 'ssrCode'>;

/** The kilograms or the pieces that a code ends with: 5 for "EB05". */
const quantityOf = ({ ssrCode }: Bag) => Number(ssrCode.replace(/^\D+/, ''));

const countPieces = (bags: readonly Bag[], word: string) => {
  const pieces = sum(bags.map(quantityOf));
  return `${pieces} ${word}${pieces === 1 ? '' : 's'}`;
};

/** "2 Baggages" */
export const countCheckInBags = (bags: readonly Bag[]) => countPieces(bags, 'Baggage');

const LABELS: Readonly<Record<BagType, (held: readonly SelectedSsr[]) => string>> = {
  baggage: ({ length }) => `${length} Excess Baggage`,
  additionalBaggage: (held) => countPieces(held, 'Additional Bag'),
  carrymoreonboard: ({ length }) => `${length} Excess Cabin Baggage`,
  checkInBaggage: countCheckInBags,
};

export const bagTabs = (addons: LoadedAddons, addonsFlow: AddonsFlow, type: BagType) =>
  journeyTabs(addons, addonsFlow, ({ ssrs: { [type]: held = [] } }) => ({
    label: held.length > 0 ? LABELS[type](held) : '',
    amount: roundToCents(sum(held.map(({ finalAmountOfAddon }) => finalAmountOfAddon))),
  }));

/** A changed booking brings its bags along, paid. */
export const isPaidBag = ({ committed }: LoadedAddons, { flow }: AddonsFlow, { isConfirmed, ssrKey }: SelectedSsr) => {
  if (flow === 'bookingFlow') return false;
  const isBroughtAlong = committed.addons.some(({ ssr }) => ssr.ssrKey === ssrKey);
  return isConfirmed === true || (flow === 'modificationFlow' && isBroughtAlong);
};

export const TWO_MORE_BAGS = 'XTB2';

export interface BagOption {
  readonly offer: SsrOffer;
  /** Missing where it isn't offered to the passenger. */
  readonly price: number | undefined;
  readonly isSelected: boolean;
  /** Paid, or beside two more bags, which are the most. */
  readonly isPaid: boolean;
}

/** What is on offer for each journey. The offers call the bags on board by another name. */
export const journeyOffers = ({ availableSSRs }: LoadedAddons, type: BagType | 'wheelChair') =>
  availableSSRs[type === 'carrymoreonboard' ? 'carryonBoard' : type];

/** What one passenger can choose on a journey, the least first. */
export function bagOptions(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place, type: BagType) {
  const held = heldSsrs(addons, place, type);
  const paidCodes = held.filter((bag) => isPaidBag(addons, addonsFlow, bag)).map(({ ssrCode }) => ssrCode);
  const { ssrs: offers = [] } = journeyOffers(addons, type)?.[place.journeyKey] ?? {};
  return offers
    .map(
      (offer): BagOption => ({
        offer,
        price: offer.passengersAvailability[place.passengerKey]?.price,
        isSelected: held.some(({ ssrCode }) => ssrCode === offer.ssrCode),
        isPaid: paidCodes.includes(offer.ssrCode) || paidCodes.includes(TWO_MORE_BAGS),
      }),
    )
    .sort((one, other) => quantityOf(one.offer) - quantityOf(other.offer));
}
