import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { selectPrePayment } from '../model/selectors';

/** For whoever comes back from a payment that failed. */
export function FailureNotice() {
  const { paymentErrorMessage, retryPayment } = useSelector(selectPrePayment);
  if (paymentErrorMessage === null || retryPayment) return null;
  return (
    <Section title="Payment Failure">
      <Text role="alert">{paymentErrorMessage}</Text>
    </Section>
  );
}
