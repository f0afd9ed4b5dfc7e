/*
 * Shows a card that sends travel agents to a login page on the web site, outside the app's own
 * routes. The address is built from the configured site URL, and a press on the link is also
 * reported to analytics. The line break in the text sits inside a string because JSX would turn a
 * plain one into a space.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { trackEvent } from '#/utils/analytics/trackEvent';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Traveller } from './Traveller';

/**
 * Reports one press to two analytics services, each with its own field names. The page name is
 * fixed as `Sign In`, so a card placed on another page would still be counted under that one.
 */
function trackAgentLogin() {
  trackEvent('msiteClick', { clickCategory: 'Agent Login', clickAction: 'Click' });
  trackAdobeEvent.updateDigitalDataWithParams({ pgPgInfoPageName: 'Sign In', adobeEvent: 'Travel_Agent_Login' });
}

/** Shows registered travel agents to their own sign-in page. */
export const TravelPartners = () => (
  <View style={styles.card}>
    <View style={styles.words}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Travel Partners
      </Text>
      <Text style={styles.text}>
        {'If you’re a registered travel agent or partner\nwith Velora, kindly login below'}
      </Text>
      <Link
        to={`${settings.webSiteUrl}/loginAgent.aspx`}
        external
        onClickHandler={trackAgentLogin}
        testID="agent-login"
        style={styles.button}
      >
        <Text style={styles.label}>Agent Login</Text>
      </Link>
    </View>
    <Traveller width={100} height={100} />
  </View>
);

const { baseDarkTextColorWithOpacity, defaultBorderRadius, defaultPadding, secondaryColor } = baseStyleGuide;

/**
 * `words` may shrink, so on a narrow screen the text wraps while the picture keeps its width of
 * 100. `alignItems` keeps the button as wide as its label instead of stretching it across the
 * column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  words: { flexShrink: 1, alignItems: 'flex-start', gap: 8 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  text: { fontSize: 12, lineHeight: 18, color: baseDarkTextColorWithOpacity(0.6) },
  button: {
    marginTop: 4,
    paddingVertical: 8,
    paddingHorizontal: defaultPadding,
    borderWidth: 1,
    borderColor: secondaryColor,
    borderRadius: defaultBorderRadius,
  },
  label: { fontSize: 14, fontWeight: baseStyleGuide.semiBoldFontWeight, color: secondaryColor },
});
