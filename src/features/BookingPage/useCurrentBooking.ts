import { useSelector } from 'react-redux';
import { selectCurrentBooking } from './model/selectors';

export function useCurrentBooking() {
  const booking = useSelector(selectCurrentBooking);
  if (!booking.journeys) throw new Error('The pages of a booking show once it is there.');
  return booking;
}
