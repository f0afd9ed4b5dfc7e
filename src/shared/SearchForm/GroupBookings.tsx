/*
 * Renders a line that sends parties of more than nine passengers to an external page, whose
 * address comes from the settings.
 */
import { StyleSheet } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The explicit {' '} keeps the space before the link, which JSX would drop at the line's end.
 */
export const GroupBookings = () => (
  <Text style={styles.text}>
    For group bookings of more than 9 passengers, click{' '}
    <LinkText to={settings.groupBookingUrl} external style={styles.link}>
      here.
    </LinkText>
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: baseStyleGuide.primaryBtnFontSize, lineHeight: 20 },
  link: { color: baseStyleGuide.primaryColor },
});
