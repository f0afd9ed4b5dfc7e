import { Navigate } from 'react-router';
import { lazyScreen } from '#/components/lazyScreen';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { lacksTravellers } from './model/rules/bookingStage';
import { useCurrentBooking } from './useCurrentBooking';

const AddOns = lazyScreen(() => import('#/features/Addons'));

function Step() {
  const booking = useCurrentBooking();
  return lacksTravellers(booking) ? <Navigate to="/booking" replace /> : <AddOns flow={flowOfBookingSteps(booking)} />;
}

/** The add-ons as one of the booking's steps: after the travellers. */
export const BookingAddons = Object.assign(Step, { preload: AddOns.preload });
