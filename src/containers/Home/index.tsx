import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function Home() {
  return <UnbuiltPage name="Home" />;
}
