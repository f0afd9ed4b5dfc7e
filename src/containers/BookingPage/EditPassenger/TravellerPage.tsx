/*
 * Edits the title and name of one traveller and sends them to the store when they pass validation.
 * What is shown combines the saved name with the entries made here, so nothing outside changes
 * before saving. The button's label depends on whether another traveller is still without details,
 * while the loader follows the update's loading flag.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { CButton } from '#/components/CButton';
import { KeyboardViewHandler } from '#/components/KeyboardViewHandler';
import { PageContent } from '#/components/PageContent';
import type { Passenger } from '#/types/booking';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { validations } from '#/utils/validations';
import { updatePassengerDetails } from '../model/actions';
import { getNextUnfilledPassengerKey, getPassengerTypeTitle } from '../model/rules/travellers';
import { makeSelectLoading } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import type { TravellerForm } from '../model/types';
import { NameFields } from '../NameFields';
import { Section } from '../Section';
import { TitleChoice, titleChoices } from '../TitleChoice';
import { useCurrentBooking } from '../useCurrentBooking';

/**
 * Made once for the module, so every render uses the same selector.
 */
const selectLoading = makeSelectLoading();

export function TravellerPage({ passenger }: { passenger: Passenger }) {
  const dispatch = useDispatch();
  const { passengerKey, name } = passenger;
  const { passengers } = useCurrentBooking();
  const isBusy = useLasting(useSelector(selectLoading).updatePassengerDetails);
  // Holds only the fields touched on this mount. Showing a different traveller needs a fresh
  // mount, or these entries would cover that traveller's name.
  const [entries, setEntries] = useState<Partial<TravellerForm>>({});
  const [messages, setMessages] = useState({});
  // Later spreads win: defaults, then the saved name, then the entries. With a saved title of MS
  // and a newly typed first name, the form shows MS, the typed first name and the saved last name.
  // A traveller without a name starts with MR and blanks.
  const form: TravellerForm = { title: 'MR', first: '', last: '', ...name, ...entries };
  const enter = (entry: Partial<TravellerForm>) => setEntries({ ...entries, ...entry });

  const save = () => {
    const { title, first, last } = stringFormatting.trimSpacesInObject(form);
    // The check sees trimmed names, so spaces alone count as blank. The form itself keeps the text
    // as typed.
    const found = validations.validateNameObjectHWFS({ title, first, last });
    // Set before the early return, so that a successful attempt also clears the messages of the
    // one before.
    setMessages(found);
    if (Object.keys(found).length > 0) return;
    const { camelize } = stringFormatting;
    // Only the names are recased, after the check; the title goes out as chosen.
    const passengerInfo = { title, first: camelize(first), last: camelize(last) };
    dispatch(updatePassengerDetails({ passengerKey, passengerInfo }));
  };

  return (
    <Page title={bookingPageTexts.headerTitle.editTraveller} style={styles.page}>
      <KeyboardViewHandler>
        <PageContent contentContainerStyle={styles.form}>
          <Section title={getPassengerTypeTitle(passengers, passengerKey) ?? ''}>
            <TitleChoice titles={titleChoices} chosen={form.title} choose={(title) => enter({ title })} />
            <NameFields names={form} messages={messages} enter={enter} testID="traveller" />
          </Section>
          <CButton
            actionText={getNextUnfilledPassengerKey(passengers, passengerKey) ? 'Save and Add Next Traveller' : 'Done'}
            onPress={save}
            testID="traveller-save"
            customStyles={styles.save}
          />
        </PageContent>
      </KeyboardViewHandler>
      <Loader visible={isBusy} title={bookingPageTexts.editPassenger.loadingTitle} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  form: { gap: 8, paddingBottom: 24 },
  save: { margin: baseStyleGuide.defaultPadding },
});
