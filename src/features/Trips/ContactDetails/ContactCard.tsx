/*
 * Shows the primary contact of the open booking as labelled values, with an Edit button while
 * `isContactEditable` allows it. Values are put together from the booking on each render, and
 * nothing is changed here: Edit only pushes the address of the contact form. Without a primary
 * contact the whole section is left out.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { getPassengerTitle } from '#/utils/booking/passengers';
import { getCountryNameByCode } from '#/utils/countries';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isContactEditable } from '../model/rules/tripState';
import { useOpenBooking } from '../useOpenBooking';

const { camelize } = stringFormatting;

type DetailProps = { label: string; value: string; isLong?: boolean };

/**
 * Short values take half the width, so two stand side by side; a long one takes a full row and is
 * cut off after three lines.
 */
const Detail = ({ label, value, isLong = false }: DetailProps) => (
  <View style={[styles.detail, isLong && styles.long]}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={isLong ? 3 : undefined}>{value}</Text>
  </View>
);

/** Whom the airline writes to about the trip, and the way to change that. */
export function ContactCard() {
  const { booking, addressOf } = useOpenBooking();
  const contact = booking.contacts.P;
  // Has to come before the destructuring below, which would throw on a missing contact.
  if (!contact) return null;

  const { name, address, emailAddress, phoneNumbers } = contact;
  // Only the first number is shown. With an empty list `phone` is undefined and a dash is drawn;
  // country code 91 and number 9812345678 give "+91-9812345678".
  const [phone] = phoneNumbers;

  // Name and address drop their empty parts before joining, so that no stray space or comma is
  // left. The name is joined by non-breaking spaces, which keep title, first and last name
  // together on a line.
  return (
    <Section title="Contact Details">
      <View style={styles.intro}>
        <Text style={styles.note}>
          All flight related updates including the disruption messages, if any, will be sent to the e-mail address(es)
          and mobile number(s) shared below.
        </Text>
        {isContactEditable(booking) && (
          <CButton
            buttonType="outline"
            actionText="Edit"
            onPress={() => navigation.push(addressOf('contactFormModal'))}
            testID="edit-contact"
          />
        )}
      </View>
      <View style={styles.details}>
        <Detail
          label="Name"
          value={[getPassengerTitle({ name }), camelize(name.first), camelize(name.last)]
            .filter(Boolean)
            .join('\u00A0')}
        />
        <Detail label="Mobile Number" value={phone ? `+${phone.countryCode}-${phone.mobileNumberWithoutCC}` : '-'} />
        <Detail
          label="Home Address"
          value={[address.city, getCountryNameByCode(address.countryCode)].filter(Boolean).join(', ')}
        />
        <Detail label="Email Id" value={emailAddress} isLong />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  intro: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  note: {
    flex: 1,
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
  },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 16 },
  detail: { width: '50%', paddingRight: 12, gap: 4 },
  long: { width: '100%' },
  label: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
