import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Page } from '#/AppComponents/Page';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { prepaymentActions } from './model/actions';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';

const goHome = () => navigation.replace('/');

/** What became of a payment whose booking can't be shown. */
export function EarlierPayment() {
  const dispatch = useDispatch();
  const { earlierPayment } = useSelector(selectPrePayment);
  if (!earlierPayment) return null;

  const { notice, trip, canTryAgain } = earlierPayment;
  return (
    <Page title={prePaymentTexts.headerTitle.prepayment} goBack={goHome}>
      <PageContent>
        <Section title="Your payment">
          <Text role="alert">{notice}</Text>
          <View style={styles.buttons}>
            {trip && (
              <CButton
                actionText="Open Booking"
                onPress={() => navigation.replace(`/trips/details?${bookingPageQuery(trip)}`)}
              />
            )}
            {canTryAgain && <CButton actionText="Try Again" onPress={() => dispatch(prepaymentActions())} />}
            <CButton buttonType="outline" actionText="Go to Home" onPress={goHome} />
          </View>
        </Section>
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12, marginTop: 24 } });
