import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { UpdatedBookingIcon } from '#/icons';
import { Dialog } from '../Dialog';

/** Money is owed to the traveller. */
export const RefundNotice = ({ isOpen, onDone }: { isOpen: boolean; onDone: () => void }) => (
  <Dialog title="Booking Updated" isOpen={isOpen} onClose={onDone}>
    <View style={styles.icon}>
      <UpdatedBookingIcon width={45} height={60} />
    </View>
    <Text style={styles.text}>
      Request for refund has been successfully initiated. The amount will be refunded within 7-10 working days towards
      same mode of payment or to Travel Agency account for bookings made through Agency.
    </Text>
    <CButton actionText="Done" onPress={onDone} />
  </Dialog>
);

const styles = StyleSheet.create({ icon: { alignItems: 'center' }, text: { textAlign: 'center' } });
