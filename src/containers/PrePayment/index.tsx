import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';

export default function PrePayment() {
  return <UnbuiltPage name="Payment" />;
}
