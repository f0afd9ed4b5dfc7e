/*
 * Draws the benefits of one insurance product as a wrapping grid of icon, title and optional
 * second line. Two constant lists hold the wording, and isAbroad picks the one whose entries
 * become cells. The amounts are fixed display text that nothing here calculates or reads from the
 * booking, so a change of cover has to be typed into the lists.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { IconComponent } from '#/icons/CreateIcon';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { Bed, Car, Clock, Concierge, Family, Medicine, Suitcase } from './benefitIcons';

interface InsuranceBenefit {
  /**
   * Doubles as the React key, so it must be unique within its list. Icons may repeat, as Medicine
   * does among the domestic benefits.
   */
  readonly title: string;
  readonly subTitle?: string;
  readonly Icon: IconComponent;
}

const internationalBenefits: readonly InsuranceBenefit[] = [
  { title: 'Emergency Medical Assistance', Icon: Medicine },
  { title: 'Family Protection', Icon: Family },
  { title: 'Lifestyle Assistance', Icon: Concierge },
  { title: 'Upto $500', subTitle: 'Total loss of Checked-in baggage', Icon: Suitcase },
  { title: 'Upto $200', subTitle: 'Trip Cancellation and Interruption', Icon: Clock },
];

const domesticBenefits: readonly InsuranceBenefit[] = [
  { title: 'Emergency Medical Assistance', Icon: Medicine },
  { title: 'Domestic Roadside Assistance', Icon: Car },
  { title: 'Upto Rs.10500', subTitle: 'Trip Delay', Icon: Clock },
  { title: 'Upto Rs.50000', subTitle: 'Emergency Medical Expenses(including Covid-19)', Icon: Medicine },
  { title: 'Upto Rs.25000', subTitle: 'Loss of Hotel deposit', Icon: Bed },
  { title: 'Upto Rs.10000', subTitle: 'Total loss of Checked-in baggage', Icon: Suitcase },
];

/** What the insurance pays for, two to a line. */
export const Benefits = ({ isAbroad }: { isAbroad: boolean }) => (
  <View style={styles.benefits}>
    {(isAbroad ? internationalBenefits : domesticBenefits).map(({ title, subTitle, Icon }) => (
      <View key={title} style={styles.benefit}>
        <Icon width={36} height={36} />
        <View style={styles.words}>
          <Text style={baseStyleSheet.smallBlackSemiBoldFonts}>{title}</Text>
          {subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
        </View>
      </View>
    ))}
  </View>
);

/**
 * Two cells of 50% fill a line exactly, so the space between columns is paddingRight inside the
 * cell. A column gap would push the pair past 100% and wrap the grid to one benefit per line.
 */
const styles = StyleSheet.create({
  benefits: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  benefit: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  words: { flex: 1 },
  subTitle: { fontSize: baseStyleGuide.extraSmallFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
