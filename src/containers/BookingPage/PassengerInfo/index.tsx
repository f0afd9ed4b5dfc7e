import { type RefObject, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CountryChoice } from '#/AppComponents/CountryChoice';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { FareBreakUpFooter } from '#/AppComponents/PriceFooter';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import { makeSelectCurrentUserInfo } from '#/containers/App/model/selectors';
import type { CountryInfo } from '#/types/country';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { TRAVELLERS_PAGE, trackTravellersPage, usePageLoadEvent } from '../analytics';
import { setPlatinumCitizen, updateContactDetails, updatePassengerContactDetailsLocally } from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { hasMessages } from '../model/rules/messages';
import {
  makeCurrencyConversionDataToINR,
  makeGSTDetailsError,
  makePrimaryContactError,
  makeSelectLoading,
  makeShowPlatinumCitizenPopup,
} from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { BookingTnCs } from './BookingTnCs';
import { ContactSection } from './ContactSection';
import { GstSection } from './GstSection';
import { TravellerSection } from './TravellerSection';

const selectIsNoteShown = makeShowPlatinumCitizenPopup();
const selectLoading = makeSelectLoading();
const selectContactMessages = makePrimaryContactError();
const selectGstMessages = makeGSTDetailsError();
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
      openFareBreakUp={() => trackTravellersPage('Fare_Breakup_Details')}
      navigateTo={() => dispatch(updateContactDetails())}
    />
  );
}

/** Switched on, the form for GST details shows at once; switched off, the page is back at its top. */
function useGstFormInView() {
  const content = useRef<ScrollView>(null);
  const isNew = useRef(false);
  return {
    content,
    showGstForm: (isOn: boolean) => {
      isNew.current = isOn;
      if (!isOn) content.current?.scrollTo({ y: 0 });
    },
    /** The page grows with the form, below what shows. */
    followGstForm: () => {
      if (isNew.current) content.current?.scrollToEnd();
      isNew.current = false;
    },
  };
}

/** Whoever can't go on sees what is missing, however far the page was scrolled. */
function useMessagesInView(content: RefObject<ScrollView | null>) {
  const contact = useSelector(selectContactMessages);
  const gst = useSelector(selectGstMessages);
  useEffect(() => {
    if (hasMessages(contact)) content.current?.scrollTo({ y: 0 });
    else if (hasMessages(gst)) content.current?.scrollToEnd();
  }, [contact, gst]);
}

/** The contact and the travellers of the booking. */
export default function PassengerInfo() {
  usePageLoadEvent(TRAVELLERS_PAGE);
  const dispatch = useDispatch();
  const { mobile } = useSelector(selectContactForm);
  const isBusy = useLasting(useSelector(selectLoading).saveContactDetails);
  const chooseCountry = (countryDetails: CountryInfo) =>
    dispatch(updatePassengerContactDetailsLocally({ mobile: { ...mobile, countryDetails } }));
  const { content, followGstForm, showGstForm } = useGstFormInView();
  useMessagesInView(content);

  return (
    <CountryChoice current={mobile.countryDetails} onChoose={chooseCountry}>
      <Page title={bookingPageTexts.headerTitle.booking} style={styles.page}>
        <KeyboardViewHandler>
          <PageContent ref={content} onContentSizeChange={followGstForm} contentContainerStyle={styles.sections}>
            <ContactSection />
            <TravellerSection />
            <GstSection onToggle={showGstForm} />
          </PageContent>
          <PriceFooter />
        </KeyboardViewHandler>
        <BookingTnCs
          visible={useSelector(selectIsNoteShown)}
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
