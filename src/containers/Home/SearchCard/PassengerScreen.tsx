import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function PassengerScreen() {
  return <UnbuiltPage name="PassengerScreen" />;
}
