/*
 * Shows the title, the names and, where the fare asks for it, the birthday of one traveller. The
 * form, its messages and the lock come from the traveller context, and each change goes back
 * through its enter as a partial entry. So no name is held here; the one piece of local state is
 * whether the checkbox is ticked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Checkbox } from '#/components/Checkbox';
import { Section } from '#/components/Section';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { DayField } from '#/shared/DayField';
import { NameFields } from '#/shared/NameFields';
import { childTitleChoices, TitleChoice, titleChoices } from '#/shared/TitleChoice';
import { birthdaysOf, isDOBActive } from '#/utils/booking/birthdays';
import { inPlainLetters } from '#/utils/readEntry';
import { selectContactForm } from '../model/rules/contactForm';
import { getPassengerTypeTitle } from '../model/rules/travellers';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { useTraveller } from './TravellerContext';

/** Takes the name over from the signed-in member, or from the contact of the booking. */
function PrimaryPassenger() {
  const { enter } = useTraveller();
  // Starts unticked at each mount, whatever the form already holds, and stays ticked when the
  // names are typed over afterwards.
  const [isPrimary, setIsPrimary] = useState(false);
  const { name } = useSelector(selectCurrentUserInfo);
  const contact = useSelector(selectContactForm);

  const toggle = (isOn: boolean) => {
    // The member's name goes first; the contact form of the booking is the source only when there
    // is no such name.
    const { title, first, last } = name ? inPlainLetters(name) : contact;
    setIsPrimary(isOn);
    // Ticking hands over all three parts. Unticking enters empty names but leaves the title out of
    // the entry.
    enter(isOn ? { title, first, last } : { first: '', last: '' });
  };

  return (
    <Checkbox
      isRound
      label="I am flying as the primary passenger"
      isSelected={isPrimary}
      onSelect={toggle}
      testID="primary-passenger"
    />
  );
}

/** Who travels: the title and the names as their papers have them, and their birthday where the fare depends on it. */
export function IdentitySection() {
  const { passenger, form, enter, messages, isLocked } = useTraveller();
  const booking = useCurrentBooking();
  const isChild = passenger.passengerTypeCode === 'CHD';
  // The first key of the record counts as the primary traveller, so the order of the keys in
  // booking.passengers matters.
  const isFirst = Object.keys(booking.passengers)[0] === passenger.passengerKey;
  return (
    <Section title={getPassengerTypeTitle(booking.passengers, passenger.passengerKey) ?? ''}>
      <View style={styles.fields}>
        {isFirst && !isChild && !isLocked && <PrimaryPassenger />}
        <TitleChoice
          titles={isChild ? childTitleChoices : titleChoices}
          title={form.title}
          onChoose={(title) => enter({ title })}
          disabled={isLocked}
        />
      </View>
      <NameFields names={form} messages={messages} enter={enter} editable={!isLocked} testID="traveller" />
      {isDOBActive(booking, passenger) && (
        <View style={styles.birthday}>
          <DayField
            label={bookingPageTexts.editPassenger.dateOfBirth}
            day={form.dateOfBirth}
            days={birthdaysOf(booking, passenger)}
            enter={(dateOfBirth) => enter({ dateOfBirth })}
            disabled={isLocked}
            errorMsg={messages.dateOfBirth}
          />
        </View>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 }, birthday: { marginTop: 24 } });
