import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { MobileNumber } from '#/shared/MobileNumber';
import type { CountryInfo } from '#/types/country';
import { countryOfPhone } from '#/utils/countries';
import { readNumber } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { isMobileNumberOf } from '#/utils/validations';
import { maskNumber } from '../oneTimeCode/mobileNumbers';
import { useOpenBooking } from '../useOpenBooking';

/** Where the code goes: to the booking's number, or to another one that the traveller names. */
export function useChosenNumber() {
  const phone = useOpenBooking().booking.contacts.P?.phoneNumbers[0];
  const [isOther, setIsOther] = useState(!phone);
  const [country, setCountry] = useState(countryOfPhone(phone ?? {}));
  const [typed, setTyped] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const own = phone?.mobileNumberWithoutCC ?? '';
  const userId = isOther ? country.dial_code + typed : countryOfPhone(phone ?? {}).dial_code + own;
  return {
    own,
    isOther,
    toggle: () => {
      setIsOther(!isOther);
      setTyped('');
      setIsWrong(false);
    },
    country,
    setCountry: (chosen: CountryInfo) => {
      setCountry(chosen);
      setTyped(readNumber(typed, chosen));
    },
    typed,
    type: (number: string) => {
      setTyped(number);
      setIsWrong(false);
    },
    isWrong,
    check: () => {
      const isRight = !isOther || isMobileNumberOf(country, typed);
      setIsWrong(!isRight);
      return isRight;
    },
    userId,
    /** The backend verifies the booking's number without its plus sign. */
    verifiedId: isOther ? userId : `${phone?.countryCode}${own}`,
  };
}

type Props = { number: ReturnType<typeof useChosenNumber>; onConfirm: () => void };

export const NumberChoice = ({ number, onConfirm }: Props) => (
  <>
    {number.own !== '' && (
      <>
        <Text style={styles.text}>
          {'OTP will be sent to '}
          <Text style={styles.red}>{maskNumber(number.own)}</Text>, please confirm to continue.
        </Text>
        <View style={styles.question}>
          <Text style={styles.text}>Do you want to change Mobile number for Booking Change / Cancellation</Text>
          <Touchable onPress={number.toggle} aria-expanded={number.isOther} hitSlop={12}>
            <Text style={[styles.text, styles.red, styles.link]}>Click Here</Text>
          </Touchable>
        </View>
      </>
    )}
    {number.isOther && (
      <MobileNumber
        country={number.country}
        number={number.typed}
        onNumberChange={number.type}
        onSubmitEditing={onConfirm}
        errorMsg={number.isWrong ? 'Please enter a valid mobile number' : undefined}
        testID="other-mobile-number"
      />
    )}
    <CButton actionText="Confirm" onPress={onConfirm} />
  </>
);

const styles = StyleSheet.create({
  text: { lineHeight: 20 },
  question: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  red: { color: baseStyleGuide.primaryColor },
  link: { textDecorationLine: 'underline' },
});
