/*
 * Shows a card with the hotline number and mail address meant for club members. Both come from
 * contactUs and are drawn by PhoneLink and MailLink, so a call from here is tracked like one from
 * any other PhoneLink.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Section } from '../Section';
import { MailLink, PhoneLink } from './contactLinks';

/** Members of the club have a support line of their own. */
export function ClubSupport() {
  // The number is spread into PhoneLink and so must carry both tel and label. For the mail only
  // the label is used, as the visible text and as the mailto address, so it has to be a bare
  // address and not a descriptive caption.
  const { hotlineNumber, hotlineEmail } = contactUs;
  return (
    <Section>
      <View style={styles.card}>
        <View style={styles.name}>
          <Text style={styles.club}>TarlaClub</Text>
          <Text style={styles.badge}>assist</Text>
        </View>
        <Text style={styles.line}>Dedicated customer support team (24x7)</Text>
        <Text style={styles.line}>Call us on our 24x7 Hotline number or mail us for queries and reservations:</Text>
        <View>
          <PhoneLink {...hotlineNumber} />
          <MailLink address={hotlineEmail.label} />
        </View>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: baseStyleGuide.borderRadiusLarge, backgroundColor: '#ffe9cf' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  club: {
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.superBoldFontWeight,
  },
  badge: {
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: baseStyleGuide.primaryColor,
    color: baseStyleGuide.white,
    fontSize: baseStyleGuide.extraSmallFontSize,
    lineHeight: 16,
  },
  line: { fontSize: baseStyleGuide.smallFontSize, lineHeight: 18, color: baseStyleGuide.doveGrayApproxColor },
});
