import { StyleSheet } from 'react-native';
import { CInput } from '#/components/CInput';
import { getCountryCodeInfo } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { nationalNumber } from '#/utils/typedCharacters';
import type { ReviewEntry, ReviewMessages } from '../model/rules/reviewForm';

type Props = {
  entry: ReviewEntry;
  messages: ReviewMessages;
  enter: (change: Partial<ReviewEntry>) => void;
  /** Of the card. */
  testID: string;
};

/** Pasted numbers are longer than what is left of them: the field itself sets no limit. */
const numberIn = (typed: string, dialCode: string) =>
  nationalNumber(typed, getCountryCodeInfo(dialCode) ?? defaultCountryInfo);

export const EmailField = ({ entry, messages, enter, testID, isMandatory }: Props & { isMandatory?: boolean }) => (
  <CInput
    isTextInput
    title="Email Address"
    content={entry.emailAddress}
    onInputChange={(emailAddress) => enter({ emailAddress })}
    keyboardType="email-address"
    isMandatory={isMandatory}
    errorMsg={messages.emailAddress}
    testID={`${testID}-email`}
  />
);

export const CodeField = ({ entry, messages, enter, testID }: Props) => (
  <CInput
    isTextInput
    title="Country Code"
    content={entry.dial_code}
    onInputChange={(code) => enter({ dial_code: code.replace(/^(?=\d)/, '+') })}
    keyboardType="phone-pad"
    maxLength={5}
    errorMsg={messages.dial_code}
    customStyles={styles.code}
    testID={`${testID}-code`}
  />
);

export const MobileField = ({ entry, messages, enter, testID, maxLength }: Props & { maxLength: number }) => (
  <CInput
    isTextInput
    title="Mobile No / TC Member ID"
    content={entry.mobileNumberWithoutCC}
    onInputChange={(typed) => enter({ mobileNumberWithoutCC: numberIn(typed, entry.dial_code).slice(0, maxLength) })}
    keyboardType="phone-pad"
    isMandatory
    errorMsg={messages.mobileNumberWithoutCC}
    customStyles={styles.number}
    testID={`${testID}-mobile`}
  />
);

const styles = StyleSheet.create({ code: { width: 100 }, number: { flex: 1 } });
