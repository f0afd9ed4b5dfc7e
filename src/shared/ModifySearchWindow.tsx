/*
 * Wraps a search form, passed as children, in a modal with a coloured title bar and a close
 * button. The parent owns `isOpen`; both the modal's own closing and the button call `close`. The
 * form scrolls below the bar with `keyboardShouldPersistTaps` set to handled, so a tap on a
 * control works at once while the keyboard is up, not merely dismissing it.
 */
import { type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/**
 * Used both as the modal's title and as the visible heading, which keeps the two the same.
 */
const TITLE = 'Modify Search';

type Props = { isOpen: boolean; close: () => void; children: ReactNode };

/** Holds a search form over the results, to change the search without leaving them. */
export function ModifySearchWindow({ isOpen, close, children }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <CustomModal visible={isOpen} title={TITLE} onClose={close}>
      <SafeAreaView edges={['bottom']} style={[baseStyleSheet.modalEnvelop, isDesktop && styles.desktopVeil]}>
        <View style={styles.window}>
          <View style={styles.bar}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {TITLE}
            </Text>
            <Touchable aria-label="Close" onPress={close} testID="modify-close" style={styles.close}>
              <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.white} />
            </Touchable>
          </View>
          <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
        </View>
      </SafeAreaView>
    </CustomModal>
  );
}

const { defaultPadding, primaryColor, primaryColorFirstShade, white } = baseStyleGuide;

/**
 * The window is limited to the height of its surroundings, so a long form scrolls instead of
 * running off the screen. The close button fills the bar exactly: an icon of 14 with padding of 17
 * on both sides makes 48.
 */
const styles = StyleSheet.create({
  desktopVeil: { justifyContent: 'center' },
  window: { width: '100%', maxWidth: 768, maxHeight: '100%', alignSelf: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingLeft: defaultPadding,
    ...gradient(primaryColor, primaryColorFirstShade),
  },
  title: { color: white, fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  close: { padding: 17 },
});
