import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = { title: string; isOpen: boolean; onClose: () => void; children: ReactNode };

/** Rises over the page from its lower edge, or stands in the middle of a desktop window; a tap beside it closes it. */
export function BottomSheet({ title, isOpen, onClose, children }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <CustomModal visible={isOpen} onClose={onClose} title={title}>
      <View
        style={[baseStyleSheet.modalEnvelop, isDesktop ? baseStyleSheet.contentCenter : baseStyleSheet.contentBottom]}
      >
        {/* No button: the focus would begin on it. */}
        <View onStartShouldSetResponder={() => true} onResponderRelease={onClose} style={StyleSheet.absoluteFill} />
        <SafeAreaView edges={['bottom']} style={[styles.sheet, isDesktop && styles.dialog]}>
          {children}
        </SafeAreaView>
      </View>
    </CustomModal>
  );
}

const corner = baseStyleGuide.borderRadiusLarge;

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxWidth: 600,
    maxHeight: '90%',
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: baseStyleGuide.white,
  },
  dialog: { borderRadius: corner },
});
