import { Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { BookingDetailsIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { updateCurrentBooking } from './model/actions';
import { isPaidWithBenefits } from './model/benefits/rules/benefits';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';

const texts = prePaymentTexts.prePayment.bookingDetailsModal;

/** The money has arrived, or nothing was due, but the booking is not confirmed yet: asks for it again. */
export function RetryModal({ booking }: { booking: Booking }) {
  const dispatch = useDispatch();
  const { orderId, retryPayment, paymentErrorMessage } = useSelector(selectPrePayment);
  const [journey] = booking.journeys;
  const route = journey && marketOf(journey, ' - ');
  const payment = orderId || isPaidWithBenefits(booking) ? `${texts.description1}\n` : '';
  const goHome = () => navigation.replace('/');
  return (
    <CustomModal visible={retryPayment} title={texts.heading} onClose={goHome} closesPage>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.card}>
          <BookingDetailsIcon width={47} height={55} fill={baseStyleGuide.baseDarkTextColorWithOpacity(0.25)} />
          <Text role="heading" aria-level={2} style={styles.heading}>
            {texts.heading}
          </Text>
          <Text style={styles.text}>
            {paymentErrorMessage ?? `${payment}${texts.description2} ${route} ${texts.description3}`}
          </Text>
          <CButton actionText={texts.actionBtn} onPress={() => dispatch(updateCurrentBooking())} />
          {/* An iPhone has no other way back. */}
          {(paymentErrorMessage || Platform.OS === 'ios') && (
            <CButton buttonType="outline" actionText={texts.homeBtn} onPress={goHome} />
          )}
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 320,
    maxWidth: '92%',
    padding: 24,
    gap: 16,
    alignItems: 'center',
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  heading: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { textAlign: 'center', lineHeight: 20 },
});
