/*
 * Shows one passenger's name with its state, and a form as long as it can still be corrected. What
 * is typed or chosen is not kept here: it goes up through setEntry and returns as entry, from
 * which the rules derive the kind of correction anew on each render. Only the field in focus is
 * local state, and it decides when a message may appear.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { addError } from '#/features/App/model/actions';
import { CrossCloseIcon, GreenTick } from '#/icons';
import { type NameField, NameFields } from '#/shared/NameFields';
import { childTitleChoices, TitleChoice, titleChoices } from '#/shared/TitleChoice';
import type { Booking, Passenger } from '#/types/booking';
import { infantOf, nameOf } from '#/utils/booking/travellerNames';
import { EMPTY } from '#/utils/empty';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { correctionOf, isNameFieldChanged, nameInForm } from './model/rules/corrections';
import { nameLeftWrong, ONE_CORRECTION, titleNotAllowed } from './model/rules/messages';
import { nameStatusOf } from './model/rules/nameStatus';
import type { NameEntry } from './model/types';

type Props = { booking: Booking; passenger: Passenger; entry?: NameEntry; setEntry: (entry: NameEntry) => void };

const labels = { first: 'First and Middle Name*', last: 'Last Name*' };

function NameForm({ passenger, entry, setEntry }: Omit<Props, 'booking'>) {
  const dispatch = useDispatch();
  const [openField, setOpenField] = useState<NameField>();
  const correction = correctionOf(passenger, entry);
  const isWrong = correction === 'refused' || correction === 'both';
  // A field is marked only if it was changed itself, and not while it is being typed in; the
  // message waits until the traveller has left it.
  const messageFor = (field: NameField) =>
    isWrong && field !== openField && isNameFieldChanged(passenger, field, entry) ? ONE_CORRECTION : undefined;

  /** Where the name is corrected, the title stays. */
  const chooseTitle = (title: string) => {
    // The title is tried on a copy of the entry first, and stored only if the result is no
    // correction or one of the title alone. The booking's own title is accepted in any case, so
    // that the way back stays open. After a refusal the entry is as it was.
    const isAllowed = ['none', 'title'].includes(correctionOf(passenger, { ...entry, title }));
    if (isAllowed || title === passenger.name?.title) setEntry({ ...entry, title });
    else dispatch(addError(titleNotAllowed));
  };
  // Clearing the open field lets the marks appear. The error is raised at each leaving for as long
  // as the correction is wrong, whichever field is left.
  const leave = () => {
    setOpenField(undefined);
    if (isWrong) dispatch(addError(nameLeftWrong));
  };

  const name = nameInForm(passenger, entry);
  return (
    <View>
      <TitleChoice
        titles={passenger.passengerTypeCode === 'CHD' ? childTitleChoices : titleChoices}
        title={name.title}
        onChoose={chooseTitle}
        testID={`title-${passenger.passengerKey}`}
      />
      <NameFields
        names={name}
        messages={{ first: messageFor('first'), last: messageFor('last') }}
        enter={(typed) => setEntry({ ...entry, ...typed })}
        labels={labels}
        onFocus={setOpenField}
        onBlur={leave}
        testID={passenger.passengerKey}
      />
    </View>
  );
}

/** Corrected once, a name is final. */
export function PassengerName({ booking, passenger, entry, setEntry }: Props) {
  // Besides correctable and corrected, any other status ends in the cross and Not available, so a
  // new status would appear that way until it gets its own case.
  const status = nameStatusOf(booking, passenger);
  const isOpen = status === 'correctable';
  // Once the form is closed, an entry that is still held is ignored, and the heading shows the
  // name from the booking. While it is open, the heading follows what is typed.
  const name = nameInForm(passenger, isOpen ? entry : undefined);
  const title = stringFormatting.camelize(nameOf({ ...passenger, name }));
  return (
    <Section
      title={title}
      info={infantOf(passenger)}
      side={
        isOpen ? (
          <Touchable onPress={() => setEntry(EMPTY)} aria-label={`Reset ${title}`} hitSlop={12}>
            <Text style={styles.reset}>Reset</Text>
          </Touchable>
        ) : (
          <View style={styles.status}>
            {status === 'corrected' ? (
              <GreenTick width={14} height={11} />
            ) : (
              <CrossCloseIcon width={10} height={10} fill={baseStyleGuide.error} />
            )}
            <Text>{status === 'corrected' ? 'Updated' : 'Not available'}</Text>
          </View>
        )
      }
    >
      {isOpen && <NameForm passenger={passenger} entry={entry} setEntry={setEntry} />}
    </Section>
  );
}

const styles = StyleSheet.create({
  reset: { color: baseStyleGuide.primaryColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
