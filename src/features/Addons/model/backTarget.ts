import { checkinDetailsOf } from '#/utils/booking/checkinHandover';
import { getSpecailAssistSSRKeys } from '#/utils/booking/specialAssistance';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { isAfterSale } from './rules/flow';
import { withoutAssistedSeat } from './rules/specialAssistance';
import type { AddonsFlow, LoadedAddons } from './types';

interface Page {
  readonly listPath: string;
  /** Below the list; empty on the list itself. */
  readonly path: string;
  /** The page that led to the add-ons. */
  readonly redirectTo?: string;
}

/** Where the arrow leads. The list would lead whoever needs help on board to the seat map again. */
export function backTarget(addons: LoadedAddons, addonsFlow: AddonsFlow, { listPath, path, redirectTo }: Page) {
  const { currentBooking: booking } = addons;
  const isLedBack =
    withoutAssistedSeat(addons, addonsFlow).length > 0 ||
    (!isAfterSale(addonsFlow) && getSpecailAssistSSRKeys(booking));
  if (path && !(path === 'seatmap' && isLedBack)) return listPath;
  if (addonsFlow.flow === 'webCheckInFlow') return checkinDetailsOf(booking, addonsFlow.checkinJourneys);
  return redirectTo ?? (listPath.startsWith('/trips') ? tripDetailsOf(booking) : '/booking');
}
