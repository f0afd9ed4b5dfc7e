import { getSSRType } from '#/utils/booking/addonCatalogue';
import { getSpecailAssistSSRKeys } from '#/utils/booking/specialAssistance';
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

/** The passengers with special assistance and no seat of their choice: one that was just assigned won't do. */
export const withoutAssistedSeat = (addons: LoadedAddons, addonsFlow: AddonsFlow) =>
  getSpecailAssistSSRKeys(addons.currentBooking)
    ? passengersOnBoard(addons, addonsFlow).filter(
        (passenger) => isAssisted(passenger) && !isSeatCode(passenger.seat.code),
      )
    : [];
