import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function Trips() {
  return <UnbuiltPage name="My trips" />;
}
