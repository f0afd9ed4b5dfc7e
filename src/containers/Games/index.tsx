import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function Games() {
  return <UnbuiltPage name="Games" />;
}
