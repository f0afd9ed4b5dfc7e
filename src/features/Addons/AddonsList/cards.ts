/*
 * Holds what the cards say and where they lead, as tables from a card id to its texts, icon and
 * screen. Card draws an entry and passes the formatted lowest price to descriptions that are
 * functions. The record type asks for an entry for each id it covers, so a new id does not compile
 * until it has a card here. Business class has a smaller table, which the list uses in place of
 * the ordinary entries.
 */
import { BusinessClassHotMeals, BusinessClassSeat } from '#/icons';
import type { IconComponent } from '#/icons/CreateIcon';
import type { CardId } from '../model/cards';
import type { AddonScreen } from '../model/rules/gap';
import { pictureOf } from '../pictures';

/**
 * Description and icon each come in two forms, which Card tells apart by typeof: a string is used
 * as it is, anything else is called or drawn as a component. A third form would need a branch
 * there.
 */
export interface AddonCard {
  readonly title: string;
  /** May name the lowest price; where none is known, it is given an empty one. */
  readonly description: string | ((price: string) => string);
  /** The address of a picture, or a drawing. */
  readonly icon: string | IconComponent;
  /** Stands after the lowest price; without it none shows. */
  readonly priceUnit?: string;
  /** Where it is chosen; without a screen it is chosen on the card itself. */
  readonly screen?: AddonScreen;
}

/**
 * Adds the suffix that these pictures share, so "bar" is looked up as "bar-mob". The name is
 * passed on with its capitals unchanged.
 */
export const iconOf = (name: string) => pictureOf(`${name}-mob`);

/**
 * Begins with a space because Card sets the unit directly behind the price: 300 becomes "300 per
 * pax".
 */
const PER_PASSENGER = ' per pax';

/** The card of the travel insurance is a component of its own. */
export const addonCards: Readonly<Record<Exclude<CardId, 'insuranceAddon'>, AddonCard>> = {
  seatMealCombo: {
    title: 'Seat + Meal Combo',
    description: 'Introducing super saver combo product at discounted rate',
    icon: iconOf('tarlaplus'),
    priceUnit: PER_PASSENGER,
    screen: { path: 'seatmap', subFlow: 'seatMealCombo' },
  },
  seats: {
    title: 'Choose Your Seat',
    description: 'Choose your preferred seat to sit with your loved ones.',
    icon: iconOf('pref-seat'),
    screen: { path: 'seatmap', subFlow: 'chooseSeats' },
  },
  meals: {
    title: 'TarlaCafé',
    description: 'Pamper your taste buds with our variety of delicious hot meals and sandwiches.',
    icon: iconOf('tarlaCafe'),
    screen: { path: 'meals', subFlow: 'hotMeals' },
  },
  prevo: {
    title: 'Prevo',
    // An empty price is falsy, so the && yields the empty text itself and the sentence ends at
    // "delivery." With a price of 300 it ends "delivery starting at just 300."
    description: (price) =>
      `Enjoy priority check-in, boarding, and baggage delivery${price && ` starting at just ${price}`}.`,
    icon: iconOf('prevo'),
    priceUnit: PER_PASSENGER,
  },
  blueRibbonBag: {
    title: 'Holdsafe',
    // The space before "starting" belongs to the optional part. Outside it, a card without a price
    // would show a gap before the full stop.
    description: (price) =>
      `Secure your valuables from loss and delay with a nominal fee${price && ` starting at just ${price}`}.`,
    icon: iconOf('holdsafe'),
    priceUnit: ' onwards',
  },
  tarlaPlus: {
    title: 'TarlaPlus',
    // This sentence gives the bare price; the mention of the seat fee comes from the unit, on the
    // price line below it.
    description: (price) =>
      `Enjoy priority services, a meal with beverage, and preferred seat${price && ` starting at ${price}`}.`,
    icon: iconOf('tarlaplus'),
    priceUnit: ' + Seat Fee',
    screen: { path: 'seatmap', subFlow: 'tarlaPlus' },
  },
  baggage: {
    title: 'Excess Checked-in Baggage',
    description: 'Add excess baggage to avoid last-minute costs at the airport.',
    icon: iconOf('excess-bag'),
    screen: { path: 'excessbaggage' },
  },
  additionalBaggage: {
    title: 'Additional Checked-in Baggage',
    description: 'Carry more pieces of checked-in bags for extra travel convenience.',
    icon: iconOf('additional-bag'),
    screen: { path: 'additionalBaggage' },
  },
  carrymoreonboard: {
    title: 'Carry More On-board',
    description: 'Bring up to 5 kg more on-board so that your valuables are always close at hand!',
    icon: iconOf('CMB'),
    screen: { path: 'carrymoreonboard' },
  },
  assurance: {
    title: 'TarlaAssurance',
    // Here the comma is part of the optional text too. Without a price the sentence ends "and
    // delays.", and with 200 it ends "and delays, at just 200."
    description: (price) =>
      `Coverage against baggage loss, flight cancellation and delays${price && `, at just ${price}`}.`,
    icon: iconOf('Assurance'),
    priceUnit: PER_PASSENGER,
  },
  wheelChair: {
    title: 'Wheelchair',
    description:
      'Wheelchair Assistance is offered to passengers with mobility challenges who have difficulty walking long distances or navigating airports independently. It aims to make air travel accessible and hassle-free, from check-in to arrival at your destination.',
    icon: iconOf('wheelchair'),
    screen: { path: 'wheelChair' },
  },
  bar: {
    title: 'Bar',
    description: 'Enjoy a drink while on the Go',
    icon: iconOf('bar'),
    screen: { path: 'meals', subFlow: 'hotMeals' },
  },
  zeroCancellation: {
    title: 'Zero Cancellation',
    description:
      'Velora General Insurance covers the charges of a cancelled flight up to INR 5,000. Cancel at least 24 hours before the departure to claim them.',
    icon: iconOf('zero'),
    priceUnit: PER_PASSENGER,
  },
  tarlaCredit: {
    title: 'TarlaCredit',
    // Without a price this reads "refund on cancellation."
    description: (price) => `Now get full and instant refund on cancellation${price && ` starting at just ${price}`}.`,
    icon: iconOf('tarlacredit'),
    priceUnit: PER_PASSENGER,
  },
};

/** What Prevo brings at the airport. */
export const priorities = [
  { title: 'Priority Check-in', icon: iconOf('priority-checkin') },
  { title: 'Priority Boarding', icon: iconOf('priority-boarding') },
  { title: 'Bags Out First', icon: iconOf('priority-bagout') },
];

/**
 * Limited to the two ids that the business class page draws from it. The icons are drawings, so
 * Card renders them as components instead of loading a picture. Neither entry has a unit, so no
 * price shows, and both lead to the same screens as their ordinary counterparts.
 */
export const businessClassCards: Readonly<Record<'seats' | 'meals', AddonCard>> = {
  seats: {
    title: 'Select your Seat',
    description: 'Please select your Complementary Business Class Seat',
    icon: BusinessClassSeat,
    screen: { path: 'seatmap', subFlow: 'chooseSeats' },
  },
  meals: {
    title: 'Special Meals (Optional)',
    description:
      'Business class passengers will get a pre-booked gourmet meal & beverage. Optionally, you may pre-book from the special meal menu.',
    icon: BusinessClassHotMeals,
    screen: { path: 'meals', subFlow: 'hotMeals' },
  },
};
