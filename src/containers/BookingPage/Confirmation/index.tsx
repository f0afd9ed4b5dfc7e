import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function Confirmation() {
  return <UnbuiltPage name="Confirmation" />;
}
