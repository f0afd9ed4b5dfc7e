/*
 * Shows a sentence with a link to the page about special assistance.
 */
import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Put together once when the module loads, so the settings must hold the base address by then. It
 * is both the target of the link and its visible text.
 */
const PAGE = `${settings.staticPagesUrl}/SpecialAssistance.aspx`;

/** Travellers with a wheelchair may be asked whether they are fit to fly. */
export const FitnessGuidelines = () => (
  <Text style={styles.text}>
    Visit:{' '}
    <LinkText external to={PAGE} style={styles.link}>
      {PAGE}
    </LinkText>{' '}
    to understand the Fitness to Fly Guidelines and documents required for travel, if any.
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.boulderApproxColor },
  link: { color: baseStyleGuide.sharonRoseApproxColor },
});
