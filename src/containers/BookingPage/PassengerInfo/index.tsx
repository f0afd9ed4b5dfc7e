import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { makeSelectCurrentUserInfo } from '#/containers/App/model/selectors';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { CountryLists } from '../CountryLists';
import { updateContactDetails, updatePassengerContactDetailsLocally } from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { makeCurrencyConversionDataToINR, makeSelectLoading } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { ContactSection } from './ContactSection';
import { TravellerSection } from './TravellerSection';

const selectLoading = makeSelectLoading();
const selectCurrentUserInfo = makeSelectCurrentUserInfo();
const selectConversionToINR = makeCurrencyConversionDataToINR();

function PriceFooter() {
  const dispatch = useDispatch();
  const currentBooking = useCurrentBooking();
  return (
    <FareBreakUpFooter
      currentBooking={currentBooking}
      modificationFlow={flowOfBookingSteps(currentBooking) === 'modificationFlow'}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      currencyConversionDataToINR={useSelector(selectConversionToINR)}
      actionText="Continue"
      actionSubText="Next:"
      navigateTo={() => dispatch(updateContactDetails())}
    />
  );
}

/** The contact and the travellers of the booking. */
export default function PassengerInfo() {
  const dispatch = useDispatch();
  const { mobile } = useSelector(selectContactForm);
  const isBusy = useLasting(useSelector(selectLoading).saveContactDetails);
  const countrySelection = {
    current: mobile.countryDetails,
    choose: (countryDetails: typeof mobile.countryDetails) =>
      dispatch(updatePassengerContactDetailsLocally({ mobile: { ...mobile, countryDetails } })),
  };
  return (
    <CountryLists lists={{ countrySelection }}>
      <Page title={bookingPageTexts.headerTitle.booking} style={styles.page}>
        <KeyboardViewHandler>
          <PageContent contentContainerStyle={styles.sections}>
            <ContactSection />
            <TravellerSection />
          </PageContent>
          <PriceFooter />
        </KeyboardViewHandler>
        <Loader visible={isBusy} title={bookingPageTexts.passengerInfoScreen.loadingTitle} />
      </Page>
    </CountryLists>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  sections: { gap: 8, paddingBottom: 24 },
});
