import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function CurrencyScreen() {
  return <UnbuiltPage name="CurrencyScreen" />;
}
