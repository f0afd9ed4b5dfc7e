import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function ProfileWebview() {
  return <UnbuiltPage name="ProfileWebview" />;
}
