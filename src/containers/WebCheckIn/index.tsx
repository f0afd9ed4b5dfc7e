import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function WebCheckIn() {
  return <UnbuiltPage name="Web check-in" />;
}
