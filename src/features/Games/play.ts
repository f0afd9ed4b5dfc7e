import { addGameUserToRedis, addUserGeneratedVoucher, generateVoucher, getGameUserFromRedis } from '#/api/game';
import type { GameOffer, GameVoucher, PlayerDetails } from '#/types/game';
import { dateUtils } from '#/utils/dateUtils';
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

interface Prize {
  readonly offer: GameOffer;
  /** The backend counts the records of a day's vouchers: each has one, however often it is shown. */
  readonly isRecorded: boolean;
}

const prizeKey = ({ mobileNumber, emailAddress }: PlayerDetails) => `gamePrize ${mobileNumber} ${emailAddress}`;

const keepPrize = (player: PlayerDetails, prize: Prize) =>
  startWrite(storage.save({ key: prizeKey(player), data: prize }));

/** Everybody plays once a day. A winner who lost sight of the code, by a reload for one, sees it again. */
export async function checkPlayer(form: PlayerForm): Promise<GamePage> {
  const player = playerOf(form, GAME_ID);
  try {
    const { data } = await getGameUserFromRedis(contactOf(player));
    const last = data.at(-1);
    if (last === undefined || !isThisGame(last)) return { name: 'spinTheWheel', player };
    const prize = await storage.load<Prize>(prizeKey(player)).catch(() => undefined);
    if (prize) return createVoucher(player, prize);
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
  keepPrize(player, { offer, isRecorded: true });
}

async function createVoucher(player: PlayerDetails, prize: Prize): Promise<GamePage> {
  const { offer, isRecorded } = prize;
  const { emailAddress } = player;
  const failed = (way?: WayOn) =>
    message('Something Wrong', 'Some issue in creating voucher.. Please try later..', way);
  // The voucher may have been issued: asked again, the backend gives the same one.
  const again = { label: 'Try Again', take: () => createVoucher(player, prize) };
  try {
    const { Result, Data } = await generateVoucher({
      ...contactOf(player),
      ...nameOf(player),
      offerId: offer.offerId,
      note: `voucher req from ${emailAddress}`,
    });
    if (Result !== 'SUCCESS') return failed(again);
    const voucher = Data?.VoucherRes?.[0] ?? {};
    if (!isRecorded) recordVoucher(player, offer, voucher);
    return { name: 'thankYou', voucher };
  } catch (failure) {
    return failed(isRefusal(failure) ? undefined : again);
  }
}

/** What the wheel leads to: the last spin counts. A prize counts as the player's try through its voucher. */
export async function endGame(player: PlayerDetails, offer: GameOffer): Promise<GamePage> {
  if ((offer.amount ?? 0) > 0) {
    const prize = { offer, isRecorded: false };
    keepPrize(player, prize);
    return createVoucher(player, prize);
  }
  startWrite(storage.remove(prizeKey(player)));
  addGameUserToRedis({ ...contactOf(player), ...nameOf(player), gameId: GAME_ID }).catch(() => undefined);
  return message('Thank you', 'Better luck next time.. Try again Tomorrow..');
}
