/*
 * Draws the membership card in the colours of the member's tier, with a line below it that leads
 * to the benefits of all tiers. Everything shown comes from the `member` prop, and the tier's look
 * from `getClubStatusInfo`. Without a tier that can be looked up, a message replaces both the card
 * and the line, so `showBenefits` can't be called from here then. Opening the benefits is left to
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChevron } from '#/icons';
import type { UserInfo } from '#/types/user';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { TierFrame, TierLogo } from './TierFrame';

type Props = { member: UserInfo; showBenefits: () => void };

/** The member's card of the club. */
export function TierCard({ member: { name, clubInfo }, showBenefits }: Props) {
  // The empty object lets the destructuring succeed for a member without club data or wallet; both
  // values are then undefined.
  const { Current_Tier, TierExpiryDate } = clubInfo?.clubWalletInfo ?? {};
  // Undefined in two cases, a wallet without a tier and a tier that the lookup doesn't know. The
  // line below treats them alike.
  const tier = Current_Tier ? getClubStatusInfo(Current_Tier) : undefined;
  if (!tier) return <Text style={styles.down}>Sorry! Tarla Club service is down at the moment.</Text>;

  // The first name's initial and the whole last name: 'Ann' and 'Lee' give 'A LEE'. If the first
  // part is empty, `trim` removes the space that would lead the text.
  const owner = `${name?.first.charAt(0) ?? ''} ${name?.last ?? ''}`.trim().toUpperCase();
  return (
    <>
      <TierFrame tier={tier}>
        <View style={styles.line}>
          <TierLogo tier={tier} />
          <Text style={styles.tier}>{tier.text}</Text>
        </View>
        <Text style={styles.number}>{clubInfo?.clubUserInfo?.MobileNumber}</Text>
        <View style={styles.line}>
          <Text style={styles.owner}>{owner}</Text>
          <View style={styles.valid}>
            <Text style={styles.validWords}>{'VALID\nTHRU'}</Text>
            <Text style={styles.owner}>{dateUtils.format(TierExpiryDate, 'DD/MM/YY')}</Text>
          </View>
        </View>
      </TierFrame>
      <View style={styles.line}>
        <View style={styles.glance}>
          <Text style={styles.glanceTitle}>All tiers at a glance</Text>
          <Text style={styles.glanceText}>The higher the tier, the bigger the benefits</Text>
        </View>
        <Touchable onPress={showBenefits} hitSlop={12} testID="view-benefits" style={styles.benefits}>
          <Text style={styles.glanceTitle}>View Benefits</Text>
          <RightChevron width={6} height={10} fill="#fff" />
        </Touchable>
      </View>
    </>
  );
}

const { semiBoldFontWeight, white } = baseStyleGuide;

/**
 * The words on the card and those below it are all white or nearly so, which means that the parent
 * has to provide a dark background for the line and for the message.
 */
const styles = StyleSheet.create({
  down: { paddingVertical: 24, color: white, fontSize: 14, textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  tier: { fontSize: 18, fontWeight: semiBoldFontWeight, color: white },
  number: { fontSize: 22, letterSpacing: 3, color: white },
  owner: { fontSize: 14, fontWeight: semiBoldFontWeight, color: white },
  valid: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  validWords: { fontSize: 8, lineHeight: 10, color: white },
  glance: { flexShrink: 1, gap: 4 },
  glanceTitle: { fontSize: 13, fontWeight: semiBoldFontWeight, color: white },
  glanceText: { fontSize: 11, color: baseStyleGuide.baseLightTextColorWithOpacity(0.7) },
  benefits: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
