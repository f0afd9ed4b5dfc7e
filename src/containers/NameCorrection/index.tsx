import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function NameCorrection() {
  return <UnbuiltPage name="Name Correction" />;
}
