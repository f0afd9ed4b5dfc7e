import { getSSRType } from '#/utils/booking/addonCatalogue';
import {
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  SPECIAL_ASSISTANCE_SSR_CODES,
  WHEEL_CHAIR_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';
import { isSeatCode } from './seats/seatPrice';

const ASSISTED_CODES = [
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_BLNU_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  ...SPECIAL_ASSISTANCE_SSR_CODES,
];

/** A wheelchair that the booking holds may have been given up since. */
const isAssisted = ({ segment, passengerKey, ssrs }: PassengerOnBoard) =>
  segment.passengerSegment[passengerKey]?.ssrs.some(
    (ssr) =>
      ASSISTED_CODES.includes(ssr.ssrCode) &&
      (getSSRType(ssr) !== WHEEL_CHAIR_SSR_KEY || ssrs[WHEEL_CHAIR_SSR_KEY]?.length),
  );

/** Whoever is booked with special assistance has a seat of their choice, not one that was just assigned. */
export const areAllPaxAddedSpecailAssistSeat = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  passengersOnBoard(addons, addonsFlow)
    .filter(isAssisted)
    .every(({ seat }) => isSeatCode(seat.code));
