/*
 * Shows the profile page: a banner with the member's name, a list of rows leading to the member
 * pages, and the footer. `profileTabs` decides which rows exist from the login state and the
 * loyalty switch, and `open` decides what a press does. The banner and the rows read the current
 * user from the store themselves, so the page passes them no member data. The header button logs
 * in or out to match the same login state.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { enableTarlaClub, logoutCurrentUser } from '#/features/App/model/actions';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { TarlaClubIconChevron, UserLineIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { Footer } from '#/shared/Footer';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import { useWholeBalance } from '#/shared/useWholeBalance';
import { FeatureConfigContext } from '#/utils/appContexts';
import { isClubMember } from '#/utils/clubMember';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { clubStanding, profileTabs } from '../model/rules/profileTabs';
import { selectIsMemberUpdating } from '../model/selectors';
import { leaveSignIn } from '../model/signInFlow';
import { CheckInPicture, PointsPicture, VoucherRowPicture } from '../pictures';

/**
 * Derived from what `profileTabs` returns, so the ids handled below follow that list.
 */
type Tab = ReturnType<typeof profileTabs>[number];

/**
 * Used by the header button and by rows pressed while logged out. It passes `/` as the place to go
 * on to, not the row that was pressed.
 */
const signIn = () => navigation.push('/profile/sign-in', { redirectTo: '/' });

/**
 * There is no default picture, so an id added to `profileTabs` needs its own case here.
 */
function TabPicture({ id }: { id: Tab['id'] }) {
  switch (id) {
    case 'club':
      return <TarlaClubIconChevron width={30} height={27} viewBox="0 0 20 18" />;
    case 'edit':
      return <UserLineIcon width={26} height={26} viewBox="0 0 20 20" fill={baseStyleGuide.primaryColor} />;
    case 'vouchers':
      return <VoucherRowPicture width={30} height={30} />;
    case 'transactions':
      return <PointsPicture width={30} height={30} />;
    case 'claims':
      return <CheckInPicture width={30} height={30} />;
  }
}

/**
 * The presence of `name` settles both lines, so a guest sees the two invitations together. A
 * member with a name but no email address gets an empty second line, not the guest text.
 */
function Banner() {
  const { name, emailAddresses } = useSelector(selectCurrentUserInfo);
  return (
    <View style={styles.banner}>
      <Centred style={styles.bannerContent}>
        <View style={styles.avatar}>
          <UserLineIcon width={44} height={44} viewBox="0 0 20 20" fill={baseStyleGuide.primaryColor} />
        </View>
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={styles.name}>
            {name ? `${name.first} ${name.last}` : 'Welcome Guest'}
          </Text>
          <Text style={styles.email}>{name ? emailAddresses?.[0]?.email : 'Login to view your details'}</Text>
        </View>
      </Centred>
    </View>
  );
}

function Row({ id, text, subText, open }: Tab & { open: () => void }) {
  const member = useSelector(selectCurrentUserInfo);
  // Only the club row asks for a standing. The others keep `undefined`, which leaves them with
  // their own `subText` and no pill.
  const standing = id === 'club' ? clubStanding(member) : undefined;
  // The standing's text replaces `subText` unless it is null or undefined. The pill needs a
  // `balance`, whose colours are spread into the first arguments of `gradient`, so they must be
  // exactly a start and an end for the direction to land in third place.
  return (
    <Touchable onPress={open} testID={`profile-${id}`} style={styles.row}>
      <View style={styles.picture}>
        <TabPicture id={id} />
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{text}</Text>
        <Text style={styles.subText}>{standing?.text ?? subText}</Text>
      </View>
      {standing?.balance && (
        <View style={[styles.pill, gradient(...standing.balance.colors, 'to bottom')]}>
          <Text style={styles.points}>{standing.balance.points}</Text>
        </View>
      )}
    </Touchable>
  );
}

/** The ways to all that a member has. */
export default function UserInfoPage() {
  const dispatch = useDispatch();
  const { disablePrepaymentLoyalty } = useContext(FeatureConfigContext);
  const member = useSelector(selectCurrentUserInfo);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isUpdating = useSelector(selectIsMemberUpdating);
  const logOut = () => dispatch(logoutCurrentUser());
  // Called for its effect alone; nothing it may return is used here. As a hook it must run on each
  // render, whatever the login state.
  useWholeBalance();

  // The order of the tests matters. A guest is sent to sign in whichever row was pressed, and a
  // logged-in user outside the club starts joining it from the club row instead of opening a page.
  // A club member's press on that row does nothing while loyalty is disabled. All remaining
  // presses open the row's page, with `/profile` as the way back.
  const open = ({ id, redirectUrl }: Tab) => {
    if (!isLoggedIn) signIn();
    else if (id === 'club' && !isClubMember(member)) dispatch(enableTarlaClub());
    else if (id !== 'club' || !disablePrepaymentLoyalty) navigation.push(redirectUrl, { backLink: '/profile' });
  };

  // Label and handler are chosen together, so the button can't say one thing and do the other.
  const action = isLoggedIn ? { text: 'Logout', cb: logOut } : { text: 'Log In', cb: signIn };
  // Each row gets an `open` bound to its own tab, so a row needs to know nothing of login or
  // membership. The busy cover lies over the page while the member's data is being updated.
  return (
    <Page title="Profile" goBack={leaveSignIn} backButtonTestID="profile-section" action={action} style={styles.page}>
      <Banner />
      <PageContent contentContainerStyle={styles.rows}>
        {profileTabs(isLoggedIn, disablePrepaymentLoyalty).map((tab) => (
          <Row {...tab} key={tab.id} open={() => open(tab)} />
        ))}
      </PageContent>
      <Footer selectedId="profile" />
      <BusyCover isBusy={isUpdating} />
    </Page>
  );
}

const { baseDarkTextColorWithOpacity: faded, primaryColor, primaryColorFirstShade, white } = baseStyleGuide;

/**
 * The rows are white and 1 apart, so the page background shows between them as thin dividers. The
 * avatar's radius of 40 is half its side of 80, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  banner: gradient(primaryColor, primaryColorFirstShade),
  bannerContent: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  avatar: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: white,
  },
  name: { fontSize: 18, fontWeight: baseStyleGuide.semiBoldFontWeight, color: white },
  email: { fontSize: 13, color: baseStyleGuide.baseLightTextColorWithOpacity(0.8) },
  rows: { gap: 1, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, backgroundColor: white },
  picture: { width: 30, alignItems: 'center' },
  words: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: baseStyleGuide.semiBoldFontWeight },
  subText: { fontSize: 12, lineHeight: 17, color: faded(0.6) },
  pill: { paddingVertical: 5, paddingHorizontal: 10, borderRadius: 12 },
  points: { fontSize: 12, fontWeight: baseStyleGuide.semiBoldFontWeight, color: white },
});
