/*
 * Holds the form of one traveller and shares it with its sections through the context. What is
 * typed goes to the store as entries under the passenger key, is laid over the saved details at
 * the next render, and comes back to the sections as the form. Saving trims and checks that form,
 * then either dispatches the update or shows what was found. The messages live in the page itself,
 * so they go when it unmounts, while the entries are kept in the store.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { CountryChoices } from '#/shared/CountryChoice';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { Passenger } from '#/types/booking';
import type { CountryInfo } from '#/types/country';
import { countryOf } from '#/utils/countryOf';
import { hasMessages } from '#/utils/formMessages';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { usePageLoadEvent } from '../analytics';
import { enterTraveller, updatePassengerDetails } from '../model/actions';
import { areNamesFinal } from '../model/rules/bookingStage';
import { checkTraveller } from '../model/rules/checkTraveller';
import { inCountry } from '../model/rules/mobile';
import { hasUnsavedEntries, travellerForm } from '../model/rules/travellerForm';
import { getNextUnfilledPassengerKey } from '../model/rules/travellers';
import { selectBooking, selectLoading } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import type { TravellerForm, TravellerMessages } from '../model/types';
import { UnsavedBanner } from '../UnsavedNote';
import { useCurrentBooking } from '../useCurrentBooking';
import { AssistanceSection } from './AssistanceSection';
import { DocumentSection } from './DocumentSection';
import { IdentitySection } from './IdentitySection';
import { MemberSection } from './MemberSection';
import { TravellerContext } from './TravellerContext';

const texts = bookingPageTexts.editPassenger;

/**
 * Builds what the country lists need: the country chosen now and what to do with a new choice.
 * Nationality is entered as its code alone, whereas the mobile's country is kept whole inside the
 * frequent flyer entry.
 */
function countryLists({ nationality, frequentFlyer }: TravellerForm, enter: (entry: Partial<TravellerForm>) => void) {
  const nationalitySelection = {
    current: countryOf(nationality),
    onChoose: ({ code }: CountryInfo) => enter({ nationality: code }),
  };
  // With an email entry there is no dialling country to choose, so only the nationality list is
  // offered. The check also narrows the type for the lines below.
  if (typeof frequentFlyer === 'string') return { nationalitySelection };
  const countrySelection = {
    current: frequentFlyer.countryDetails,
    onChoose: (countryDetails: CountryInfo) => enter({ frequentFlyer: inCountry(frequentFlyer, countryDetails) }),
  };
  return { nationalitySelection, countrySelection };
}

/** What is entered of one traveller, until it is saved. */
export function TravellerPage({ passenger }: { passenger: Passenger }) {
  usePageLoadEvent('Traveller Information Page');
  const dispatch = useDispatch();
  const booking = useCurrentBooking();
  const isBusy = useLasting(useSelector(selectLoading).updatePassengerDetails);
  const entries = useSelector(selectBooking).travellerEntries[passenger.passengerKey];
  const [messages, setMessages] = useState<TravellerMessages>({});
  // Looked at once, when the page mounts. Computed at each render, the banner would turn up as
  // soon as the traveller's first entry was typed.
  const [wasUnsaved] = useState(() => hasUnsavedEntries(passenger, entries));
  const content = useRef<ScrollView>(null);

  // Entries come last so that they win over the saved details: a saved first name "Ann" with an
  // entry "Anna" gives "Anna". Without any entries the spread adds nothing.
  const form = { ...travellerForm(passenger), ...entries };
  const enter = (entry: Partial<TravellerForm>) =>
    dispatch(enterTraveller({ passengerKey: passenger.passengerKey, entries: entry }));
  // Locks the name fields through the context, and also takes away the keyboard submit and the
  // save button at the bottom.
  const isLocked = areNamesFinal(booking);
  // Only picks the button's text; saving does the same thing either way.
  const hasNext = getNextUnfilledPassengerKey(booking.passengers, passenger.passengerKey) !== undefined;

  const save = () => {
    // The trimmed copy is both checked and sent, so what was checked is what gets saved. The form
    // on screen keeps its spaces.
    const passengerInfo = stringFormatting.trimSpacesInObject(form);
    const found = checkTraveller(booking, passenger, passengerInfo);
    // Set even when nothing was found, which clears the messages of an earlier attempt.
    setMessages(found);
    if (!hasMessages(found)) {
      dispatch(updatePassengerDetails({ passengerKey: passenger.passengerKey, passengerInfo }));
    } else if (!found.frequentFlyerNo) content.current?.scrollTo({ y: 0 });
  };

  return (
    <TravellerContext value={{ passenger, form, enter, messages, isLocked }}>
      <CountryChoices lists={countryLists(form, enter)}>
        <Page title={bookingPageTexts.headerTitle.editTraveller} style={styles.page}>
          <PageContent ref={content} onSubmit={isLocked ? undefined : save} contentContainerStyle={styles.form}>
            {wasUnsaved && <UnsavedBanner />}
            <IdentitySection />
            <DocumentSection />
            <AssistanceSection />
            <MemberSection />
            <CButton
              actionText={hasNext ? texts.saveAndAddNext : texts.done}
              onPress={save}
              buttonType={isLocked ? 'disabled' : 'default'}
              testID="traveller-save"
              customStyles={styles.save}
            />
          </PageContent>
          <Loader visible={isBusy} title={texts.loadingTitle} />
        </Page>
      </CountryChoices>
    </TravellerContext>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  form: { gap: 8, paddingBottom: 24 },
  save: { margin: baseStyleGuide.defaultPadding },
});
