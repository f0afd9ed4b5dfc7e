import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import type { IconComponent } from '#/icons/CreateIcon';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ClubCardPicture, PointsPicture, UpgradePicture, VoucherPicture } from './pictures/clubPictures';
import { Section, SectionTitle } from './Section';

function ClubCard() {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <View style={styles.card}>
      <View style={styles.cardPicture}>
        <ClubCardPicture width="100%" height="100%" aspectRatio="xMaxYMid slice" />
      </View>
      <Text style={[styles.pitch, isDesktop && styles.desktopPitch]}>
        Join our frequent flyer program and enjoy unmatched rewards, added comforts and exclusive privileges.
      </Text>
      <Link to={settings.clubUrl} external style={styles.moreButton}>
        <Text style={styles.moreLabel}>Know More</Text>
      </Link>
    </View>
  );
}

function Benefit({ lines, Picture }: { lines: string; Picture: IconComponent }) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const size = isDesktop ? 60 : 50;
  return (
    <View style={styles.benefit}>
      <Picture width={size} height={size} />
      <Text style={[styles.benefitText, isDesktop && styles.desktopBenefitText]}>{lines}</Text>
      <View style={styles.rule} />
    </View>
  );
}

function Membership() {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <>
      <Text role="heading" aria-level={3} style={[styles.memberTitle, isDesktop && styles.desktopMemberTitle]}>
        As a member you get access to
      </Text>
      <View style={styles.benefits}>
        <Benefit lines={'Free\nFlight Vouchers'} Picture={VoucherPicture} />
        <Benefit lines={'Earn\nTC Points'} Picture={PointsPicture} />
        <Benefit lines={'Complimentary\nUpgrades'} Picture={UpgradePicture} />
      </View>
      <Link to={`${settings.clubUrl}/signup`} external style={styles.joinButton}>
        <Text style={styles.joinLabel}>Join TarlaClub</Text>
      </Link>
    </>
  );
}

/** Invites to the loyalty club; members see the same. */
export function TarlaClubSec() {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <Section>
      <View style={isDesktop ? styles.columns : styles.stack}>
        <View style={[styles.stack, isDesktop && styles.column]}>
          <SectionTitle title="TarlaClub Loyalty Program" />
          <ClubCard />
        </View>
        <View style={[styles.stack, isDesktop && styles.column]}>
          <Membership />
        </View>
      </View>
    </Section>
  );
}

const { boldFontWeight, primaryColor, semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 20 },
  column: { flex: 1 },
  stack: { gap: 12 },
  card: {
    flexGrow: 1,
    minHeight: 150,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: '#ffe9cf',
    boxShadow: `0 0 8px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.15)}`,
    overflow: 'hidden',
  },
  cardPicture: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 358 },
  pitch: { width: '60%', maxWidth: 340, fontSize: 14, lineHeight: 20 },
  desktopPitch: { fontSize: 15, lineHeight: 22, fontWeight: semiBoldFontWeight },
  moreButton: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: primaryColor,
    backgroundColor: white,
  },
  moreLabel: { color: primaryColor, fontSize: 14 },
  memberTitle: { fontSize: baseStyleGuide.largeFontSize, fontWeight: boldFontWeight, textAlign: 'center' },
  desktopMemberTitle: { fontSize: 22, textAlign: 'left' },
  benefits: { flexDirection: 'row', marginHorizontal: -8 },
  benefit: { flex: 1, alignItems: 'center', gap: 10 },
  benefitText: { fontSize: 14, textAlign: 'center' },
  desktopBenefitText: { fontWeight: semiBoldFontWeight },
  rule: { width: 30, height: 2, backgroundColor: primaryColor },
  joinButton: {
    alignSelf: 'center',
    marginTop: 4,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: baseStyleGuide.secondaryColor,
  },
  joinLabel: { color: white, fontSize: 14, fontWeight: semiBoldFontWeight },
});
