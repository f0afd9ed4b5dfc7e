/*
 * Edits the flight number behind a fixed carrier code. The entry is passed up through onChange and
 * comes back as the number prop, so the caller holds the value; submitting from the keyboard runs
 * the caller's onSubmit. The number is kept bare, since the carrier is drawn separately here and
 * in the heading of the results: a code read as "ZV9001" is cut to "9001", or the carrier would
 * appear twice.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { readCode } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flightStatusTexts } from '../model/texts';

const { flightNumber, flightNumberInvitation } = flightStatusTexts.search;

/** People write the airline before it, too. */
const readFlightNumber = (typed: string) => readCode(typed).replace(/^ZV/, '');

type Props = { number: string; onChange: (number: string) => void; onSubmit: () => void };

export const FlightNumber = ({ number, onChange, onSubmit }: Props) => (
  <View style={styles.field}>
    <Text style={styles.label}>{flightNumber}</Text>
    <View style={styles.row}>
      <Text style={styles.text}>{flightStatusTexts.carrier}</Text>
      <TextInput
        aria-label={flightNumber}
        value={number}
        read={readFlightNumber}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        placeholder={flightNumberInvitation}
        placeholderTextColor={baseStyleGuide.baseLightTextColorWithOpacity(0.6)}
        keyboardType="number-pad"
        testID="flightstatus-number-input"
        style={[styles.text, styles.input]}
      />
    </View>
  </View>
);

const { baseLightTextColorWithOpacity, white } = baseStyleGuide;

/**
 * The carrier and the input share one text style, to read as a single number. On the web an input
 * has a natural width that it will not shrink below; minWidth 0 lifts that, so the field fits
 * beside the carrier.
 */
const styles = StyleSheet.create({
  field: { gap: 4, borderBottomWidth: 1, borderBottomColor: baseLightTextColorWithOpacity(0.3) },
  label: { color: baseLightTextColorWithOpacity(0.8), fontSize: baseStyleGuide.smallFontSize },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { color: white, fontSize: baseStyleGuide.pseudoMediumFontSize },
  input: { flex: 1, minWidth: 0, paddingVertical: 8 },
});
