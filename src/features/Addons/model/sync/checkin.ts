import type { SsrOrder } from '#/types/addonRequests';
import type { CheckinSelection } from '#/types/checkin';
import { holdsSsr } from '#/utils/booking/segments';
import { AUTO_CHECKIN_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../types';
import type { SsrChange } from './ssrs';

/**
 * The booked ones that end, because the passenger has a seat of their own now: whoever comes back for one wants the
 * boarding pass at once.
 */
export const endedCheckins = (
  { storedSSRs, selectedSSRs, selectedSeats }: LoadedAddons,
  checkinJourneys: readonly CheckinSelection[],
) =>
  checkinJourneys.flatMap(({ journeyKey, segments }) => {
    const [first] = segments;
    return (first?.passengers ?? []).flatMap((passengerKey) => {
      const hasSeat = segments.some(
        ({ segmentKey }) => selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey,
      );
      const [booked = [], kept = []] = [storedSSRs, selectedSSRs].map(
        (ssrs) => ssrs[journeyKey]?.[first?.segmentKey ?? '']?.[passengerKey]?.[AUTO_CHECKIN_SSR_KEY],
      );
      return hasSeat ? booked.filter(({ ssrKey }) => kept.some((ssr) => ssr.ssrKey === ssrKey)) : [];
    });
  });

/** What the check-in itself notes: on trips abroad that all are healthy, and who does it on the web. */
export function checkinOrders(
  { currentBooking, availableSSRs }: LoadedAddons,
  checkinJourneys: readonly CheckinSelection[],
  changes: readonly SsrChange[],
): readonly SsrOrder[] {
  const isAutomatic = changes.some(({ type, added }) => type === AUTO_CHECKIN_SSR_KEY && added.length > 0);
  const { healthCheckOkJourneySsrs, webCheckInJourneySsrs } = availableSSRs;
  const offers = [
    currentBooking.flags.isInternational.booking && healthCheckOkJourneySsrs,
    !isAutomatic && webCheckInJourneySsrs,
  ];
  return checkinJourneys.flatMap(({ journeyKey, segments: [first] }) => {
    const journey = currentBooking.journeys.find((candidate) => candidate.journeyKey === journeyKey);
    return (first?.passengers ?? []).flatMap((passengerKey) =>
      offers.flatMap((byJourney) => {
        const offer = byJourney ? byJourney[journeyKey]?.ssrs[0] : undefined;
        const ssrKey = offer?.passengersAvailability[passengerKey]?.ssrKey;
        if (!offer || !ssrKey) return [];
        const isNoted = journey?.segments.some((segment) => holdsSsr(segment, passengerKey, offer.ssrCode));
        return isNoted ? [] : { ssrKey, ssrCode: offer.ssrCode };
      }),
    );
  });
}
