import { lazyScreen } from '#/components/lazyScreen';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { useCurrentBooking } from './useCurrentBooking';

const AddOns = lazyScreen(() => import('#/containers/Addons'));

/** The add-ons as one of the booking's steps. */
export const BookingAddons = () => <AddOns flow={flowOfBookingSteps(useCurrentBooking())} />;
