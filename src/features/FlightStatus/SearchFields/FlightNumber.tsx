import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { baseStyleGuide } from '#/utils/styleGuide';
import { flightStatusTexts } from '../model/texts';

const { flightNumber, flightNumberInvitation } = flightStatusTexts.search;

const FITTING = /^\d{0,5}$/;

type Props = { number: string; onChange: (number: string) => void; onSubmit: () => void };

/** Takes up to five digits; anything else leaves the number as it was. */
export const FlightNumber = ({ number, onChange, onSubmit }: Props) => (
  <View style={styles.field}>
    <Text style={styles.label}>{flightNumber}</Text>
    <View style={styles.row}>
      <Text style={styles.text}>{flightStatusTexts.carrier}</Text>
      <TextInput
        aria-label={flightNumber}
        value={number}
        onChangeText={(text) => FITTING.test(text) && onChange(text)}
        onSubmitEditing={onSubmit}
        placeholder={flightNumberInvitation}
        placeholderTextColor={baseStyleGuide.baseLightTextColorWithOpacity(0.6)}
        keyboardType="number-pad"
        maxLength={6}
        testID="flightstatus-number-input"
        style={[styles.text, styles.input]}
      />
    </View>
  </View>
);

const { baseLightTextColorWithOpacity, white } = baseStyleGuide;

const styles = StyleSheet.create({
  field: { gap: 4, borderBottomWidth: 1, borderBottomColor: baseLightTextColorWithOpacity(0.3) },
  label: { color: baseLightTextColorWithOpacity(0.8), fontSize: baseStyleGuide.smallFontSize },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { color: white, fontSize: baseStyleGuide.pseudoMediumFontSize },
  input: { flex: 1, paddingVertical: 8 },
});
