import { AUTO_CHECKIN_SSR_KEY } from '#/utils/booking/ssrCodes';
import { addSSRForMultiplePax, deleteSSRForMultiplePax, toggleAutoCheckInOption } from './actions';
import type { AddonsFlow, LoadedAddons } from './types';

/**
 * Lets the airline choose the seats of all who check in, or no longer. Without an offer nothing changes: who then has no
 * seat is asked for one.
 */
export const switchAutoCheckIn = (addons: LoadedAddons, { checkinJourneys }: AddonsFlow, isOn: boolean) =>
  checkinJourneys.flatMap(({ journeyKey, segments: [first] }) => {
    const ssrDetails = addons.availableSSRs.autoCheckIn?.[journeyKey]?.ssrs[0];
    const isSelected = addons.isAutoCheckInOptionSelected[journeyKey] ?? false;
    if (!first || !ssrDetails || isSelected === isOn) return [];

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
