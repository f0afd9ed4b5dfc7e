import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Touchable } from '#/components/Touchable';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = { title: string; isOpen: boolean; onClose: () => void; children: ReactNode };

/** Rises over the page from its lower edge; a tap beside it closes it. */
export function BottomSheet({ title, isOpen, onClose, children }: Props) {
  return (
    <CustomModal visible={isOpen} onClose={onClose} title={title}>
      <View style={[baseStyleSheet.modalEnvelop, styles.layer]}>
        <Touchable onPress={onClose} style={StyleSheet.absoluteFill} tabIndex={-1} aria-hidden />
        <SafeAreaView edges={['bottom']} style={styles.sheet}>
          {children}
        </SafeAreaView>
      </View>
    </CustomModal>
  );
}

const corner = baseStyleGuide.borderRadiusLarge;

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    maxWidth: 600,
    maxHeight: '90%',
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
    backgroundColor: baseStyleGuide.white,
  },
});
