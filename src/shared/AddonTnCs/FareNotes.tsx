import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { PartlyBold } from '#/components/PartlyBold';
import { Text } from '#/components/Text';
import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flexNote, isServedFromBoard } from './fareMeals';

type FlexProps = { currentBooking: Booking; availableSSRs: AvailableSsrTable };

export function TarlaFlexFareBenefits({ currentBooking, availableSSRs }: FlexProps) {
  const { text, snackBox } = flexNote(currentBooking, availableSSRs, useContext(MetaInfoContext));
  return (
    <>
      <Text style={styles.headline}>Thank you for choosing TarlaFlex fare!</Text>
      <Text style={styles.note}>
        {text}
        {snackBox && <Text style={styles.italic}> {snackBox}</Text>}
      </Text>
    </>
  );
}

const FROM_BOARD = [
  'Select your complimentary meal from ',
  "'Choose Your Seat'",
  ' before proceeding to payment. You can choose one complimentary eatable from the available onboard options.',
];
const FROM_CAFE = [
  'Select your complimentary meal from ',
  "'TarlaCafé'",
  ' and preferred seat from ',
  "'Choose Your Seat'",
  ' before proceeding to payment.',
];

export const GovtEmployeeFare = ({ currentBooking }: { currentBooking: Booking }) => (
  <PartlyBold parts={isServedFromBoard(currentBooking) ? FROM_BOARD : FROM_CAFE} style={styles.note} />
);

/** Passengers to other countries show their documents at the airport. */
export const InternationalCheckInNote = ({ apiFailid }: { apiFailid: boolean }) => (
  <Text style={styles.headline}>
    {apiFailid
      ? 'Unfortunately, your web check-in could not be completed. Please proceed to the airport’s check-in counters to check in for your flight.\n\nWe apologise for the inconvenience.'
      : 'For all international flights, please report to the airport check-in counter for a mandatory documentation check for a smooth immigration process.'}
  </Text>
);

const { boldFontWeight, pseudoMediumFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  headline: { fontSize: pseudoMediumFontSize, fontWeight: boldFontWeight, lineHeight: 22, textAlign: 'center' },
  note: { fontSize: pseudoMediumFontSize, lineHeight: 22, textAlign: 'center' },
  italic: { fontStyle: 'italic' },
});
