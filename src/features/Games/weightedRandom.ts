import type { GameOffer } from '#/types/game';

export interface DrawResult {
  readonly item: GameOffer;
  /** Its place on the wheel. */
  readonly index: number;
}

/** Vouchers issued today, by the offer's id. */
export type OffersCount = Readonly<Record<string, number | undefined>>;

function isAvailable({ offerId, maxLimitPerDay }: GameOffer, counts: OffersCount) {
  const hasCap = (maxLimitPerDay ?? '') !== '';
  return !hasCap || (counts[offerId] ?? 0) < Number(maxLimitPerDay);
}

/** Draws by weight. An offer at its cap hands its share to the next one after it, if there is one. */
export function weightedRandom(
  items: readonly GameOffer[],
  counts: OffersCount,
  random = Math.random(),
): DrawResult | undefined {
  const total = items.reduce((sum, { weightage }) => sum + weightage, 0);
  const target = total * random;
  let reached = 0;
  for (const [index, item] of items.entries()) {
    reached += item.weightage;
    if (reached >= target && isAvailable(item, counts)) return { item, index };
  }
  return undefined;
}

/** Whatever is drawn, there is a prize as long as one is left. */
export const drawOffer = (items: readonly GameOffer[], counts: OffersCount) =>
  weightedRandom(items, counts) ?? weightedRandom(items, counts, 0);
