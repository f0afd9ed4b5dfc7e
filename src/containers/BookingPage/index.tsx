import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function BookingPage() {
  return <UnbuiltPage name="Booking" />;
}
