/*
 * Draws one message in a modal: an optional icon, a heading, a text and a row of buttons. It keeps
 * no open or closed state and is visible for as long as it is mounted, so a parent closes it by no
 * longer rendering it, usually in answer to `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  icon?: ReactNode;
  title: string;
  text: string;
  /**
   * Called when `CustomModal` closes and by the Okay button. Okay stands in only for null or
   * undefined `children`; buttons passed in have to call this themselves.
   */
  onClose: () => void;
  /** The buttons, side by side; without any, one closes the dialog. */
  children?: ReactNode;
};

/** Asks or tells something about a change of the trip, in the middle of the window. */
export const ChangeDialog = ({ icon, title, text, onClose, children }: Props) => (
  <CustomModal visible onClose={onClose} title={title}>
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
      <View style={styles.card}>
        {icon}
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.buttons}>
          {children ?? <CButton actionText="Okay" onPress={onClose} customStyles={styles.okay} />}
        </View>
      </View>
    </View>
  </CustomModal>
);

/**
 * The card takes 80% of the width up to 420: in 400 it is 320 wide, and from 525 on it stays at
 * 420.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    width: '80%',
    maxWidth: 420,
    padding: 24,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
  },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight, textAlign: 'center' },
  text: { lineHeight: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, alignSelf: 'stretch', marginTop: 8 },
  okay: { width: '40%' },
});
