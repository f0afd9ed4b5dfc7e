import type { Booking } from '#/types/booking';
import type { CheckinRequest, CheckinSelection } from '#/types/checkin';
import { segmentsOf } from '#/utils/booking/segments';
import { AUTO_CHECKIN_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSodOrEltBooking } from '#/utils/booking/standby';

const passengersOf = ({ segments }: CheckinSelection) => segments[0]?.passengers ?? [];

const chosenSegments = (booking: Booking, { segments }: CheckinSelection) =>
  segmentsOf(booking).filter(({ segmentKey }) => segments.some((chosen) => chosen.segmentKey === segmentKey));

/** The airline gives these passengers their seats and boarding passes by itself. */
const isAutomatic = (booking: Booking, selection: CheckinSelection) =>
  chosenSegments(booking, selection).some(({ passengerSegment }) =>
    passengersOf(selection).some((key) =>
      passengerSegment[key]?.ssrs.some(({ ssrCode }) => ssrCode === AUTO_CHECKIN_SSR_KEY_BACKEND),
    ),
  );

/** "20240105 ZV 101 DELBOM" is named by its ends. */
function segmentName(flightReference: string) {
  const parts = flightReference.split(' ');
  return `${parts[0]}${parts.at(-1)}`;
}

function requestFor(booking: Booking, selection: CheckinSelection): CheckinRequest {
  const { flags, passengers, recordLocator, contacts } = booking;
  const chosen = passengersOf(selection);
  return {
    passengers: chosen.map((passengerKey) => ({
      passengerKey,
      transitType: 'Default',
      processApps: flags.isInternational.booking,
    })),
    seatsRequired: false,
    skipSecurityChecks: false,
    isStandBy: isSodOrEltBooking(booking),
    journeyKey: selection.journeyKey,
    segmentKeyList: chosenSegments(booking, selection).map(({ flightReference }) => segmentName(flightReference)),
    PassengerNumberList: Object.entries(passengers).flatMap(([key, { name }]) => {
      if (!name || !chosen.includes(key)) return [];
      const { title, suffix, first, middle, last } = name;
      return { title, suffix, firstName: first, middleName: middle, lastName: last };
    }),
    recordLocator,
    email: contacts.P?.emailAddress,
  };
}

/** What checks the chosen passengers in, journey by journey. From the first automatic one on, nothing has to be asked. */
export function checkinRequests(booking: Booking, selections: readonly CheckinSelection[]) {
  const firstAutomatic = selections.findIndex((selection) => isAutomatic(booking, selection));
  const asked = firstAutomatic < 0 ? selections : selections.slice(0, firstAutomatic);
  return { requests: asked.map((selection) => requestFor(booking, selection)), isAutomatic: firstAutomatic >= 0 };
}
