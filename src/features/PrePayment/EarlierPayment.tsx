import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
import { Page } from '#/shared/Page';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { prepaymentActions } from './model/actions';
import { prePaymentTexts } from './model/texts';
import type { EarlierPayment as Props } from './model/types';

const goHome = () => navigation.replace('/');

/** What became of a payment, where there is nothing to pay now. */
export function EarlierPayment({ notice, trip, canTryAgain, isUnpaid }: Props) {
  const dispatch = useDispatch();
  const load = () => dispatch(prepaymentActions());
  if (isUnpaid) {
    return (
      <BookingNotice title={prePaymentTexts.headerTitle.prepayment} text={notice} goBack={navigation.goBack}>
        <CButton actionText="Load Again" onPress={load} />
      </BookingNotice>
    );
  }
  return (
    <Page title={prePaymentTexts.headerTitle.prepayment} goBack={goHome}>
      <PageContent>
        <Section title="Your payment">
          <Text role="alert">{notice}</Text>
          <View style={styles.buttons}>
            {trip && (
              <CButton
                actionText="Open Booking"
                onPress={() => navigation.backTo(`/trips/details?${bookingPageQuery(trip)}`)}
              />
            )}
            {canTryAgain && <CButton actionText="Try Again" onPress={load} />}
            <CButton buttonType="outline" actionText="Go to Home" onPress={goHome} />
          </View>
        </Section>
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12, marginTop: 24 } });
