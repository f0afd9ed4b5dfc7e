import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { findUnfinishedPayment, memberIn } from '#/features/PrePayment/model/findUnfinishedPayment';
import { navigation } from '#/platform/navigation';
import { PlainTitle, Section } from './Section';

type Payment = Awaited<ReturnType<typeof findUnfinishedPayment>>;

function LastPayment({ member }: { member?: string }) {
  const [payment, setPayment] = useState<Payment>();
  useEffect(() => void findUnfinishedPayment(member).then(setPayment), [member]);
  if (!payment) return null;

  const { orderId, recordLocator, hasArrived } = payment;
  return (
    <Section>
      <PlainTitle title="Your last payment" />
      <Text role="status" style={styles.text}>
        {hasArrived
          ? `Your payment${recordLocator ? ` for your booking ${recordLocator}` : ''} has arrived, but the booking is not complete yet.`
          : 'We could not find out yet whether your last payment has arrived. You will not be charged twice.'}
      </Text>
      <CButton
        actionText={hasArrived ? 'Complete Booking' : 'Check Payment'}
        customStyles={styles.button}
        onPress={() => navigation.push(`/booking/prepayment?orderId=${orderId}`)}
      />
    </Section>
  );
}

/** For whoever has paid and left before the booking came. The next person at this device reads nothing of it. */
export function UnfinishedPayment() {
  const member = memberIn(useSelector(selectCurrentUserInfo));
  return <LastPayment key={member} member={member} />;
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  button: { width: '100%', maxWidth: 360 },
});
