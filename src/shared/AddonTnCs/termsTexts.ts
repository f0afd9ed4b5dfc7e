import type { MaxSeatShortage } from '#/features/Addons/model/rules/seats/maxSeatShortage';
import { settings } from '#/utils/settings';

export interface TermsSection {
  readonly heading: string;
  readonly points: readonly string[];
}

const website = settings.staticPagesUrl;

export const prevoTerms: readonly TermsSection[] = [
  {
    heading: 'Priority Services Pack including Priority Check-In/Boarding/Baggage Delivery',
    points: [
      `Prevo brings priority at check-in, boarding and baggage delivery. It can be bought while booking or afterwards on ${website}.`,
      'It can be bought until 2 hours before a domestic departure, and until 4 hours before an international departure from India.',
      'The fee holds for one passenger and one journey and is not refundable:\na. Domestic flights: from ₹ 499.\nb. International flights from India: from ₹ 699.\nIt is refunded only if the passenger cancels the booking or Velora cancels the flight.',
      'Passengers must check in at the airport’s counter. Otherwise their bags are not delivered with priority.',
      'Velora may change or withdraw the offer without notice.',
      `All other terms of carriage apply: ${website}/conditions-of-carriage`,
      'In a dispute Velora’s decision is final.',
      'Priority boarding is offered only at airports with aerobridge gates.',
    ],
  },
];

export const seatMealComboTerms: readonly TermsSection[] = [
  {
    heading: 'Specific Terms and Conditions',
    points: [
      'The fee starts at ₹ 649 on domestic and at ₹ 849 on international sectors.',
      'It holds for one passenger and one sector, for guests and club members alike.',
      'The combo is valid on domestic and international travel.',
      'It is bought with the first booking, among the add-ons or on the seat map, no later than six hours before departure.',
      `It is sold only on ${website}.`,
      'Whoever holds a combo can upgrade to TarlaMax.',
    ],
  },
  {
    heading: 'General Terms and Conditions',
    points: [
      'The fee is refunded only if the passenger cancels the booking or Velora cancels the flight.',
      'Velora may change the terms or withdraw the product without notice.',
      'Where the product is misused, Velora may deny it or cancel the booking.',
      'Velora’s liability is limited to the amount paid for the product.',
      'Claims about cards and net banking go to the banks concerned.',
      'Whoever buys the product accepts these terms.',
      `The other terms on ${website} apply.`,
      'Disputes are decided by the courts of Delhi.',
    ],
  },
];

export const fareLockNote = `Fare Lock Feature is not available on Apps.\n\nPlease visit our website ${website} to proceed`;

export const maxSeatNotes: Readonly<Record<MaxSeatShortage, string>> = {
  infants: 'TMAX Fare seat are not available with infant, Please select another fare from search.',
  exits:
    'Too few TarlaMax seats are free for those who can’t sit at an emergency exit. Please select another fare from search.',
  seats: 'Too few TarlaMax seats are free on one of your flights. Please select another fare from search.',
};
