import { useLocation } from 'react-router';
import { queryParams } from '#/utils/queryParams';
import { useCurrentBooking } from '../useCurrentBooking';
import { TravellerPage } from './TravellerPage';

/** Each traveller has a form of their own: after one is saved, the next starts empty and without messages. */
export default function EditPassenger() {
  const { passengers } = useCurrentBooking();
  const { passengerKey = '' } = queryParams(useLocation().search);
  const passenger = passengers[passengerKey] ?? Object.values(passengers)[0];
  return passenger && <TravellerPage key={passenger.passengerKey} passenger={passenger} />;
}
