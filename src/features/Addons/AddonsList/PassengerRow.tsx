/*
 * Draws the frame that the lists of choices and of ticks share: a heading, a line for the infant
 * where there is one, and a wrapping row for the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { Passenger } from '#/types/booking';
import { infantOf, nameOf } from '#/utils/booking/travellerNames';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * Exported so that the spoken label of a tick can name its passenger in the same words as the
 * heading above it.
 */
export const whoIs = (passenger: Passenger | undefined) => (passenger ? nameOf(passenger) : 'All passengers');

/** A passenger under a card, above what they have on each flight. Without one the row is for the whole party. */
export const PassengerRow = ({ passenger, children }: { passenger?: Passenger; children: ReactNode }) => {
  // Without a passenger infantOf is not called, and the line for the infant is left out.
  const infant = passenger && infantOf(passenger);
  return (
    <View style={styles.passenger}>
      <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{whoIs(passenger)}</Text>
      {infant ? <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>{infant}</Text> : null}
      <View style={styles.flights}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  passenger: {
    padding: baseStyleGuide.defaultPadding,
    gap: 4,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.galleryApproxColor,
  },
  flights: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 12, marginTop: 4 },
});
