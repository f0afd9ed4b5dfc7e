import { StyleSheet, View } from 'react-native';
import { type Choice, ChoiceRow } from '#/components/ChoiceRow';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Of an adult. */
export const adultTitles = [
  { id: 'MR', text: 'Mr' },
  { id: 'MRS', text: 'Mrs' },
  { id: 'MS', text: 'Miss' },
] as const;

/** Of an adult who flies. */
export const titleChoices = [...adultTitles, { id: 'DR', text: 'Doctor' }] as const;

/** Of a child or an infant. */
export const childTitleChoices = [
  { id: 'MS', text: 'Miss' },
  { id: 'MR', text: 'Master' },
] as const;

type Props<Id extends string> = {
  titles: readonly Choice<Id>[];
  title: string;
  onChoose: (title: Id) => void;
  disabled?: boolean;
  testID?: string;
};

/** How a person is addressed. */
export const TitleChoice = <Id extends string>({ titles, title, ...props }: Props<Id>) => (
  <View>
    <Text style={styles.label}>Title</Text>
    <ChoiceRow {...props} label="Title" choices={titles} chosen={title} />
  </View>
);

const styles = StyleSheet.create({
  label: { marginBottom: 10, fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
});
