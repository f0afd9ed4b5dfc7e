/*
 * Shows the account end of the header: login and signup for a guest, or a button with name and
 * points that opens a menu for a member. The choice follows the logged-in selector, so a change in
 * the store swaps the two without any work here. The menu keeps its open state locally, takes its
 * pages from a shared list and puts their urls behind the club address, which comes from the meta
 * information or else from the settings.
 */
import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { HoverableView } from '#/components/HoverableView';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { logoutCurrentUser } from '#/features/App/model/actions';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { DownArrowIcon, EnterIconDark, Login } from '#/icons';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { settings } from '#/utils/settings';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { UserContentListItems } from '../UserContentListItems';
import { unrolled } from './MenuDropdown';

/**
 * Passes the home path along as the place to return to.
 */
const signIn = () => navigation.push('/profile/sign-in', { redirectTo: '/' });

/**
 * Login moves within the app, while Signup is an external link to the club's site.
 */
function Guest() {
  const { tarlaClubUrl = settings.clubUrl } = useContext(MetaInfoContext);
  return (
    <View style={styles.guest}>
      <Touchable onPress={signIn} testID="home-login" style={styles.signIn}>
        <Login width={20} height={20} viewBox="0 0 16 16" />
        <Text style={styles.light}>Login</Text>
      </Touchable>
      <View style={styles.divider} />
      <Link to={`${tarlaClubUrl}/signup`} external testID="test-id-Signup">
        <Text style={styles.light}>Signup</Text>
      </Link>
    </View>
  );
}

/**
 * Takes the icon as a finished element, so that the page links and Log Out, whose icons differ in
 * size and colour, share one row.
 */
const MenuRow = ({ icon, label }: { icon: ReactNode; label: string }) => (
  <HoverableView onHover={styles.hoveredRow} style={styles.row}>
    {icon}
    <Text style={styles.rowText}>{label}</Text>
  </HoverableView>
);

function Member() {
  const dispatch = useDispatch();
  // With this set, each page link leads to '/' within the app. Otherwise it is external, the club
  // address followed by the row's url, such as '/dashboard'.
  const { disableTarlaClubDashboard } = useContext(FeatureConfigContext);
  const { tarlaClubUrl = settings.clubUrl } = useContext(MetaInfoContext);
  const { name, clubInfo } = useSelector(selectCurrentUserInfo);
  // The button toggles this, and a press outside or on a page link clears it. Log Out leaves it
  // alone: the state goes with the whole component once the selector reports nobody logged in.
  const [isOpen, setIsOpen] = useState(false);
  // Sets false instead of toggling, so a second call does no harm; the links get it under two
  // props, onClick and onClickHandler.
  const close = () => setIsOpen(false);
  // A missing name becomes an empty string before it is formatted. The badge takes its letter with
  // charAt, which gives an empty string for an empty name and does not throw.
  const firstName = stringFormatting.camelize(name?.first ?? '');
  // A member without club data gets through the optional chain, and a falsy result of the
  // formatting becomes 0, so the line then reads "0 TC Points".
  const points = stringFormatting.getCurrencyFormatting(clubInfo?.clubWalletInfo?.AvailableLoyaltyPoints) || 0;

  return (
    <Dropdown visible={isOpen} onOutsideClickHandler={close}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} testID="home-login" style={styles.member}>
        <Text style={styles.badge} aria-hidden>
          {firstName.charAt(0).toUpperCase()}
        </Text>
        <View>
          <Text style={styles.light} numberOfLines={1}>{`Hi ${firstName}`}</Text>
          <Text style={styles.points}>{`${points} TC Points`}</Text>
        </View>
        <View style={[styles.chevron, isOpen && styles.turnedChevron]}>
          <DownArrowIcon width={10} height={6} fill={baseStyleGuide.white} />
        </View>
      </Touchable>
      <DropdownContent visible={isOpen} noTopArrow isAtRight extStyles={{ container: styles.panel }}>
        <View style={unrolled(MENU_HEIGHT)}>
          {UserContentListItems.map(({ id, label, url, Icon, viewBox }) => (
            <Link
              key={id}
              {...(disableTarlaClubDashboard ? { to: '/' } : { to: tarlaClubUrl + url, external: true })}
              onClick={close}
              onClickHandler={close}
              testID={`test-id-${id}`}
            >
              <MenuRow
                label={label}
                icon={<Icon width={20} height={20} viewBox={viewBox} fill={baseStyleGuide.primaryColor} />}
              />
            </Link>
          ))}
          <Touchable onPress={() => dispatch(logoutCurrentUser())} testID="site-log-out">
            <MenuRow label="Log Out" icon={<EnterIconDark width={20} height={14} viewBox="-2 0 20 14" />} />
          </Touchable>
        </View>
      </DropdownContent>
    </Dropdown>
  );
}

/** Signs in, or greets the member with their points and pages. */
export const MemberBlock = () => (useSelector(selectIsLoggedIn) ? <Member /> : <Guest />);

/**
 * Four rows of 44: the three pages and Log Out. The unrolling panel clips what goes beyond, so
 * another page in the list needs 44 more here.
 */
const MENU_HEIGHT = 176;

const { primaryBtnFontSize, pseudoMediumFontSize, smallFontSize, white } = baseStyleGuide;

/**
 * The badge is a circle because its radius of 12.5 is half of both its width and its line height,
 * 25; the three change together. The transition stands on the plain chevron style, which is
 * applied in both states, so the half turn is animated on opening and on closing.
 */
const styles = StyleSheet.create({
  guest: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  signIn: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  light: { maxWidth: 140, color: white, fontSize: primaryBtnFontSize },
  divider: { width: 2, height: 16, backgroundColor: white },
  member: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  badge: {
    width: 25,
    borderRadius: 12.5,
    backgroundColor: white,
    color: baseStyleGuide.primaryColor,
    fontSize: primaryBtnFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    lineHeight: 25,
    textAlign: 'center',
  },
  points: { color: white, fontSize: smallFontSize },
  chevron: { transitionProperty: 'transform', transitionDuration: '0.3s' },
  turnedChevron: { transform: [{ rotate: '180deg' }] },
  panel: { width: 230, paddingVertical: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, height: 44, paddingHorizontal: 18 },
  hoveredRow: { backgroundColor: '#fff2f2' },
  rowText: { fontSize: pseudoMediumFontSize },
});
