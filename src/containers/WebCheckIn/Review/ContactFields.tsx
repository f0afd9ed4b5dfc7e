import { StyleSheet } from 'react-native';
import { CInput } from '#/components/CInput';
import type { ReviewEntry, ReviewMessages } from '../model/rules/reviewForm';

type Props = {
  entry: ReviewEntry;
  messages: ReviewMessages;
  enter: (change: Partial<ReviewEntry>) => void;
  /** Of the card. */
  testID: string;
};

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
    onInputChange={(number) => /^\d*$/.test(number) && enter({ mobileNumberWithoutCC: number })}
    keyboardType="phone-pad"
    maxLength={maxLength}
    isMandatory
    errorMsg={messages.mobileNumberWithoutCC}
    customStyles={styles.number}
    testID={`${testID}-mobile`}
  />
);

const styles = StyleSheet.create({ code: { width: 100 }, number: { flex: 1 } });
