import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { RUPEE } from '#/utils/currency';
import { selectPrePayment } from '../model/selectors';

/** What to name to the airline when a payment fails, and what a card is charged in rupees. */
export function OrderNote({ booking: { breakdown, currencyCode } }: { booking: Booking }) {
  const { orderId, currencyConversionData } = useSelector(selectPrePayment);
  const { convertedInrAmount } = currencyConversionData;
  if (orderId === null) return null;
  return (
    <Section title="Important Notification" info={`Reference Id: ${orderId}`}>
      <Text>Please contact support in case of payment failure.</Text>
      {currencyCode !== 'INR' && breakdown.balanceDue > 0 && convertedInrAmount !== undefined && (
        <Text>{`Payment will be done in the equivalent INR amount (${RUPEE} ${convertedInrAmount}).`}</Text>
      )}
    </Section>
  );
}
