import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { CountryChoice } from '#/shared/CountryChoice';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { FareBreakUpFooter } from '#/shared/PriceFooter';
import { useInsuranceOfChange } from '#/shared/PriceFooter/useInsuranceOfChange';
import type { CountryInfo } from '#/types/country';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { TRAVELLERS_PAGE, trackTravellersPage, usePageLoadEvent } from '../analytics';
import { setPlatinumCitizen, updateContactDetails, updatePassengerContactDetailsLocally } from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { inCountry } from '../model/rules/mobile';
import { selectConversionToINR, selectIsSeniorNoteShown, selectLoading } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { BookingTnCs } from './BookingTnCs';
import { ContactSection } from './ContactSection';
import { GstSection } from './GstSection';
import { TravellerSection } from './TravellerSection';
import { useScrolling } from './useScrolling';

function PriceFooter() {
  const dispatch = useDispatch();
  const currentBooking = useCurrentBooking();
  const flow = flowOfBookingSteps(currentBooking);
  return (
    <FareBreakUpFooter
      currentBooking={currentBooking}
      choices={useInsuranceOfChange(currentBooking, flow)}
      flow={flow}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      currencyConversionDataToINR={useSelector(selectConversionToINR)}
      actionText="Continue"
      actionSubText="Next:"
      openFareBreakUp={() => trackTravellersPage('Fare_Breakup_Details')}
      navigateTo={() => dispatch(updateContactDetails())}
    />
  );
}

/** The contact and the travellers of the booking. */
export default function PassengerInfo() {
  usePageLoadEvent(TRAVELLERS_PAGE);
  const dispatch = useDispatch();
  const { mobile } = useSelector(selectContactForm);
  const isBusy = useLasting(useSelector(selectLoading).saveContactDetails);
  const chooseCountry = (countryDetails: CountryInfo) =>
    dispatch(updatePassengerContactDetailsLocally({ mobile: inCountry(mobile, countryDetails) }));
  const { content, followGstForm, showGstForm } = useScrolling();

  return (
    <CountryChoice current={mobile.countryDetails} onChoose={chooseCountry}>
      <Page title={bookingPageTexts.headerTitle.booking} style={styles.page}>
        <PageContent
          ref={content}
          onSubmit={() => dispatch(updateContactDetails())}
          onContentSizeChange={followGstForm}
          contentContainerStyle={styles.sections}
        >
          <ContactSection />
          <TravellerSection />
          <GstSection onToggle={showGstForm} />
        </PageContent>
        <PriceFooter />
        <BookingTnCs
          visible={useSelector(selectIsSeniorNoteShown)}
          onContinue={() => dispatch(updateContactDetails(true))}
          onClose={() => dispatch(setPlatinumCitizen(false))}
        />
        <Loader visible={isBusy} title={bookingPageTexts.passengerInfoScreen.loadingTitle} />
      </Page>
    </CountryChoice>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  sections: { gap: 8, paddingBottom: 24 },
});
