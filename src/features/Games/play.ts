import { addGameUserToRedis, addUserGeneratedVoucher, generateVoucher, getGameUserFromRedis } from '#/api/game';
import type { GameOffer, GameVoucher, PlayerDetails } from '#/types/game';
import { dateUtils } from '#/utils/dateUtils';
import { DAY } from '#/utils/durations';
import { isRefusal } from '#/utils/errorItem';
import { startWrite } from '#/utils/startWrite';
import { storage } from '#/utils/storage';
import { emptyForm, type PlayerForm, playerOf } from './playerForm';

export const GAME_ID = 'spinTheWheel';

export type GamePage =
  | { readonly name: 'gameUserDetails'; readonly form: PlayerForm }
  | { readonly name: 'spinTheWheel'; readonly player: PlayerDetails }
  | { readonly name: 'thankYou'; readonly voucher: GameVoucher }
  | { readonly name: 'tryLater'; readonly heading: string; readonly text: string; readonly way?: WayOn };

interface WayOn {
  readonly label: string;
  readonly take: () => GamePage | Promise<GamePage>;
}

export const registration: GamePage = { name: 'gameUserDetails', form: emptyForm };

const message = (heading: string, text: string, way?: WayOn): GamePage => ({ name: 'tryLater', heading, text, way });

const contactOf = ({ emailAddress: email, mobileNumber: mobile }: PlayerDetails) => ({ email, mobile });
const nameOf = ({ firstName, lastName }: PlayerDetails) => ({ firstName, lastName });

function isThisGame(entry: string) {
  const played: { readonly gameId?: string } | null = JSON.parse(entry);
  return played === null || played.gameId === GAME_ID;
}

/** The backend knows of a game only once it has been told: until then nobody plays the next one. */
let lastGame: Promise<unknown> = Promise.resolve();

const prizeKey = ({ mobileNumber, emailAddress }: PlayerDetails) =>
  `gameVoucher ${mobileNumber} ${emailAddress}` as const;

/** Everybody plays once a day. A winner who lost sight of the code, by a reload for one, sees it again. */
export async function checkPlayer(form: PlayerForm): Promise<GamePage> {
  const player = playerOf(form, GAME_ID);
  await lastGame;
  try {
    const { data } = await getGameUserFromRedis(contactOf(player));
    const last = data.at(-1);
    if (last === undefined || !isThisGame(last)) return { name: 'spinTheWheel', player };
    const voucher = await storage.load<GameVoucher>(prizeKey(player)).catch(() => undefined);
    if (voucher) return { name: 'thankYou', voucher };
    return message('Already Attempted', 'You have already attempted the game in last 24 hours.Try again later.', {
      label: 'Try With New User',
      take: () => registration,
    });
  } catch {
    return message('Something Wrong', 'We could not check your details. Please try again.', {
      label: 'Back to Your Details',
      take: () => ({ name: 'gameUserDetails', form }),
    });
  }
}

function recordVoucher(player: PlayerDetails, offer: GameOffer, { VoucherNumber, Email, Mobile }: GameVoucher) {
  if (!VoucherNumber) return;
  addUserGeneratedVoucher({
    email: Email,
    mobile: Mobile,
    voucherId: VoucherNumber,
    gameId: GAME_ID,
    offerId: offer.offerId,
    ...nameOf(player),
    createdDate: dateUtils.format(new Date(), 'YYYY-M-D'),
  }).catch(() => undefined);
}

interface Outcome {
  readonly page: GamePage;
  readonly isOver: boolean;
}

/** Asked for once: another request could bring another voucher. */
async function createVoucher(player: PlayerDetails, offer: GameOffer): Promise<Outcome> {
  const page = message('Something Wrong', 'Some issue in creating voucher.. Please try later..');
  try {
    const { Result, Data } = await generateVoucher({
      ...contactOf(player),
      ...nameOf(player),
      offerId: offer.offerId,
      note: `voucher req from ${player.emailAddress}`,
    });
    if (Result !== 'SUCCESS') return { page, isOver: false };
    const voucher = Data?.VoucherRes?.[0] ?? {};
    recordVoucher(player, offer, voucher);
    startWrite(storage.save({ key: prizeKey(player), data: voucher, expires: DAY }));
    return { page: { name: 'thankYou', voucher }, isOver: true };
  } catch (failure) {
    // Without an answer, the voucher may have been issued.
    return { page, isOver: !isRefusal(failure) };
  }
}

const noPrize: Outcome = { page: message('Thank you', 'Better luck next time.. Try again Tomorrow..'), isOver: true };

const recordTry = (player: PlayerDetails) =>
  addGameUserToRedis({ ...contactOf(player), ...nameOf(player), gameId: GAME_ID });

/** What the wheel leads to. A refused voucher leaves the player another try. */
export async function endGame(player: PlayerDetails, offer: GameOffer): Promise<GamePage> {
  startWrite(storage.remove(prizeKey(player)));
  const outcome = (offer.amount ?? 0) > 0 ? createVoucher(player, offer) : Promise.resolve(noPrize);
  lastGame = outcome.then(({ isOver }) => (isOver ? recordTry(player) : undefined)).catch(() => undefined);
  return (await outcome).page;
}
