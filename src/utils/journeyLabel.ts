import { tabStorage } from '#/platform/deviceStorage';

const KEY = 'flow';

/** What the traveller is doing, as later pages read it. */
type JourneyLabel = 'Booking Flow' | 'MMB - Booking Flow' | 'MMB - SSR Flow' | 'WebCheckIn Flow';

/** Never fails: without the device's storage the pages go by what they show. */
export const journeyLabel = {
  load: () => tabStorage.getItem(KEY).catch(() => null),
  save: (label: JourneyLabel) => tabStorage.setItem(KEY, label).catch(() => undefined),
};
