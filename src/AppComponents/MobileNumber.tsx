import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { CountryField } from '#/components/CountryField';
import { Text } from '#/components/Text';
import type { CountryInfo } from '#/types/country';
import { baseStyleGuide } from '#/utils/styleGuide';
import { nationalNumber } from '#/utils/typedCharacters';
import { openCountryList } from './CountryChoice';

type InputProps = Pick<
  ComponentProps<typeof CInput>,
  | 'title'
  | 'errorMsg'
  | 'maxLength'
  | 'keyboardType'
  | 'editable'
  | 'isMandatory'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'testID'
>;

type Props = InputProps & {
  country: CountryInfo;
  /** Without the country's digits. */
  number: string;
  onNumberChange: (number: string) => void;
};

/** A mobile number and its country. The form around it stands in a `CountryChoice`. */
export const MobileNumber = ({ country, number, onNumberChange, editable, ...input }: Props) => (
  <View style={styles.row}>
    <View style={styles.country}>
      <Text style={styles.label}>Country Code</Text>
      <CountryField
        country={country}
        onPress={() => openCountryList()}
        disabled={editable === false}
        testID="countrySelection-field"
      />
    </View>
    <CInput
      isTextInput
      title="Mobile Number"
      keyboardType="phone-pad"
      {...input}
      content={number}
      onInputChange={(typed) => onNumberChange(nationalNumber(typed, country))}
      editable={editable}
      customStyles={styles.number}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  country: { paddingTop: 15 },
  label: { marginBottom: 6, fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
  number: { flex: 1 },
});
