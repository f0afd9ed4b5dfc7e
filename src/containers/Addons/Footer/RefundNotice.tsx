/*
 * Tells the traveller about a refund in a dialog with a single button.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { UpdatedBookingIcon } from '#/icons';
import { Dialog } from '../Dialog';
import { refundNotice } from '../model/texts';

/**
 * `onDone` answers both the button and the dialog's cross. `isOpen` and `onClose` pass through to
 * the dialog unchanged, so the parent has to handle both ways out.
 */
type Props = { isOpen: boolean; onDone: () => void; onClose: () => void };

/** Money is owed to the traveller. */
export const RefundNotice = ({ onDone, ...dialog }: Props) => (
  <Dialog {...dialog} title="Booking Updated" onCross={onDone}>
    <View style={styles.icon}>
      <UpdatedBookingIcon width={45} height={60} />
    </View>
    <Text style={styles.text}>{refundNotice}</Text>
    <CButton actionText="Done" onPress={onDone} />
  </Dialog>
);

const styles = StyleSheet.create({ icon: { alignItems: 'center' }, text: { textAlign: 'center' } });
