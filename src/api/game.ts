import type { GameFlow, GameOffer, GameVoucher } from '#/types/game';
import { clientApi } from '#/utils/clientApi';
import { change, type ListAnswer, withList } from './answer';
import { endpoints } from './endpoints';

interface Contact {
  readonly email: string;
  /** Begins with the country's digits. */
  readonly mobile: string;
}

interface NamedPlayer extends Contact {
  readonly firstName: string;
  readonly lastName: string;
}

/** The player's tries of the last day, each as JSON; the newest stands last. */
export const getGameUserFromRedis = (player: Contact) =>
  clientApi.post<{ readonly data: readonly string[] }>(endpoints.getGameUserFromRedis, player);

export interface GameTry extends NamedPlayer {
  readonly gameId: string;
}

export const addGameUserToRedis = (gameTry: GameTry) => change('POST', endpoints.addGameUserToRedis, gameTry);

export interface OffersRequest {
  readonly gameId: string;
  readonly flow: GameFlow;
}

export async function fetchAllOffers(request: OffersRequest) {
  const answer = await clientApi.post<ListAnswer<GameOffer>>(endpoints.fetchAllOffers, request);
  if (!answer?.data) throw new Error('There is no wheel without offers');
  return { data: answer.data };
}

/** How many vouchers were issued today, by the offer's id. */
export const fetchTodaysOfferCount = async (request: OffersRequest) =>
  withList(
    await clientApi.post<ListAnswer<{ readonly _id: string; readonly count: number }>>(
      endpoints.fetchTodaysOfferCount,
      request,
    ),
  );

export interface VoucherRequest extends NamedPlayer {
  readonly offerId: string;
  readonly note: string;
}

/** Asked again by the same player for the same offer, it gives the same voucher. */
export const generateVoucher = (request: VoucherRequest) =>
  clientApi.post<{
    /** "SUCCESS", whether a voucher was issued or not. */
    readonly Result?: string;
    readonly Data?: { readonly VoucherRes?: readonly GameVoucher[] };
  }>(endpoints.generateVoucher, request);

interface VoucherRecord extends Partial<Contact> {
  readonly voucherId: string;
  readonly gameId: string;
  readonly offerId: string;
  readonly firstName: string;
  readonly lastName: string;
  /** "2027-3-5" */
  readonly createdDate: string;
}

export const addUserGeneratedVoucher = (record: VoucherRecord) =>
  change('POST', endpoints.addUserGeneratedVoucher, record);
