/*
 * Shows one of two bodies, chosen from the store: a club member gets the account, a logged-in user
 * outside the club gets the club's introduction, and for anyone else the scroll area stays empty.
 * The page component makes the dispatches for logging out and for joining, and hands the log-out
 * callback down to the account body. The tier card and the vouchers are drawn from the member
 * record in the store, so a change there redraws them; the one piece of local state is whether the
 * benefits modal is open. The footer and the busy cover stand outside that choice.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { acrossWindow, Centred, WidePage } from '#/components/Centred';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { enableTarlaClub, logoutCurrentUser } from '#/features/App/model/actions';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { EnterIcon, Login, RightChveron, TarlaClubAssistActive, Transaction } from '#/icons';
import { useBackButton } from '#/platform/backButton';
import { takeLostFocus } from '#/platform/focus';
import { navigation } from '#/platform/navigation';
import { usePageTitle } from '#/platform/pageTitle';
import { ScrollArea } from '#/platform/ScrollArea';
import { Footer } from '#/shared/Footer';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { useWholeBalance } from '#/shared/useWholeBalance';
import { FeatureConfigContext } from '#/utils/appContexts';
import { isClubMember } from '#/utils/clubMember';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { gradient } from '#/utils/gradient';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ClubInfo } from '../ClubInfo';
import { fromClub } from '../model/memberPages';
import { vouchersOf } from '../model/rules/clubVouchers';
import { selectIsMemberUpdating, selectProfile } from '../model/selectors';
import { BenefitsModal } from './BenefitsModal';
import { ClaimSection } from './ClaimSection';
import { PointsSection } from './PointsSection';
import { TierCard } from './TierCard';
import { VoucherCards } from './VoucherCards';

/**
 * The safe area and the header band both take this pair in the same order, so the strip at the
 * window's edge matches the band below it.
 */
const DARK = '#111111';
const LESS_DARK = '#333333';

/**
 * The link carries fromClub as its navigation state, so the opened page can tell where the visit
 * began. The transactions link in Rows does the same, while the contact link goes without it.
 */
const Title = () => (
  <>
    <Text ref={takeLostFocus} role="heading" aria-level={1} style={styles.title}>
      TarlaClub Account
    </Text>
    <Link to="/profile/edit" state={fromClub} style={styles.profile}>
      <Login width={16} height={16} />
      <Text style={styles.profileText}>My Profile</Text>
    </Link>
  </>
);

const Rows = () => (
  <>
    <Link to="/profile/transactions" state={fromClub} style={styles.row}>
      <Transaction width={30} height={30} viewBox="0 0 26 26" />
      <View style={styles.rowWords}>
        <Text style={styles.rowTitle}>Transactions</Text>
        <Text style={styles.rowText}>View all your TarlaClub transactions</Text>
      </View>
      <RightChveron width={7} height={12} />
    </Link>
    <Link to="/#contactUs" style={styles.row}>
      <TarlaClubAssistActive width={30} height={30} />
      <Text style={[styles.rowTitle, styles.rowWords]}>{'TarlaClub Assist '}</Text>
      <RightChveron width={7} height={12} />
    </Link>
  </>
);

function Account({ logOut }: { logOut: () => void }) {
  const member = useSelector(selectCurrentUserInfo);
  const [isShowingBenefits, setIsShowingBenefits] = useState(false);
  // The member record may come without clubInfo or without a wallet. The wallet is then undefined,
  // which drops the points section and hands the modal an undefined tier.
  const wallet = member.clubInfo?.clubWalletInfo;
  // A tier counts when getClubStatusInfo returns something for it, so a missing or empty
  // Current_Tier gives false. The same flag decides both the points section and the overlap of the
  // sections with the band, which keeps the two in step.
  const isClubUp = Boolean(wallet?.Current_Tier && getClubStatusInfo(wallet.Current_Tier));
  return (
    <>
      <View style={styles.band}>
        <WidePage value>
          <Centred style={styles.header}>
            <Title />
          </Centred>
        </WidePage>
        <Centred style={styles.bandContent}>
          <TierCard member={member} showBenefits={() => setIsShowingBenefits(true)} />
        </Centred>
      </View>
      <Centred style={[styles.sections, isClubUp && styles.overlapping]}>
        {wallet && isClubUp && <PointsSection wallet={wallet} />}
        <ClaimSection />
        <VoucherCards vouchers={vouchersOf(member)} />
        <Rows />
        <Touchable onPress={logOut} testID="club-log-out" style={[styles.row, styles.logOut]}>
          <EnterIcon width={14} height={12} />
          <Text style={styles.rowTitle}>Log Out</Text>
        </Touchable>
      </Centred>
      {isShowingBenefits && (
        <BenefitsModal currentTier={wallet?.Current_Tier} close={() => setIsShowingBenefits(false)} />
      )}
    </>
  );
}

/**
 * The hooks run on each render whichever body is shown. That includes the useContext inside the
 * JSX, which may stand there because it is outside the conditional parts.
 */
export default function ClubProfilePage() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isInClub = isClubMember(useSelector(selectCurrentUserInfo));
  const isUpdating = useSelector(selectIsMemberUpdating);
  // A loading flag, not a PNR. It raises the busy cover and also picks its title, so when a claim
  // and a member update run together the claim's wording is shown.
  const { claimPnr } = useSelector(selectProfile).loading;
  const logOut = () => dispatch(logoutCurrentUser());
  usePageTitle('TarlaClub Account');
  useWholeBalance();
  useBackButton(navigation.goBack);
  return (
    <View style={styles.page}>
      {safeArea.renderSafeAreaView(DARK, LESS_DARK)}
      <ScrollArea role="main" keyboardShouldPersistTaps="handled" contentContainerStyle={acrossWindow}>
        {isInClub && <Account logOut={logOut} />}
        {isLoggedIn && !isInClub && <ClubInfo onCustomerClubSelect={() => dispatch(enableTarlaClub())} />}
      </ScrollArea>
      <Footer selectedId="tarlaclub" featureConfig={useContext(FeatureConfigContext)} />
      <BusyCover isBusy={isUpdating || claimPnr} title={claimPnr ? 'Submitting PNR claim' : undefined} />
    </View>
  );
}

const { appBackgroundColor, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * With a known tier, the margin of -46 pulls the sections up into the band's bottom padding of 50.
 * Their own padding of 16 then starts the first card 30 inside the band, which leaves 20 below the
 * tier card. Without a tier the first card starts 16 below the band. Changing one of these three
 * numbers shifts that gap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appBackgroundColor },
  band: gradient(DARK, LESS_DARK),
  bandContent: { paddingHorizontal: 16, paddingBottom: 50 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
  },
  title: { fontSize: 18, fontWeight: semiBoldFontWeight, color: white },
  profile: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56 },
  profileText: { fontSize: 13, color: white },
  sections: { gap: 12, padding: 16 },
  overlapping: { marginTop: -46 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, borderRadius: 8, backgroundColor: white },
  rowWords: { flex: 1, gap: 4 },
  rowTitle: { fontSize: 14, fontWeight: semiBoldFontWeight },
  rowText: { fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  logOut: { justifyContent: 'center' },
});
