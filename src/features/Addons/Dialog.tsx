import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DarkCloseIcon } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  title: string;
  isOpen: boolean;
  onClose: () => void;
  /** Where the cross also leads on, which a step back never does. */
  onCross?: () => void;
  children: ReactNode;
};

/** A white card over the dimmed page, with a cross in its corner. */
export const Dialog = ({ title, isOpen, onClose, onCross = onClose, children }: Props) => (
  <CustomModal visible={isOpen} onClose={onClose} title={title}>
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter, styles.envelope]}>
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          {children}
        </ScrollView>
        <Touchable onPress={onCross} aria-label="Close" style={styles.close}>
          <DarkCloseIcon width={14} height={14} fill="none" />
        </Touchable>
      </View>
    </View>
  </CustomModal>
);

const styles = StyleSheet.create({
  envelope: { padding: 16 },
  card: { width: '100%', maxWidth: 420, maxHeight: '100%', borderRadius: 10, backgroundColor: baseStyleGuide.white },
  content: { gap: 12, padding: 24, paddingTop: 40 },
  close: {
    position: 'absolute',
    right: 0,
    top: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    fontSize: baseStyleGuide.mediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.primaryColor,
    textAlign: 'center',
  },
});
