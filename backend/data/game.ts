/*
 * Defines the prizes of the game for its two flows, and the fixed cases that go with them. Rows
 * are written as short tuples, which `offer` turns into full objects. The ids tie the tables
 * together: `wonElsewhere` counts by id without naming a flow, so an id must not occur in both,
 * hence the `-MMB` endings. Its counts equal the caps of the rows, 3 and 10, and have to change
 * with them.
 */
import type { GameFlow, GameOffer } from '#/types/game';

/**
 * A missing cap and a cap of 0 differ: the first leaves `maxLimitPerDay` undefined, the second
 * sets it to zero, as for `HOLIDAY`.
 */
type Row = readonly [id: string, label: string, icon: string, amount: number, weightage: number, cap?: number];

/**
 * Weights are copied as they stand, not scaled to a total: those of `booking` add up to 100, those
 * of `mmb` to 110.
 */
const offer = ([offerId, label, icon, amount, weightage, maxLimitPerDay]: Row): GameOffer => ({
  offerId,
  label,
  icon: `${icon}.svg`,
  amount,
  currency: 'INR',
  weightage,
  maxLimitPerDay,
});

/** In the order of the wheel's sectors. */
export const gameOffers: Readonly<Record<GameFlow, readonly GameOffer[]>> = {
  booking: [
    offer(['FLIGHT250', 'Flight Discount', 'flight', 250, 20]),
    offer(['MEAL150', 'Meal Voucher', 'meal', 150, 20]),
    offer(['NOLUCK', 'Better Luck Tomorrow', 'cloud', 0, 25]),
    offer(['SEAT150', 'Preferred Seat', 'seat', 150, 15]),
    offer(['FREEFLIGHT', 'Free Flight', 'ticket', 3000, 1, 3]),
    offer(['PREVO200', 'Prevo Voucher', 'star', 200, 10]),
    offer(['HOLIDAY', 'Tarla Vacation', 'holiday', 1000, 0, 0]),
    offer(['TMAX500', 'TarlaMax Voucher', 'upgrade', 500, 9, 100]),
  ],
  mmb: [
    offer(['UPGRADE400', 'TarlaMax Upgrade', 'upgrade', 400, 20]),
    offer(['NOLUCK-MMB', 'Better Luck Tomorrow', 'cloud', 0, 30]),
    offer(['PREVO300', 'Prevo Voucher', 'star', 300, 20]),
    offer(['MEAL150-MMB', 'Meal Voucher', 'meal', 150, 20]),
    offer(['UPGRADE600', 'TarlaMax Upgrade', 'upgrade', 600, 5, 10]),
    offer(['SEAT150-MMB', 'Preferred Seat', 'seat', 150, 15]),
    offer(['FREEFLIGHT-MMB', 'Free Flight', 'ticket', 3000, 0, 0]),
  ],
};

/** Vouchers that players elsewhere win every day: these offers are at their caps. */
export const wonElsewhere: Readonly<Record<string, number | undefined>> = { FREEFLIGHT: 3, UPGRADE600: 10 };

/** What happens to players with these e-mail addresses. */
export const knownPlayers = {
  hasPlayed: 'played@example.com',
  getsNoCode: 'nocode@example.com',
  getsNoVoucher: 'novoucher@example.com',
};
