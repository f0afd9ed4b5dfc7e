import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { EmailTicketIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Sends the ticket to the travellers' e-mail address. */
export const EmailOrATCTicket = ({ onEmailPress }: { onEmailPress: () => void }) => (
  <Touchable onPress={onEmailPress} testID="email-ticket" style={styles.row}>
    <EmailTicketIcon width={14} height={11} fill={baseStyleGuide.secondaryColor} />
    <Text style={styles.text}>Email Ticket</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 14,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
  },
  text: { color: baseStyleGuide.sharonRoseApproxColor, fontWeight: baseStyleGuide.semiBoldFontWeight },
});
