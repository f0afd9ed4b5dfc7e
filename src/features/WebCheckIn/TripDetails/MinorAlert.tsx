/*
 * Shows fixed advice for a child travelling alone: no web check-in, what to bring and when to
 * arrive. It takes no props and decides nothing; the journey that draws it checks the feature flag
 * and the booked service first.
 */
import { StyleSheet, View } from 'react-native';
import { LinkedText } from '#/components/LinkedText';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Kept as one string because `LinkedText` receives the whole sentence, address included. The base
 * address is read when the module is first evaluated, so a later change to `settings` would not
 * reach this text.
 */
const FORM = `• Parents/guardians are required to fill out the UNMR form, available at ${settings.staticPagesUrl}/documents/unaccompanied-minor-form.pdf and bring 4 printed copies when dropping off the minor(s) at the Velora ticketing counter at the departure city airport.`;
/**
 * Built in the same way and also given to `LinkedText`, unlike the paragraphs without an address,
 * which use plain `Text`.
 */
const MORE = `For additional details, please visit:  ${settings.staticPagesUrl}/unaccompanied-minor`;

/** Tells those who bring a child to the airport what the staff there will ask for. */
export const MinorAlert = () => (
  <View style={styles.alert}>
    <Text style={styles.heading}>Unaccompanied Minor (UNMR) bookings are not eligible for web check-in.</Text>
    <Text style={styles.text}>
      The check-in process will be completed by Velora staff at the airport after the minor(s) are dropped off.{' '}
      {'\n\nWhat you need to know:'}
    </Text>
    <LinkedText style={styles.text}>{FORM}</LinkedText>
    <Text style={styles.text}>
      • Please arrive at the airport
      <Text style={styles.bold}>
        {' '}
        at least 2 hours prior to departure for domestic flights and 3 hours prior for international flights{' '}
      </Text>
      to allow sufficient time for the check-in process.
    </Text>
    <Text style={styles.text}>
      • Valid photo identification for both the parent/guardian and the minor(s) must be presented.
    </Text>
    <LinkedText style={styles.text}>{MORE}</LinkedText>
  </View>
);

const { boldFontWeight, bridalHeathApproxColor, defaultBorderRadius, error, smallFontSize } = baseStyleGuide;

/**
 * `bold` sets nothing but the weight, since it marks a run inside a paragraph that already has the
 * `text` style.
 */
const styles = StyleSheet.create({
  alert: {
    gap: 8,
    marginBottom: 12,
    padding: 12,
    borderRadius: defaultBorderRadius,
    backgroundColor: bridalHeathApproxColor,
  },
  heading: { color: error, fontWeight: boldFontWeight },
  text: { fontSize: smallFontSize, lineHeight: 18 },
  bold: { fontWeight: boldFontWeight },
});
