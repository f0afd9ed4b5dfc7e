/*
 * Draws the bottom tab bar for flights, trips and the club. `createTabs` lists the tabs and lets a
 * feature flag decide where trips lead, and `FooterTab` draws each one and settles how it opens.
 * For a signed-in member whose club address is known, the club tab leads to the dashboard instead
 * of the sign-in page: through `openClubPage` in the native apps, through an external link on the
 * web.
 */
import { Platform, StyleSheet } from 'react-native';
import { Centred, WidePage } from '#/components/Centred';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { UserTokenDetails } from '#/features/App/model/types';
import { trackClickEventOnHomePage } from '#/features/Home/model/clickAnalytics';
import { FlightsIcon, MyTripsIcon, ProfileIcon } from '#/icons';
import type { IconComponent } from '#/icons/CreateIcon';
import { SafeAreaView } from '#/platform/SafeAreaView';
import type { FeatureConfig, MetaInfo } from '#/types/config';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { openClubPage } from './openClubPage';

type Props = {
  selectedId?: string;
  isLoggedIn?: boolean;
  metaInfo?: MetaInfo;
  featureConfig?: FeatureConfig;
  userTokenDetails?: UserTokenDetails;
};

/**
 * A `viewBox` with a negative start moves the drawing inwards: "-1.5 -2 25 20" shifts it 1.5 units
 * right and 2 down.
 */
type Tab = {
  id: string;
  label: string;
  Icon: IconComponent;
  /** Centres the icon in its 25 by 20 units. */
  viewBox: string;
  to: string;
  external?: boolean;
};

/**
 * Has the keys of a tab's target, so spreading it into a tab sets the address and `external` at
 * once.
 */
const oldTripsPage = { to: `${settings.webSiteUrl}/RetrieveBooking.aspx`, external: true };

/**
 * Only an explicit `false` sends trips to the old site. While the config or the flag is missing,
 * the tab stays in the app at `/trips`. The list is built on each render, so a config that arrives
 * later still takes effect.
 */
const createTabs = (featureConfig?: FeatureConfig): readonly Tab[] => [
  { id: 'flights', label: 'Flights', Icon: FlightsIcon, viewBox: '0 -2 25 20', to: '/' },
  {
    id: 'trips',
    label: 'Manage Bookings',
    Icon: MyTripsIcon,
    viewBox: '-1.5 -2 25 20',
    ...(featureConfig?.disableTripsRedirectionToOldSite === false ? oldTripsPage : { to: '/trips' }),
  },
  { id: 'tarlaclub', label: 'TarlaClub', Icon: ProfileIcon, viewBox: '-2.5 0 25 20', to: '/profile/sign-in' },
];

/**
 * The label itself is what gets reported, so renaming a tab also changes the value in the
 * analytics.
 */
function trackTab(label: string) {
  trackClickEventOnHomePage(label);
  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent: 'Bottom_Navigation', data: { pgBtmNavIcons: label } });
}

/**
 * `target` is what remains of the tab, its `to` and `external`. `bar` comes along whole because
 * `openClubPage` takes it too.
 */
function FooterTab({ id, label, Icon, viewBox, bar, ...target }: Tab & { bar: Props }) {
  // Without a `selectedId` the flights tab is lit; an id that fits no tab lights none.
  const { selectedId = 'flights', isLoggedIn, metaInfo } = bar;
  const { footerDisabledColorIcon, primaryColor } = baseStyleGuide;
  const isSelected = id === selectedId;
  const content = (
    <>
      <Icon width={25} height={20} viewBox={viewBox} fill={isSelected ? primaryColor : footerDisabledColorIcon} />
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </>
  );

  // Truthy only for the club tab of a signed-in member with a known address, and then it is that
  // address. In other cases the tab keeps its own target.
  const clubSite = id === 'tarlaclub' && isLoggedIn && metaInfo?.tarlaClubUrl;
  if (clubSite && Platform.OS !== 'web') {
    return (
      <Touchable role="link" onPress={() => openClubPage('My Account', '/dashboard', bar)} style={styles.tab}>
        {content}
      </Touchable>
    );
  }
  // Spread after `target` in the link, so its address replaces the sign-in page. A falsy value
  // spreads to nothing.
  const dashboard = clubSite && { to: `${clubSite}/dashboard`, external: true };
  const track = () => trackTab(label);
  return (
    <Link {...target} {...dashboard} onClick={track} onClickHandler={track} testID={`test-id-${id}`} style={styles.tab}>
      {content}
    </Link>
  );
}

/** The phone's bottom tab bar. */
export function Footer(props: Props) {
  return (
    <SafeAreaView edges={['bottom']} role="navigation" style={styles.bar}>
      <WidePage value>
        <Centred style={styles.tabs}>
          {createTabs(props.featureConfig).map((tab) => (
            <FooterTab {...tab} key={tab.id} bar={props} />
          ))}
        </Centred>
      </WidePage>
    </SafeAreaView>
  );
}

/**
 * React Native has its own shadow rules per platform, so the edge of the bar is a thin border on
 * iOS, an elevation on Android and a box shadow elsewhere.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: baseStyleGuide.white,
    ...Platform.select({
      ios: { borderTopWidth: 1, borderTopColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.1) },
      android: { elevation: 10 },
      default: { boxShadow: `0 -2px 10px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.1)}` },
    }),
  },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 8 },
  label: {
    marginTop: 5,
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.normalFontWeight,
    color: '#838383',
  },
  selectedLabel: { color: baseStyleGuide.primaryColor },
});
