/*
 * Asks for the traveller's document: a passport on international bookings, otherwise the proof for
 * a special fare, and nothing when neither applies. Values, messages and the lock come from the
 * traveller context, and edits go back to it through enter as partial changes. Both cases share
 * one number field, whose label and reading rules depend on the case.
 */
import { StyleSheet, View } from 'react-native';
import { CInput } from '#/components/CInput';
import { Section } from '#/components/Section';
import { DayField } from '#/shared/DayField';
import { NationalityField } from '#/shared/NationalityField';
import { passportExpiryDays } from '#/utils/booking/birthdays';
import { isBookingInternational } from '#/utils/booking/classification';
import { withoutEnds } from '#/utils/readEntry';
import { findFareProof } from '../model/rules/fareProofs';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { useTraveller } from './TravellerContext';

const texts = bookingPageTexts.editPassenger;

/** How long the passport holds, and whose it is. */
function PassportFields() {
  // The range of expiry days depends on the booking. The nationality field gets no enter callback
  // from here, just the value and the lock.
  const { form, enter, messages, isLocked } = useTraveller();
  return (
    <>
      <DayField
        label={texts.expiryDate}
        day={form.expirationDate}
        days={passportExpiryDays(useCurrentBooking())}
        enter={(expirationDate) => enter({ expirationDate })}
        disabled={isLocked}
        errorMsg={messages.expirationDate}
      />
      <NationalityField nationality={form.nationality} disabled={isLocked} />
    </>
  );
}

/** The passport on flights abroad, and what proves the right to a special fare. */
export function DocumentSection() {
  const { passenger, form, enter, messages, isLocked } = useTraveller();
  const booking = useCurrentBooking();
  const proof = findFareProof(booking, passenger);
  const isAbroad = isBookingInternational(booking);
  // Past this point there is a proof or a trip abroad, perhaps both. With both, the passport gives
  // the section its title and the number its label.
  if (!proof && !isAbroad) return null;

  // False when locked, undefined without a proof or a detail; the extra field is hidden in these
  // cases, while the number stays in view but can't be edited. Otherwise it is a key used four
  // ways: for the label, the form value, the change passed to enter and the error message.
  const detail = !isLocked && proof?.detail;
  // Abroad the number field belongs to the passport, so a DDID proof changes the keyboard on other
  // trips only.
  const isReference = !isAbroad && proof?.documentTypeCode === 'DDID';
  // Passport numbers and DDID references are entered as codes; other proof numbers go through
  // withoutEnds instead.
  const isCode = isAbroad || isReference;
  // The number is marked mandatory for a fare proof but not for a passport.
  return (
    <Section title={isAbroad ? texts.passportSection : texts.type} info={isAbroad ? undefined : proof?.name}>
      <CInput
        isTextInput
        title={isAbroad ? texts.passport : proof?.numberLabel}
        content={form.number}
        onInputChange={(number) => enter({ number })}
        editable={!isLocked}
        isMandatory={!isAbroad}
        isCode={isCode}
        read={isCode ? undefined : withoutEnds}
        keyboardType={isReference ? 'phone-pad' : undefined}
        errorMsg={messages.number}
        testID="traveller-document-number"
        marginStyles
      />
      {detail && (
        <CInput
          isTextInput
          title={texts[detail]}
          content={form[detail]}
          onInputChange={(text) => enter({ [detail]: text })}
          isMandatory
          errorMsg={messages[detail]}
          testID={`traveller-${detail}`}
        />
      )}
      {isAbroad && (
        <View style={styles.passport}>
          <PassportFields />
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({ passport: { marginTop: 24, gap: 24 } });
