/*
 * Holds the words and icons of the add-ons in two lists. A card of the first has a `TickType` as
 * its `id`, which ties it to the ticks of that type; a card of the second has a `path` and leads
 * to a screen instead.
 */
import type { Action } from 'redux';
import { settings } from '#/utils/settings';
import { setChooseSeatsFlowStatus, setHotMealFlowStatus } from '../model/actions';
import type { TickType } from '../model/ticks';

export interface AddonCard {
  readonly id: TickType;
  readonly title: string;
  readonly description: string;
  readonly icon: string;
  /** Stands after the lowest price. */
  readonly priceUnit: string;
}

/**
 * The name goes into the address as it is, capitals included: `Assurance` ends in
 * `Assurance-mob.png`.
 */
const iconOf = (name: string) => `${settings.imageHostUrl}/PWA/addonsicon/${name}-mob.png`;

/**
 * The amounts in the descriptions are fixed text. They don't follow the prices of the ticks, so a
 * change of price has to be made here as well.
 */
export const addonCards: readonly AddonCard[] = [
  {
    id: 'prevo',
    title: 'Prevo',
    description: 'Enjoy priority check-in, boarding, and baggage delivery starting at just ₹595.',
    icon: iconOf('prevo'),
    priceUnit: 'per pax',
  },
  {
    id: 'blueRibbonBag',
    title: 'Holdsafe',
    description: 'Secure your valuables from loss and delay with a nominal fee starting at just ₹95.',
    icon: iconOf('holdsafe'),
    priceUnit: 'onwards',
  },
  {
    id: 'assurance',
    title: 'TarlaAssurance',
    description: 'Coverage against baggage loss, flight cancellation and delays, at just ₹59.',
    icon: iconOf('Assurance'),
    priceUnit: 'per pax',
  },
];

/** An add-on that is chosen on a screen of its own. */
export interface AddonScreenCard {
  /** Below the list's address. */
  readonly path: string;
  readonly title: string;
  readonly description: string;
  readonly icon: string;
  /** Tells the screen which card it was opened from. */
  readonly enter?: () => Action;
}

export const screenCards: readonly AddonScreenCard[] = [
  {
    path: 'seatmap',
    title: 'Choose Your Seat',
    description: 'Choose your preferred seat to sit with your loved ones.',
    icon: iconOf('pref-seat'),
    // Makes the action without dispatching it; that is left to whoever opens the screen.
    enter: () => setChooseSeatsFlowStatus(true),
  },
  {
    path: 'meals',
    title: 'TarlaCafé',
    description: 'Pamper your taste buds with our variety of delicious hot meals and sandwiches.',
    icon: iconOf('tarlaCafe'),
    enter: () => setHotMealFlowStatus(true),
  },
];
