/*
 * Draws the entry fields of one infant that is being added. It holds no state: values come in
 * through `infant`, and each field reports just its own part through `enter`, for the parent to
 * merge.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { ValuePicker } from '#/components/ValuePicker';
import { DayField } from '#/shared/DayField';
import { NameFields } from '#/shared/NameFields';
import { childTitleChoices, TitleChoice } from '#/shared/TitleChoice';
import type { Passenger } from '#/types/booking';
import type { DayWindow } from '#/utils/calendarDay';
import { baseStyleSheet } from '#/utils/styleGuide';
import type { NewInfant } from '../model/types';
import { checkNewInfant } from './infantEntries';

type Props = {
  infant: NewInfant;
  /**
   * False until the entries are to be judged; before that no messages appear, however incomplete
   * the fields are.
   */
  isChecked: boolean;
  days: DayWindow;
  /** Those who can still take an infant along. */
  adults: readonly Passenger[];
  enter: (entries: Partial<NewInfant>) => void;
};

const labels = { first: 'First Name *', last: 'Last Name *' };

const Message = ({ text }: { text?: string }) =>
  text ? (
    <Text role="alert" style={baseStyleSheet.fieldMessage}>
      {text}
    </Text>
  ) : null;

export function NewInfantFields({ infant, isChecked, days, adults, enter }: Props) {
  // Checked anew on each render, so a message disappears as soon as its field is right.
  const messages = isChecked ? checkNewInfant(infant, days) : {};
  // The passenger key is the value, so two adults of the same name remain distinct. `join` turns a
  // missing name part into an empty string rather than the word "undefined".
  const companions = adults.map(({ name, passengerKey }) => ({
    label: [name?.first, name?.last].join(' '),
    value: passengerKey,
  }));
  return (
    <View style={styles.fields}>
      <View>
        <TitleChoice titles={childTitleChoices} title={infant.title} onChoose={(title) => enter({ title })} />
        <Message text={messages.title} />
        <NameFields names={infant} messages={messages} enter={enter} labels={labels} testID="infant" />
      </View>
      <DayField
        label="Date of Birth*"
        day={infant.dateOfBirth}
        days={days}
        enter={(dateOfBirth) => enter({ dateOfBirth })}
        errorMsg={messages.dateOfBirth}
      />
      <View>
        <Text style={baseStyleSheet.labelStyles}>Travelling With*</Text>
        <ValuePicker
          label="Travelling With*"
          selectedValue={infant.assignedTo}
          options={infant.assignedTo ? companions : [{ label: 'Select', value: '' }, ...companions]}
          onChange={(assignedTo) => enter({ assignedTo })}
        />
        <Message text={messages.assignedTo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 24 } });
