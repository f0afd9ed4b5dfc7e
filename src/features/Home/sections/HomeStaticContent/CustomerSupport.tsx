/*
 * Lists the reservation numbers as plain text above a mail link. SupportLines holds just these two
 * lines, and CustomerSupport adds the section and its title.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { NewCallIcon } from '#/icons';
import { contactUs } from '#/utils/contactUs';
import { PlainTitle, Section } from '../Section';
import { MailLink } from './contactLinks';

const { reservationNumbers, emailId } = contactUs;

/** A number stays in one line. */
const numbers = reservationNumbers.map(({ label }) => label.replaceAll(' ', '\u00a0')).join(' / ');

/**
 * Only the spaces within a number are unbreakable, so a long list can still wrap around the
 * slashes; flexShrink lets the text narrow to the room beside the icon.
 */
export const SupportLines = () => (
  <View>
    <View style={styles.line}>
      <NewCallIcon width={12} height={14} viewBox="0 0 9 10" />
      <Text style={styles.text}>{numbers}</Text>
    </View>
    <MailLink address={emailId} />
  </View>
);

export const CustomerSupport = () => (
  <Section>
    <PlainTitle title="For Reservations or Customer Support:" />
    <SupportLines />
  </Section>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  text: { flexShrink: 1, fontSize: 14 },
});
