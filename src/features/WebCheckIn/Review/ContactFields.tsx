/*
 * Provides the e-mail, country code and mobile inputs of a passenger's card. They hold no state:
 * each shows its part of the entry and reports a change through `enter`, which takes only the
 * changed fields. The dial code and the number depend on each other, because the code decides by
 * which country's rules the number is read.
 */
import { StyleSheet } from 'react-native';
import { CInput } from '#/components/CInput';
import { getCountryCodeInfo } from '#/utils/countries';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { readCode, readNumber } from '#/utils/readEntry';
import type { ReviewEntry, ReviewMessages } from '../model/rules/reviewForm';

type Props = {
  entry: ReviewEntry;
  messages: ReviewMessages;
  enter: (change: Partial<ReviewEntry>) => void;
  /** Of the card. */
  testID: string;
};

/**
 * A leading 00 or a bare digit gets a plus: "0091" and "91" both become "+91". "+91" and an empty
 * text don't start with a digit and stay as they are.
 */
const readDialCode = (typed: string) => readCode(typed).replace(/^(00)?(?=\d)/, '+');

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

export function CodeField({ entry, messages, enter, testID }: Props) {
  const change = (dial_code: string) => {
    const country = getCountryCodeInfo(dial_code);
    const number = entry.mobileNumberWithoutCC;
    // Both fields go in one call, as the form builds each change on the entry of the last render
    // and a second call would start from the old code. For an unknown code, such as one half
    // typed, the number is left alone.
    enter({ dial_code, mobileNumberWithoutCC: country ? readNumber(number, country) : number });
  };
  return (
    <CInput
      isTextInput
      title="Country Code"
      content={entry.dial_code}
      read={readDialCode}
      onInputChange={change}
      keyboardType="phone-pad"
      errorMsg={messages.dial_code}
      customStyles={styles.code}
      testID={`${testID}-code`}
    />
  );
}

/**
 * Unlike a change of the code, typing here needs some country's rules, so an unknown code falls
 * back to defaultCountryInfo.
 */
export const MobileField = ({ entry, messages, enter, testID }: Props) => (
  <CInput
    isTextInput
    title="Mobile No / TC Member ID"
    content={entry.mobileNumberWithoutCC}
    read={(typed) => readNumber(typed, getCountryCodeInfo(entry.dial_code) ?? defaultCountryInfo)}
    onInputChange={(mobileNumberWithoutCC) => enter({ mobileNumberWithoutCC })}
    keyboardType="phone-pad"
    isMandatory
    errorMsg={messages.mobileNumberWithoutCC}
    customStyles={styles.number}
    testID={`${testID}-mobile`}
  />
);

const styles = StyleSheet.create({ code: { width: 100 }, number: { flex: 1 } });
