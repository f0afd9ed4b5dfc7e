/*
 * Draws the fields of one infant: title, names, birthday, guardian and, on an international
 * booking, the passport. It keeps no state: values and messages come in as props, and each change
 * leaves as a partial entry through enter. Two locks apply when a booked trip is being modified.
 * The personal fields are all closed then, while the passport fields close only if a passport
 * number is already on the booking.
 */
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { ValuePicker } from '#/components/ValuePicker';
import { DayField } from '#/shared/DayField';
import { NameFields } from '#/shared/NameFields';
import { NationalityField } from '#/shared/NationalityField';
import { childTitleChoices, TitleChoice } from '#/shared/TitleChoice';
import type { Booking, Passenger } from '#/types/booking';
import { infantBirthdays, passportExpiryDays } from '#/utils/booking/birthdays';
import { isBookingInternational } from '#/utils/booking/classification';
import { flowOfBookingSteps } from '#/utils/booking/flow';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleSheet } from '#/utils/styleGuide';
import { companionsOf } from '../model/rules/infantForms';
import { bookingPageTexts } from '../model/texts';
import type { InfantForm, InfantMessages } from '../model/types';
import { useCurrentBooking } from '../useCurrentBooking';

const texts = bookingPageTexts.infant;

type Props = {
  /**
   * The whole list is needed beside the one infant because the choice of guardians is worked out
   * from all of them.
   */
  infants: readonly InfantForm[];
  infant: InfantForm;
  messages: InfantMessages;
  enter: (entries: Partial<InfantForm>) => void;
};

/**
 * Gives an empty label for a passenger without a name. Otherwise a title, a dot and both names are
 * joined.
 */
const labelOf = ({ name }: Passenger) =>
  name ? `${stringFormatting.camelize(name.title)}. ${name.first} ${name.last}` : '';

/** On a booked trip, a passport that is there already stays. */
const isPassportFinal = ({ passengers }: Booking, { assignedTo }: InfantForm) =>
  Boolean(passengers[assignedTo]?.infant?.travelDocuments?.[0]?.number);

function PassportFields({ infant, messages, enter }: Props) {
  const booking = useCurrentBooking();
  // Both conditions must hold. While modifying a trip whose infant has no passport number yet, the
  // fields stay open so that it can be added. The number is read from the booking and not from the
  // form, so typing one doesn't close the field.
  const isFinal = flowOfBookingSteps(booking) === 'modificationFlow' && isPassportFinal(booking, infant);
  return (
    <>
      <CInput
        isTextInput
        title={texts.passportNumber}
        isCode
        content={infant.number}
        onInputChange={(number) => enter({ number })}
        editable={!isFinal}
        errorMsg={messages.number}
        testID="infant-passport"
        marginStyles
      />
      <DayField
        label={bookingPageTexts.editPassenger.expiryDate}
        day={infant.expirationDate}
        days={passportExpiryDays(booking)}
        enter={(expirationDate) => enter({ expirationDate })}
        disabled={isFinal}
        errorMsg={messages.expirationDate}
      />
      <NationalityField nationality={infant.nationality} disabled={isFinal} />
    </>
  );
}

/**
 * The props are kept whole as well as taken apart, since the passport fields take the same set.
 * The nationality field among them gets no callback; its choice is handled by the country list
 * that the page sets up.
 */
export function InfantFields(props: Props) {
  const { infants, infant, messages, enter } = props;
  const booking = useCurrentBooking();
  const isLocked = flowOfBookingSteps(booking) === 'modificationFlow';
  return (
    <View style={styles.fields}>
      <View>
        <TitleChoice
          titles={infantTitles}
          title={infant.title}
          onChoose={(title) => enter({ title })}
          disabled={isLocked}
        />
        <NameFields
          names={infant}
          messages={messages}
          enter={enter}
          labels={texts}
          editable={!isLocked}
          testID="infant"
        />
      </View>
      <DayField
        label={texts.dob}
        day={infant.dateOfBirth}
        days={infantBirthdays(booking)}
        enter={(dateOfBirth) => enter({ dateOfBirth })}
        disabled={isLocked}
        errorMsg={messages.dateOfBirth}
      />
      <View>
        <Text style={baseStyleSheet.labelStyles}>{texts.guardian}</Text>
        <ValuePicker
          label={texts.guardian}
          selectedValue={infant.assignedTo}
          options={companionsOf(booking, infants, infant).map((adult) => ({
            label: labelOf(adult),
            value: adult.passengerKey,
          }))}
          onChange={(assignedTo) => enter({ assignedTo })}
          disabled={isLocked}
        />
      </View>
      {isBookingInternational(booking) && <PassportFields {...props} />}
    </View>
  );
}

/**
 * A reversed copy, so the shared list keeps its order for the other forms. It stands below the
 * component that uses it, which works because it is read only at render, after the module has run.
 */
const infantTitles = childTitleChoices.toReversed();

const styles = StyleSheet.create({ fields: { gap: 24 } });
