/*
 * Draws the notes with an alert icon at the top of the trip page. `notesFor` turns the booking and
 * the configured meta info into a list of headings and texts, and the component maps that list to
 * boxes. An empty list draws nothing.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { AlertIcon } from '#/icons';
import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { checksInOnWeb } from '#/utils/booking/checkIn';
import { isBookingInternational } from '#/utils/booking/classification';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { baseStyleGuide } from '#/utils/styleGuide';
import { webCheckinTexts } from '../model/texts';

const { criticalInfo, farelockDesc, farelockHeading, internationalHeading } = webCheckinTexts.tripDetails;

/**
 * The heading serves as React key, so two notes in one list must not have the same heading.
 */
function notesFor(booking: Booking, { isCheckInAllowedInternational, checkinTripDetailsPage }: MetaInfo) {
  const isFareLock = isFareLockBookingOnly(booking);
  // `||` rather than `??`: a configured note that is an empty string also gives way to the
  // built-in text.
  const text = checkinTripDetailsPage?.placeHolders.thankYouNote || criticalInfo;
  const updates = checksInOnWeb(booking) ? [{ heading: 'Important Updae: ', text }] : [];
  // International bookings are settled here and never reach the fare lock description below. Where
  // check-in is not allowed, a lone heading replaces the updates, even if `checksInOnWeb` holds.
  if (isBookingInternational(booking)) {
    if (isCheckInAllowedInternational) return updates;
    return [{ heading: isFareLock ? farelockHeading : internationalHeading, text: '' }];
  }
  // On a domestic fare lock the hold note follows the updates, if there are any. The line break
  // puts its description under the heading.
  return isFareLock ? [...updates, { heading: `${farelockHeading}\n`, text: farelockDesc }] : updates;
}

/** What everybody must know before the check-in closes, or why there is none. */
export const CriticalInfo = ({ booking }: { booking: Booking }) =>
  notesFor(booking, useContext(MetaInfoContext)).map(({ heading, text }) => (
    <View key={heading} style={styles.note}>
      <AlertIcon width={15} height={16} />
      <Text style={styles.text}>
        <Text style={styles.heading}>{heading}</Text>
        {text}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: 10,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
  },
  text: { flex: 1, fontSize: baseStyleGuide.smallFontSize, lineHeight: 18 },
  heading: { fontWeight: baseStyleGuide.boldFontWeight },
});
