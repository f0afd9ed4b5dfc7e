import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { TierFrame, TierLogo } from '#/features/Profile/ClubProfilePage/TierFrame';
import { clubPoints } from '#/features/Profile/model/rules/clubPoints';
import type { UserInfo } from '#/types/user';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { startMembers } from '../../backend/data/members';
import { Sample, Samples } from '../Sample';

const Figure = ({ label, value }: { label: string; value?: string | number | null }) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** A member's tier, points and vouchers at a glance. */
function TierSummary({ member: { clubInfo } }: { member: UserInfo }) {
  const wallet = clubInfo?.clubWalletInfo;
  const tier = clubInfo && getClubStatusInfo(wallet?.Current_Tier);
  if (!tier) return null;
  return (
    <TierFrame tier={tier}>
      <View style={styles.heading}>
        <View style={styles.tier}>
          <TierLogo tier={tier} />
          <Text style={styles.label}>
            Your are in <Text style={styles.bold}>{`${tier.text} Tier`}</Text>
          </Text>
        </View>
        <Text style={styles.badge}>{tier.text}</Text>
      </View>
      <View style={styles.figures}>
        <Figure label="TC Points" value={stringFormatting.getCurrencyFormatting(clubPoints(wallet).available)} />
        <Figure label="Vouchers" value={clubInfo.clubUserInfo?.Vouchers?.length} />
      </View>
    </TierFrame>
  );
}

const { boldFontWeight, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  tier: { gap: 8 },
  bold: { fontWeight: boldFontWeight, color: white },
  badge: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: white,
    borderRadius: 18,
    fontWeight: semiBoldFontWeight,
    color: white,
  },
  figures: { flexDirection: 'row', gap: 30 },
  label: { fontSize: 12, color: white },
  value: { fontSize: 18, fontWeight: semiBoldFontWeight, color: white },
});

const member = startMembers(new Date()).find(({ info }) => info.clubInfo)?.info;

const inTier = (Current_Tier: string): UserInfo => ({
  ...member,
  clubInfo: { ...member?.clubInfo, clubWalletInfo: { ...member?.clubInfo?.clubWalletInfo, Current_Tier } },
});

/** No page of the app has a place for it. */
export default () => (
  <Samples width={400}>
    {['Classic', 'Silver', 'Gold', 'Platinum'].map((tier) => (
      <Sample key={tier} title={tier}>
        <TierSummary member={inTier(tier)} />
      </Sample>
    ))}
  </Samples>
);
