import { StyleSheet, View } from 'react-native';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { MailIconBlack, NewCallIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { homeMessages } from '../../model/texts';
import { Section } from '../Section';

const { reservationNumbers, emailId } = homeMessages.contactUs;

export const CustomerSupport = () => (
  <Section>
    <Text role="heading" aria-level={2} style={styles.title}>
      For Reservations or Customer Support:
    </Text>
    <View style={styles.line}>
      <NewCallIcon width={14} height={16} />
      <Text style={styles.text}>{reservationNumbers.map(({ label }) => label).join(' / ')}</Text>
    </View>
    <View style={styles.line}>
      <MailIconBlack width={14} height={11} />
      <LinkText to={`mailto:${emailId}`} external target="_self" style={styles.text}>
        {emailId}
      </LinkText>
    </View>
  </Section>
);

const styles = StyleSheet.create({
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 14 },
});
