import {
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  SPECIAL_ASSISTANCE_SSR_CODES,
} from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { passengersOnBoard } from './passengersOnBoard';
import { isSeatCode } from './seats/seatPrice';

const ASSISTED_CODES = [
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  ...SPECIAL_ASSISTANCE_SSR_CODES,
];

/** Whoever is booked with special assistance has a seat of their choice, not one that was just assigned. */
export const areAllPaxAddedSpecailAssistSeat = (addons: LoadedAddons, road: AddonsFlow) =>
  passengersOnBoard(addons, road)
    .filter(({ segment, passengerKey }) =>
      segment.passengerSegment[passengerKey]?.ssrs.some(({ ssrCode }) => ASSISTED_CODES.includes(ssrCode)),
    )
    .every(({ seat }) => isSeatCode(seat.code));
