/*
 * Answers a player's draw with a voucher record, or with a remark that says why there is none. The
 * GameBook is the shared state: earlier tries are read from it first, then the offer's amount and
 * daily limit are tested, and a new voucher is added to it before the reply. Later calls of
 * countOf and issueVoucher rely on that entry.
 */
import type { GameVoucher } from '#/types/game';
import { gameOffers, knownPlayers, wonElsewhere } from '../data/game';
import { type GameBook, isSamePlayer, type Player, type WonVoucher } from '../games';

const GAME = 'spinTheWheel';

export const countOf = (games: GameBook, offerId: string, now: Date) =>
  (wonElsewhere[offerId] ?? 0) + games.countToday(offerId, now);

const toRecord = ({ number, currency, amount }: WonVoucher, { email, mobile }: Player): GameVoucher => ({
  VoucherNumber: number,
  Currency: currency,
  Amount: amount,
  Email: email,
  Mobile: mobile,
});

/** What is drawn on a device can't be checked: caps and one prize a day for each player bound what it may cost. */
export function issueVoucher(games: GameBook, player: Player, offerId: string, now: Date): GameVoucher {
  const tries = games.triesOf(player, now);
  const issued = tries.find(({ voucher, ...one }) => voucher?.offerId === offerId && isSamePlayer(one, player));
  // Comes before the test on tries, so that a request repeated for the same offer gets its first
  // voucher again and no refusal.
  if (issued?.voucher) return toRecord(issued.voucher, player);
  if (tries.length > 0) return { Remarks: 'You have already played in the last 24 hours.' };

  const offer = Object.values(gameOffers)
    .flat()
    .find((one) => one.offerId === offerId);
  if (!offer?.amount) return { Remarks: 'This offer gives no voucher.' };
  const { amount, currency = 'INR', maxLimitPerDay } = offer;
  // A limit of 0 holds too, since 0 >= 0 refuses; an offer without a number has no limit.
  if (typeof maxLimitPerDay === 'number' && countOf(games, offerId, now) >= maxLimitPerDay) {
    return { Remarks: 'All vouchers of this offer were won today.' };
  }
  if (player.email === knownPlayers.getsNoCode) return { Remarks: 'Your voucher will reach you by e-mail.' };

  const number = `SPIN${crypto.randomUUID().slice(0, 8).toUpperCase()}`;
  const voucher = { number, offerId, amount, currency };
  games.add({ ...player, gameId: GAME, time: now, voucher });
  return toRecord(voucher, player);
}
