import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { RUPEE } from '#/utils/currency';
import { selectPrePayment } from '../model/selectors';

/** What to name to the airline when a payment fails, and what a card is charged in rupees. */
export function OrderNote({ rupees }: { rupees?: number }) {
  const { orderId } = useSelector(selectPrePayment);
  if (orderId === null) return null;
  return (
    <Section title="Important Notification" info={`Reference Id: ${orderId}`}>
      <Text>Please contact support in case of payment failure.</Text>
      {rupees !== undefined && <Text>{`Payment will be done in the equivalent INR amount (${RUPEE} ${rupees}).`}</Text>}
    </Section>
  );
}
