/*
 * Asks the guest how to get in touch and offers a call, a WhatsApp chat or a mail. The addresses
 * are put together once, when the module loads, from contactUs. The dialog keeps no state: the
 * owner passes isOpen, and choosing a way, cancelling or dismissing the modal all end in the same
 * close callback.
 */
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

const { reservationNumbers, emailId } = contactUs;
/**
 * The first number in the list serves both the call and the chat. The list must not be empty, or
 * loading this module throws.
 */
const { tel } = reservationNumbers[0];

/**
 * The chat address wants the number without its plus sign, so '+123' becomes '123'; the tel
 * address keeps it. The message is encoded because it travels in the query: 'Hi, I' turns into
 * 'Hi%2C%20I'. The whole entry is spread into Link, so a new field here becomes a prop there.
 */
const ways = [
  { label: 'Call Support', to: `tel:${tel}`, target: '_self' },
  {
    label: 'WhatsApp',
    to: `https://wa.me/${tel.replace('+', '')}?text=${encodeURIComponent('Hi, I need help with Velora')}`,
  },
  { label: 'Email', to: `mailto:${emailId}?subject=Customer%20Support%20Request`, target: '_self' },
];

type Props = { isOpen: boolean; close: () => void };

export const HelpDialog = ({ isOpen, close }: Props) => (
  <CustomModal visible={isOpen} onClose={close} title="Need Help?">
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          Need Help?
        </Text>
        <Text style={styles.text}>Miss Aria is here to help! How would you like to contact us?</Text>
        {ways.map((way) => (
          <Link key={way.label} {...way} external onClickHandler={close} style={styles.choice}>
            <Text style={styles.way}>{way.label}</Text>
          </Link>
        ))}
        <Touchable onPress={close} style={styles.choice}>
          <Text style={styles.cancel}>Cancel</Text>
        </Touchable>
      </View>
    </View>
  </CustomModal>
);

const { semiBoldFontWeight } = baseStyleGuide;

const styles = StyleSheet.create({
  card: {
    width: 290,
    padding: 20,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
  },
  title: { marginBottom: 6, fontSize: baseStyleGuide.mediumFontSize, fontWeight: semiBoldFontWeight },
  text: { marginBottom: 10, fontSize: 14, lineHeight: 20, color: baseStyleGuide.darkGrey },
  choice: { alignItems: 'center', paddingVertical: 12, borderTopWidth: 1, borderColor: baseStyleGuide.borderColor },
  way: { color: baseStyleGuide.primaryColor, fontSize: baseStyleGuide.pseudoMediumFontSize },
  cancel: { fontSize: baseStyleGuide.pseudoMediumFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
