import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { readBookingPageQuery } from '#/utils/bookingPageQuery';
import { isSameName, readName } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { WindowCard } from './WindowCard';

const findPassengerKey = ({ passengers }: Booking, first: string, last: string) =>
  Object.values(passengers).find(({ name }) => name && isSameName(name, { first, last }))?.passengerKey;

type Props = {
  currentBooking: Booking;
  onSubmit: (passengerKey: string) => void;
  /** Leaves the page. */
  goBack: () => void;
};

/**
 * Asks who of a group is there: its travellers don't see each other. The address already tells the last name of some.
 * A traveller who can't say leaves the page.
 */
export function SelectGroupPax({ currentBooking, onSubmit, goBack }: Props) {
  const { lastName: knownName = '' } = readBookingPageQuery(useLocation().search);
  const [firstName, setFirstName] = useState('');
  const [lastName, setLastName] = useState(knownName);
  const [complaint, setComplaint] = useState('');

  const submit = () => {
    const passengerKey = findPassengerKey(currentBooking, firstName, lastName);
    if (passengerKey) onSubmit(passengerKey);
    else setComplaint(firstName && lastName ? "Passenger's name not found." : 'Enter passenger details.');
  };

  return (
    <WindowCard title="Passenger Information" close={goBack} closesPage style={styles.box}>
      <View style={styles.form}>
        <View testID="input-container">
          <CInput
            title="First Name"
            isTextInput
            autoFocus
            content={firstName}
            read={readName}
            onInputChange={setFirstName}
            onSubmitEditing={submit}
          />
          <CInput
            title="Last Name"
            isTextInput
            editable={!knownName}
            content={lastName}
            read={readName}
            onInputChange={setLastName}
            onSubmitEditing={submit}
          />
        </View>
        {complaint !== '' && (
          <Text role="alert" style={styles.complaint}>
            {complaint}
          </Text>
        )}
        <CButton actionText="Submit" onPress={submit} />
      </View>
    </WindowCard>
  );
}

const { defaultPadding } = baseStyleGuide;

const styles = StyleSheet.create({
  box: { width: '85%', maxWidth: 500 },
  form: { gap: defaultPadding, padding: defaultPadding },
  complaint: { color: baseStyleGuide.error, fontSize: baseStyleGuide.smallFontSize },
});
