/*
 * Takes a mobile number as it is typed and lets only acceptable text through to the form. The
 * number and its country come from the parent, so this component keeps no state. A refused change
 * becomes an app-wide error instead of an entry.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CInput } from '#/components/CInput';
import { CountryDropDown } from '#/components/CountryDropDown';
import { Text } from '#/components/Text';
import { addError } from '#/containers/App/model/actions';
import { baseStyleSheet } from '#/utils/styleGuide';
import { findNumberRefusal } from './model/rules/typing';
import { bookingPageTexts } from './model/texts';
import type { Mobile } from './model/types';

type Props = {
  title: string;
  mobile: Mobile;
  /**
   * Receives the whole text after each accepted change, not just the new character.
   */
  enter: (number: string) => void;
  /**
   * When false, the country picker is left out and the number alone is shown, locked.
   */
  editable?: boolean;
  errorMsg?: string;
  testID: string;
};

/**
 * Counts the number without its dialling code.
 */
const MAX_NUMBER_LENGTH = 20;

/** A mobile number behind the dialling code of its country, which opens the list of countries. */
export function MobileField({ title, mobile, enter, editable = true, errorMsg, testID }: Props) {
  const dispatch = useDispatch();
  return (
    <View style={styles.row}>
      {editable && (
        <View style={styles.country}>
          <Text style={baseStyleSheet.labelStyles}>{bookingPageTexts.passengerInfoScreen.countryCodeTitle}</Text>
          <CountryDropDown listData={[]} selectedCountryDetails={mobile.countryDetails} />
        </View>
      )}
      <CInput
        isTextInput
        title={title}
        content={mobile.mobileNumberWithoutCC}
        onInputChange={(text) => {
          // Checked before `enter`, so the form keeps its last accepted number when the new text
          // is refused.
          const refusal = findNumberRefusal(text);
          if (refusal) dispatch(addError(refusal));
          else enter(text);
        }}
        editable={editable}
        keyboardType="phone-pad"
        maxLength={MAX_NUMBER_LENGTH}
        errorMsg={errorMsg}
        testID={`booking-page-${testID}`}
        customStyles={styles.number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  country: { paddingTop: 35 },
  number: { flex: 1 },
});
