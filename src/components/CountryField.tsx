/*
 * Shows a country as a pressable row of flag, dial code or name, and an arrow. It holds no state
 * and leaves opening the list to the caller. Screen readers get both name and dial code, whichever
 * is drawn.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DetailDownArrow } from '#/icons';
import { canDrawFlags } from '#/platform/flags';
import type { CountryInfo } from '#/types/country';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  country: CountryInfo;
  /** Opens the list of countries. */
  onPress: () => void;
  /**
   * Puts the name in place of the dial code, not next to it.
   */
  showCountryName?: boolean;
  /**
   * Governs the whole text: with `false` the name is not shown either.
   */
  showCountryDialCode?: boolean;
  disabled?: boolean;
  /**
   * Replaces the default row style instead of adding to it, so it has to bring its own direction,
   * alignment and gap.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function CountryField({ country, showCountryName, showCountryDialCode = true, onPress, ...props }: Props) {
  return (
    <Touchable
      aria-label={`Country: ${country.name}, ${country.dial_code}`}
      onPress={onPress}
      disabled={props.disabled}
      hitSlop={10}
      testID={props.testID}
      style={props.style ?? styles.field}
    >
      {canDrawFlags && <Text style={styles.flag}>{country.flag}</Text>}
      {showCountryDialCode && (
        <Text style={[styles.text, showCountryName && styles.name, props.disabled && styles.locked]}>
          {showCountryName ? country.name : country.dial_code}
        </Text>
      )}
      {!props.disabled && <DetailDownArrow width={8} height={5} fill="#000" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
  flag: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  text: { fontSize: baseStyleGuide.pseudoMediumFontSize, color: baseStyleGuide.darkGrey },
  locked: { color: baseStyleGuide.boulderApproxColor },
});
