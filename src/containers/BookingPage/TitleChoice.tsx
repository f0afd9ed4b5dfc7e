import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { bookingPageTexts } from './model/texts';

export interface Title {
  readonly id: string;
  readonly text: string;
}

type Props = { titles: readonly Title[]; chosen: string; choose: (title: string) => void; disabled?: boolean };

export const titleChoices: readonly Title[] = [
  { id: 'MR', text: 'Mr' },
  { id: 'MRS', text: 'Mrs' },
  { id: 'MS', text: 'Miss' },
  { id: 'DR', text: 'Doctor' },
];

export const TitleChoice = ({ titles, chosen, choose, disabled }: Props) => (
  <View>
    <Text style={baseStyleSheet.labelStyles}>{bookingPageTexts.editPassenger.title}</Text>
    <View role="radiogroup" aria-label={bookingPageTexts.editPassenger.title} style={styles.titles}>
      {titles.map(({ id, text }) => (
        <RadioButton
          key={id}
          isSelected={id === chosen}
          onSelect={() => choose(id)}
          disabled={disabled}
          size={18}
          thickness={1}
          color={baseStyleGuide.checkboxLightBlack}
          activeColor={baseStyleGuide.secondaryColor}
        >
          <Text>{text}</Text>
        </RadioButton>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({ titles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 } });
