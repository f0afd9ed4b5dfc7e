/*
 * Lays out an invitation to the loyalty club: a round badge, a heading, a grid of benefits and a
 * button to join. The words and pictures come from a constant list, and the component keeps no
 * state and sends no request. Pressing the button only calls `onCustomerClubSelect`, so the
 * joining itself is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { TarlaClubIconChevron } from '#/icons';
import type { IconComponent } from '#/icons/CreateIcon';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CheckInPicture, GiftPicture, LoungePicture, SuitcasePicture } from './pictures';

/**
 * Each title also serves as the React key in the grid, so no two entries may share one. The order
 * here is the order on the page, two to a row: the first two entries fill the top row and the
 * other two the second. An odd number would leave the last one alone at the left.
 */
const clubBenefits: readonly { title: string; description: string; Picture: IconComponent }[] = [
  {
    title: 'It’s free to join',
    description: 'Travel to 100+ destinations by using miles on flights',
    Picture: GiftPicture,
  },
  {
    title: 'More Baggage',
    description: 'Additional baggage allowance of 20 kgs and 1 additional free baggage per cabin class',
    Picture: SuitcasePicture,
  },
  {
    title: 'Lounges',
    description: 'Use of Lounge for self + 1 guest traveling on Velora flights',
    Picture: LoungePicture,
  },
  {
    title: 'Personalised Check-in',
    description: 'Your TarlaClub membership card puts you upfront, where you belong',
    Picture: CheckInPicture,
  },
];

/** Presents the club to a member of the site who has not joined it. */
export const ClubInfo = ({ onCustomerClubSelect }: { onCustomerClubSelect: () => void }) => (
  <Centred style={styles.sheet}>
    <View style={styles.badge}>
      <TarlaClubIconChevron width={36} height={32} viewBox="0 0 20 18" />
      <Text style={styles.badgeTitle}>LOYALTY</Text>
      <Text style={styles.badgeText}>PROGRAM</Text>
    </View>
    <Text role="heading" aria-level={1} style={styles.title}>
      Become a TarlaClub Member
    </Text>
    <Text style={styles.text}>
      Earn Tarla Loyalty points for flying, then use your loyalty points toward travel on any Velora flight.
    </Text>
    <View style={styles.benefits}>
      {clubBenefits.map(({ title, description, Picture }) => (
        <View key={title} style={styles.benefit}>
          <Picture width={40} height={40} />
          <Text style={styles.benefitTitle}>{title}</Text>
          <Text style={styles.benefitText}>{description}</Text>
        </View>
      ))}
    </View>
    <CButton
      actionText="Join TarlaClub for free"
      onPress={onCustomerClubSelect}
      testID="club-select-btn"
      customStyles={styles.button}
    />
  </Centred>
);

/**
 * These must be read before `StyleSheet.create` below, which uses them as soon as the module
 * loads.
 */
const { baseDarkTextColorWithOpacity: faded, semiBoldFontWeight, white } = baseStyleGuide;
/**
 * Shared by the badge's ring and both of its words, so that they change together.
 */
const GOLD = '#cba146';

/**
 * The badge is a circle because its radius of 55 is half of its 110 sides; a new size needs a new
 * radius. `benefit` gets its two columns from the width of 50% together with `flexWrap`, so a gap
 * between the columns would push the second one onto a new row. The button's `alignSelf` overrides
 * the centring of the sheet, which would otherwise shrink it to its content.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 16, backgroundColor: white },
  badge: {
    width: 110,
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: GOLD,
    borderRadius: 55,
  },
  badgeTitle: { marginTop: 4, fontSize: 14, fontWeight: baseStyleGuide.boldFontWeight, color: GOLD },
  badgeText: { fontSize: 8, letterSpacing: 2, color: GOLD },
  title: { fontSize: 20, fontWeight: semiBoldFontWeight, textAlign: 'center' },
  text: { maxWidth: 420, fontSize: 14, lineHeight: 20, textAlign: 'center', color: faded(0.6) },
  benefits: { flexDirection: 'row', flexWrap: 'wrap' },
  benefit: { width: '50%', alignItems: 'center', gap: 6, padding: 12 },
  benefitTitle: { fontSize: 14, fontWeight: semiBoldFontWeight, textAlign: 'center' },
  benefitText: { fontSize: 12, lineHeight: 17, textAlign: 'center', color: faded(0.6) },
  button: { alignSelf: 'stretch' },
});
