/*
 * Sets a country button beside a phone input and reports what is typed through `onNumberChange`.
 * The chosen country is used twice: shown on the button, and passed to `readNumber` to interpret
 * the typed text.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { CountryCode } from '#/components/CountryCode';
import type { CountryInfo } from '#/types/country';
import { readNumber } from '#/utils/readEntry';
import { openCountryList } from './CountryChoice';

type InputProps = Pick<
  ComponentProps<typeof CInput>,
  | 'title'
  | 'autoComplete'
  | 'errorMsg'
  | 'editable'
  | 'isMandatory'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'testID'
>;

/**
 * `title` can be overridden, because `input` is spread after its default, while `content`, `read`
 * and `onInputChange` come later and stay fixed. Only an `editable` of exactly false disables the
 * country button; leaving it out keeps the button active.
 */
type Props = InputProps & {
  country: CountryInfo;
  /** Without the country's digits. */
  number: string;
  onNumberChange: (number: string) => void;
};

/** A mobile number and its country. The form around it stands in a `CountryChoice`. */
export const MobileNumber = ({ country, number, onNumberChange, editable, ...input }: Props) => (
  <View style={styles.row}>
    <CountryCode
      country={country}
      onPress={() => openCountryList()}
      disabled={editable === false}
      testID="countrySelection-field"
    />
    <CInput
      isTextInput
      title="Mobile Number"
      keyboardType="phone-pad"
      {...input}
      content={number}
      read={(typed) => readNumber(typed, country)}
      onInputChange={onNumberChange}
      editable={editable}
      customStyles={styles.number}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  number: { flex: 1 },
});
