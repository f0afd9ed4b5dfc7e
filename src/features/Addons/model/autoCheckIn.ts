import type { MetaInfo } from '#/types/config';
import { getSSRCodesFromBookingsInAddonsPage, isRestrictedSsrAdded } from '#/utils/booking/checkIn';
import { disabledAddonsOf } from '#/utils/booking/disabledAddons';
import { getDepartureInstant } from '#/utils/booking/flight';
import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import { isAnyPassengerHasSelectedSeatinCheckInFlow, isAtleastOneSeatSold } from '#/utils/booking/seats';
import { findJourney } from '#/utils/booking/segments';
import { AUTO_CHECKIN_SSR_KEY, WHEEL_CHAIR_SSR_CODES } from '#/utils/booking/ssrCodes';
import { HOUR } from '#/utils/durations';
import { addSSRForMultiplePax, deleteSSRForMultiplePax, toggleAutoCheckInOption } from './actions';
import { isAutoCheckInChosen, isCardOpen } from './cards';
import type { AddonsFlow, LoadedAddons } from './types';

type Settings = Pick<MetaInfo, 'autoCheckIn' | 'disabledAddons'>;

/**
 * Lets the airline choose the seats of all who check in, or no longer. Without an offer nothing changes: who then has no
 * seat is asked for one. On a journey on which somebody has a seat, all keep theirs.
 */
export const switchAutoCheckIn = (addons: LoadedAddons, { checkinJourneys }: AddonsFlow, isOn: boolean) =>
  checkinJourneys.flatMap((selection) => {
    const { journeyKey, segments } = selection;
    const [first] = segments;
    const ssrDetails = addons.availableSSRs.autoCheckIn?.[journeyKey]?.ssrs[0];
    const isSelected = addons.isAutoCheckInOptionSelected[journeyKey] ?? false;
    if (!first || !ssrDetails || isSelected === isOn) return [];
    if (isOn && isAnyPassengerHasSelectedSeatinCheckInFlow([selection], addons.selectedSeats)) return [];

    const paxKeys = first.passengers;
    const place = {
      currentJourneyKey: journeyKey,
      currentSegmentKey: first.segmentKey,
      ssrType: AUTO_CHECKIN_SSR_KEY,
      ssrDetails,
    } as const;
    return [
      isOn
        ? addSSRForMultiplePax({ ...place, paxKeys })
        : deleteSSRForMultiplePax({ ...place, paxListDetails: paxKeys.map((paxKey) => ({ paxKey })) }),
      toggleAutoCheckInOption({
        currentJourneyKey: journeyKey,
        currentSegmentKey: first.segmentKey,
        isSelected: isOn,
        checkinPassengerKeys: paxKeys,
      }),
    ];
  });

const hasLateJourney = ({ currentBooking }: LoadedAddons, { checkinJourneys }: AddonsFlow, hours: number, now: Date) =>
  checkinJourneys.some(({ journeyKey }) => {
    const journey = findJourney(currentBooking, journeyKey);
    return journey && getDepartureInstant(currentBooking, journey).getTime() - now.getTime() > hours * HOUR;
  });

/** A passenger who has paid for a seat, chosen one or must choose one doesn't leave it to the airline. */
function isSeatSettled({ currentBooking, selectedSeats }: LoadedAddons, { checkinJourneys }: AddonsFlow) {
  return (
    isAtleastOneSeatSold(checkinJourneys, currentBooking) ||
    isAnyPassengerHasSelectedSeatinCheckInFlow(checkinJourneys, selectedSeats) ||
    checkinJourneys.some(({ journeyKey }) => isJourneyHasTarlaMaxProductClass(currentBooking, journeyKey)) ||
    getSSRCodesFromBookingsInAddonsPage(currentBooking).some((code) => WHEEL_CHAIR_SSR_CODES.includes(code))
  );
}

/** The choice to let the airline assign the seats; none where it isn't offered at all. */
export function autoCheckInOption(addons: LoadedAddons, addonsFlow: AddonsFlow, settings: Settings, now = new Date()) {
  const { autoCheckIn } = settings;
  const isLeftOut = disabledAddonsOf(settings, addonsFlow.flow).includes(AUTO_CHECKIN_SSR_KEY);
  if (!autoCheckIn || addonsFlow.flow !== 'webCheckInFlow' || isLeftOut) return undefined;
  if (isRestrictedSsrAdded(addons.currentBooking, autoCheckIn.restrictedSsrs)) return undefined;
  const { msg, msgBefore12Hours, timeIntervalForMessageInHours } = autoCheckIn;
  return {
    label: hasLateJourney(addons, addonsFlow, timeIntervalForMessageInHours, now) ? msg : msgBefore12Hours,
    isChosen: isAutoCheckInChosen(addons, addonsFlow),
    isClosed: !isCardOpen(addons, addonsFlow, 'autoCheckIn', now) || isSeatSettled(addons, addonsFlow),
  };
}
