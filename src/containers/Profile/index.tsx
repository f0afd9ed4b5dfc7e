import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function Profile() {
  return <UnbuiltPage name="Profile" />;
}
