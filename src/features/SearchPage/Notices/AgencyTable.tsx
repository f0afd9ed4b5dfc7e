/*
 * Draws a table of travel agencies turned on its side: each agency is a column and each row shows
 * one of its details. AgencyTable gives Row a label and a function that picks the detail, and Row
 * calls that function once per agency. The columns line up because every row goes through the same
 * list in the same order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * A further entry adds a column to every row. The name is also the React key, so no two may be
 * alike.
 */
const agencies = [
  {
    name: 'Northway Travel Desk',
    bookingLink: settings.northwayBookingUrl,
    email: settings.northwayEmail,
    contactNumber: settings.northwayPhone,
  },
  {
    name: 'Bluepeak Travels',
    bookingLink: settings.bluepeakBookingUrl,
    email: settings.bluepeakEmail,
    contactNumber: settings.bluepeakPhone,
  },
];

type Agency = (typeof agencies)[number];

function Row({ label, show }: { label: string; show: (agency: Agency) => ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={[styles.cell, styles.label]}>{label}</Text>
      {agencies.map((agency) => (
        <Text key={agency.name} style={[styles.cell, styles.agency]}>
          {show(agency)}
        </Text>
      ))}
    </View>
  );
}

/**
 * The heading row is an ordinary Row that shows the names. The booking address serves as both the
 * target and the text of its link.
 */
export const AgencyTable = () => (
  <View style={styles.table}>
    <Row label="Agencies" show={({ name }) => name} />
    <Row
      label="Booking Link"
      show={({ bookingLink }) => (
        <LinkText external to={bookingLink} style={styles.link}>
          {bookingLink}
        </LinkText>
      )}
    />
    <Row label="Email ID for booking" show={({ email }) => email} />
    <Row label="Contact Number (KSA)" show={({ contactNumber }) => contactNumber} />
  </View>
);

const line = baseStyleGuide.altoApproxColor;

/**
 * The table draws the top and left lines and the cells their right and bottom ones, so no line is
 * doubled. With a basis of 0 the widths follow the growth factors 1, 1.4 and 1.4, whatever the
 * text: roughly 26% for the label and 37% for each agency.
 */
const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: line },
  row: { flexDirection: 'row' },
  cell: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    minWidth: 0,
    padding: 6,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: line,
    fontSize: baseStyleGuide.extraSmallFontSize,
  },
  label: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  agency: { flexGrow: 1.4 },
  link: { color: baseStyleGuide.primaryColor },
});
