import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Section } from '#/components/Section';
import type { TextInput } from '#/components/TextInput';
import type { BookingLookup } from '#/types/bookingLookup';
import { validations } from '#/utils/validations';

/** Asks for the booking to check in for. What was typed stays until it is found. */
export function CardWebCkeckin({ retrieve }: { retrieve: (lookup: BookingLookup) => void }) {
  const [pnr, setPnr] = useState('');
  const [emailOrLastName, setEmailOrLastName] = useState('');
  /** As the last press of the button found them. */
  const [complaints, setComplaints] = useState({ pnrError: '', emailOrLastNameError: '' });
  const secondField = useRef<ComponentRef<typeof TextInput>>(null);

  const search = () => {
    const holder = emailOrLastName.trim();
    const found = {
      pnrError: validations.isLocatorValid(pnr) ? '' : 'Invalid PNR or Ticket Number',
      emailOrLastNameError: holder ? '' : 'Invalid Email or Last Name',
    };
    setComplaints(found);
    if (found.pnrError || found.emailOrLastNameError) return;
    retrieve({ pnr, ...(validations.isEmailValid(holder) ? { email: holder } : { lastName: holder }) });
  };

  return (
    <Section title="Web Check-In" info="Web check-in is available for all flights departing from India">
      <CInput
        title="PNR Number / Ticket Number*"
        isTextInput
        isCode
        content={pnr}
        onInputChange={setPnr}
        onSubmitEditing={() => secondField.current?.focus()}
        errorMsg={complaints.pnrError}
        testID="web-check-in-pnr"
      />
      <CInput
        title="Email ID / Last Name*"
        isTextInput
        content={emailOrLastName}
        onInputChange={setEmailOrLastName}
        onSubmitEditing={search}
        errorMsg={complaints.emailOrLastNameError}
        forwardedRef={secondField}
        testID="web-check-in-email-or-last-name"
      />
      <View style={styles.button}>
        <CButton actionText="Search Flights" onPress={search} testID="web-check-in-search" />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 20 } });
