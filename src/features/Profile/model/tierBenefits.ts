/*
 * Lists what each club tier offers, as fixed data. Every tier has the same three groups in the
 * same order, and small builders fill in what differs between tiers. A tier that lacks a group
 * still lists it, with availableFrom naming where it begins. The ids of the groups repeat from
 * tier to tier, so they are unique only within one.
 */
import type { TierId } from './rules/tiers';

export interface BenefitGroup {
  readonly id: number;
  readonly title: string;
  /** The first tier that has the group, where this one hasn't. */
  readonly availableFrom?: string;
  readonly benefits: readonly string[];
}

interface TierBenefits {
  /**
   * Typed by the tier rules, so an id they don't know fails to compile.
   */
  readonly id: TierId;
  readonly title: string;
  readonly groups: readonly BenefitGroup[];
}

/**
 * Only the first line changes with the tier, from 4 points for Classic to 10 for Platinum; the
 * other two are the same for all.
 */
const rewards = (pointsForHundred: number): BenefitGroup => ({
  id: 1,
  title: 'Club Rewards',
  benefits: [
    `${pointsForHundred} TC Points/ ₹100 spend`,
    'Flat 250 TC Points per flight on bookings made on Velora website and app',
    '4 TC Points/₹ 100 TarlaCash top-up',
  ],
});

const comforts = (flightVouchers: string): BenefitGroup => ({
  id: 2,
  title: 'Club Comforts',
  benefits: ['Priority check-in and preferred boarding', flightVouchers, '20% discount on meals and TarlaMax upgrade'],
});

/**
 * Has the id and title that comforts gives, so the group keeps its place in Classic.
 */
const noComforts: BenefitGroup = {
  id: 2,
  title: 'Club Comforts',
  availableFrom: 'Silver Tier onwards',
  benefits: ['Prevo', 'Preferred seat'],
};

const privileges = (...benefits: readonly string[]): BenefitGroup => ({ id: 3, title: 'Club Privileges', benefits });

/**
 * Called without arguments, privileges gives an empty list of benefits. Classic and Silver share
 * this one object, so a change to it shows in both.
 */
const noPrivileges: BenefitGroup = { ...privileges(), availableFrom: 'Gold Tier onwards' };

/** Lowest tier first. */
export const loyaltyBenefitsDetails: readonly TierBenefits[] = [
  { id: 'classic', title: 'Classic', groups: [rewards(4), noComforts, noPrivileges] },
  {
    id: 'silver',
    title: 'Silver',
    groups: [rewards(6), comforts('1 free flight voucher (after 10 flights)'), noPrivileges],
  },
  {
    id: 'gold',
    title: 'Gold',
    groups: [
      rewards(8),
      comforts('3 free flight vouchers (1 every 10 flights)'),
      privileges(
        'Free seat selection',
        '2 complimentary meal vouchers',
        '2 TarlaMax upgrade vouchers',
        '1 flight change/cancellation voucher',
      ),
    ],
  },
  {
    id: 'platinum',
    title: 'Platinum',
    groups: [
      rewards(10),
      comforts('Unlimted free flight vouchers (1 every 10 flights)'),
      privileges(
        'Free seat selection',
        '4 complimentary meal vouchers',
        '4  TarlaMax upgrade vouchers',
        '2 flight change/cancellation vouchers',
      ),
    ],
  },
];
