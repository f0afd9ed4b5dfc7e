/*
 * Makes rows for additional bags from a journey's add-ons, with one table entry for each number of
 * pieces and a shared rule.
 */
import { rowsOf } from '#/utils/fareBreakUp/addonRows';
import * as rules from '#/utils/fareBreakUp/addonRules';
import type { JourneyAddons } from '#/utils/fareBreakUp/journeyAddons';

const PIECES: Parameters<typeof rowsOf>[0] = [
  ['XTB1', '1 PIECES', rules.pieces],
  ['XTB2', '2 PIECES', rules.pieces],
];

/** Additional bags, by the number of pieces. */
export const getPieceRows = (addons: JourneyAddons) => rowsOf(PIECES, addons);
