/*
 * Edits the contact's e-mail and mobile number in two steps on one page. `ContactFields` checks
 * the entries and hands over to `submit`, which asks for a one-time code; once `code.isSent` is
 * true, `CodeEntry` takes the place of the fields. Only after `verify` has had the code accepted
 * is the new contact dispatched, and the page then goes back to the trip. The typed values belong
 * to the parent, while the state of the code lives in `useOneTimeCode`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { addError } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { CountryChoice } from '#/shared/CountryChoice';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { MobileNumber } from '#/shared/MobileNumber';
import { Page } from '#/shared/Page';
import type { PrimaryContact } from '#/types/booking';
import { notice } from '#/utils/errorItem';
import { readNumber } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isMobileNumberOf, validations } from '#/utils/validations';
import { updatePrimaryContact } from '../model/actions';
import { CodeEntry } from '../oneTimeCode/CodeEntry';
import { useOneTimeCode } from '../oneTimeCode/useOneTimeCode';
import { useOpenBooking } from '../useOpenBooking';
import { type ContactEntries, entriesOf, getContactNewObj } from './contactEntries';

const unchanged = notice('Alert', 'As there is no change in Email or Mobile, Update is not allowed.', {
  title: 'Alert',
  duration: 6000,
});

type FieldsProps = {
  entries: ContactEntries;
  enter: (changes: Partial<ContactEntries>) => void;
  onSubmit: () => void;
};

/** They are complained about once they are to be sent. */
function ContactFields({ entries, enter, onSubmit }: FieldsProps) {
  // Turns true at the first attempt to send and stays so while the fields are mounted. From then
  // on the messages follow each keystroke, as validity is worked out anew on every render.
  const [isChecked, setIsChecked] = useState(false);
  const { email, mobile, country } = entries;
  const isEmailRight = validations.isEmailValid(email);
  const isMobileRight = isMobileNumberOf(country, mobile);
  const submit = () => {
    // Set before the test, so that a refused attempt makes the messages appear.
    setIsChecked(true);
    if (isEmailRight && isMobileRight) onSubmit();
  };
  return (
    <>
      <MobileNumber
        title="Mobile Number*"
        country={country}
        number={mobile}
        onNumberChange={(typed) => enter({ mobile: typed })}
        onSubmitEditing={submit}
        errorMsg={isChecked && !isMobileRight ? 'Mobile is not valid' : undefined}
        testID="contact-mobile"
      />
      <CInput
        isTextInput
        title="Email*"
        content={email}
        onInputChange={(typed) => enter({ email: typed })}
        keyboardType="email-address"
        onSubmitEditing={submit}
        errorMsg={isChecked && !isEmailRight ? 'Email is not valid' : undefined}
        testID="contact-email"
      />
      <CButton actionText="Update Changes" onPress={submit} />
    </>
  );
}

type Props = {
  contact: PrimaryContact;
  /** What was typed. The trip's page keeps it, so that it is there again when the form is. */
  typed: Partial<ContactEntries>;
  /**
   * Receives everything typed so far, not just the latest change, so the parent can replace what
   * it holds.
   */
  onType: (typed: Partial<ContactEntries>) => void;
};

/** Lets the traveller change whom the airline writes to. A code proves that the new number is theirs. */
export default function ContactDetails({ contact, typed, onType }: Props) {
  const dispatch = useDispatch();
  const { addressOf } = useOpenBooking();
  const code = useOneTimeCode('UPDATECONTACTS');
  // Typed values win over the contact's own. With `typed` as { mobile: '98' } the e-mail still
  // comes from the contact, while a field that was emptied stays empty, because its key is
  // present.
  const entries = { ...entriesOf(contact), ...typed };
  // Builds on `typed` rather than on `entries`, so untouched fields are not recorded as typed.
  // Fields that change together must go in one call, as country and mobile do below: two calls in
  // the same render would both start from the same `typed`, and the second would lose the first.
  const enter = (changes: Partial<ContactEntries>) => onType({ ...typed, ...changes });
  const { email, mobile, country } = entries;
  // The dial code brings its own plus sign: '+91' and '9812345678' give '+919812345678'.
  // `getContactNewObj` builds `number` in the same way, so the number that gets the code is the
  // one that is saved.
  const userId = country.dial_code + mobile;
  const goBack = () => navigation.backTo(addressOf());

  const submit = () => {
    const old = entriesOf(contact);
    // With both values as they were, no code is asked for and the traveller sees a notice instead.
    if (email === old.email && mobile === old.mobile) dispatch(addError(unchanged));
    else void code.send({ userId, email });
  };
  const verify = async (otp: string) => {
    const contactObj = getContactNewObj(contact, entries);
    const request = { userId, otp, email: contact.emailAddress, contactObj };
    // A code that is not accepted ends here: nothing is dispatched and the page stays open.
    if (!(await code.verify(request))) return;
    // The saga makes the change after this dispatch. The page leaves without waiting for it, and
    // the outcome is told by a notice.
    dispatch(updatePrimaryContact(contactObj));
    goBack();
  };

  return (
    <CountryChoice
      current={country}
      onChoose={(chosen) => enter({ country: chosen, mobile: readNumber(mobile, chosen) })}
    >
      <Page title={code.isSent ? 'OTP' : 'Modify Contact Details'} goBack={goBack} style={styles.page}>
        <PageContent>
          <View style={styles.card}>
            {code.message !== '' && (
              <Text role="alert" style={styles.failure}>
                {code.message}
              </Text>
            )}
            {code.isSent ? (
              <CodeEntry
                code={code}
                sentTo={mobile}
                onResend={() => code.send({ userId, email: contact.emailAddress })}
                onVerify={verify}
              />
            ) : (
              <ContactFields entries={entries} enter={enter} onSubmit={submit} />
            )}
          </View>
        </PageContent>
        <BusyCover isBusy={code.isBusy} />
      </Page>
    </CountryChoice>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  card: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  failure: { color: baseStyleGuide.error },
});
