/*
 * Shows a dialog that points the traveller to the ordinary seat choice instead. It holds no state:
 * the caller decides when it is open, and has to set isOpen to false in onClose for it to go away.
 */
import { StyleSheet } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Dialog } from '../Dialog';
import { pictureOf } from '../pictures';

/** A row of the bundle takes one infant, and there are not rows enough. */
export const InfantSeatNotice = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <Dialog title="TMAX seat are not available with infant" isOpen={isOpen} onClose={onClose}>
    <Image source={{ uri: pictureOf('preferred-seats') }} style={styles.picture} alt="" />
    <Text style={styles.text}>Please select seats from choose your seats option.</Text>
  </Dialog>
);

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 2 }, text: { textAlign: 'center' } });
