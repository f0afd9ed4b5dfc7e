/*
 * Corrects travellers' names on a reservation and charges for it. The reservation's comments are
 * the memory: correctNames writes one for each traveller, and findNameObstacle reads them to
 * refuse a second correction. The caller has to ask findNameObstacle first, as correctNames
 * doesn't look for obstacles itself.
 */
import type { NameCorrectionRequest } from '#/types/travellers';
import { DAY } from '#/utils/durations';
import { metaInfo } from '../data/metaInfo';
import { Refusal } from '../refusal';
import { isInternational } from './fares';
import { fromRupees } from './money';
import type { Reservation } from './reservation';
import { chargeFees } from './selling';
import { changeTraveller } from './travellers';

/** So that a refusal can be seen; the README tells of it. */
const REFUSED_NAME = 'sharna';
const FEE_CODE = 'NCF';
const GENERAL = 0;

/**
 * The space before the key keeps one key from matching the tail of a longer one.
 */
const isCorrected = ({ comments }: Reservation, passengerKey: string) =>
  comments.some(({ text }) => text.endsWith(` ${passengerKey}`));

/** Free on the first day. */
function feeOf({ createdDate, currencyCode, journeys }: Reservation, now: Date) {
  // The fee starts exactly one day after the booking was made. One international journey is enough
  // for the international fee.
  if (now.getTime() - Date.parse(createdDate) < DAY) return 0;
  const { domestic, international } = metaInfo.nameCorrection.fee;
  return fromRupees((journeys.some(isInternational) ? international : domestic).INR, currencyCode);
}

/** Why the names can't be corrected, if they can't. */
export function findNameObstacle(reservation: Reservation, { changedPassengers }: NameCorrectionRequest) {
  if (changedPassengers.some(({ name }) => name?.last.toLowerCase() === REFUSED_NAME)) {
    return 'This name can’t be printed on a ticket. Please call us.';
  }
  return changedPassengers.some(({ passengerKey }) => isCorrected(reservation, passengerKey))
    ? 'This name has been corrected before.'
    : undefined;
}

/** Each traveller is corrected once. A new title is free. */
export const correctNames = (reservation: Reservation, request: NameCorrectionRequest, now: Date) =>
  request.changedPassengers.reduce((changed, { passengerKey, name, isNameChanged }) => {
    // One missing name refuses the whole request, since the changed reservation is returned only
    // at the end.
    if (!name) throw new Refusal(400, 'A name is needed');
    // The request's middle name is ignored and the traveller's own is kept.
    const named = changeTraveller(changed, passengerKey, (traveller) => ({
      ...traveller,
      name: { ...name, middle: traveller.name?.middle },
    }));
    // The text has to end with a space and the key, because isCorrected looks for just that.
    const noted = {
      ...named,
      comments: [...named.comments, { type: GENERAL, text: `Name Correction: ${passengerKey}` }],
    };
    const amount = isNameChanged ? feeOf(reservation, now) : 0;
    return amount ? chargeFees(noted, [{ passengerKey, code: FEE_CODE, amount }], now) : noted;
  }, reservation);
