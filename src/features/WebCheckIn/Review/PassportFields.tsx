/*
 * Shows the number, date of birth, expiry date and nationality of one passport, for a passenger or
 * an infant. The first three report their change through `enter`, one field at a time, while the
 * nationality only asks for its list to be opened.
 */
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { DayField } from '#/shared/DayField';
import { NationalityField } from '#/shared/NationalityField';
import type { Booking } from '#/types/booking';
import { passportExpiryDays } from '#/utils/booking/birthdays';
import type { DayWindow } from '#/utils/calendarDay';
import type { Passport, PassportMessages } from '../model/rules/reviewForm';

type Props = {
  booking: Booking;
  /** "Infant " stands before the labels of an infant's passport. */
  owner?: string;
  passport: Passport;
  /**
   * Depends on whose passport it is, so the caller passes it in; the days allowed for the expiry
   * are worked out here from the booking.
   */
  birthdays: DayWindow;
  /** The booking knows it already. */
  isNationalityKnown: boolean;
  /**
   * Undefined as long as nothing is to be reported, hence the optional access below.
   */
  messages?: PassportMessages;
  /**
   * Receives just the changed field; the caller has to add the rest of the passport.
   */
  enter: (change: Partial<Passport>) => void;
  onNationality: () => void;
  testID: string;
};

export const PassportFields = ({ booking, owner = '', passport, messages, enter, testID, ...props }: Props) => (
  <View style={styles.fields}>
    <CInput
      isTextInput
      title={`${owner}Passport Number`}
      isCode
      content={passport.number}
      onInputChange={(number) => enter({ number })}
      isMandatory
      errorMsg={messages?.number}
      testID={`${testID}-passport`}
    />
    <DayField
      label={`${owner}Date of birth`}
      day={passport.dateOfBirth}
      days={props.birthdays}
      enter={(dateOfBirth) => enter({ dateOfBirth })}
      errorMsg={messages?.dateOfBirth}
    />
    <DayField
      label="Passport Expiry Date"
      day={passport.expirationDate}
      days={passportExpiryDays(booking)}
      enter={(expirationDate) => enter({ expirationDate })}
      errorMsg={messages?.expirationDate}
    />
    <NationalityField
      owner={owner}
      nationality={passport.nationality}
      disabled={props.isNationalityKnown}
      onOpen={props.onNationality}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 24 } });
