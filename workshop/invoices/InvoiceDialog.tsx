/*
 * Gives the invoice dialogs a common frame: a modal with a centred card, a title bar and a
 * scrolling area for the children. It holds no state, so closing is up to the caller, whose close
 * function serves both the modal and the cross.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

const TITLE = 'GST Invoice';

type Props = { maxWidth: number; close: () => void; children: ReactNode };

/**
 * With "handled", a press on a button works at once while the keyboard is open, instead of only
 * putting the keyboard away.
 */
export const InvoiceDialog = ({ maxWidth, close, children }: Props) => (
  <CustomModal visible title={TITLE} onClose={close}>
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
      <View style={[styles.card, { maxWidth }]}>
        <View style={styles.bar}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {TITLE}
          </Text>
          <Touchable aria-label="Close" onPress={close} style={styles.close}>
            <CrossCloseIcon width={17} height={17} fill={baseStyleGuide.white} />
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      </View>
    </View>
  </CustomModal>
);

const { defaultPadding, white } = baseStyleGuide;

/**
 * The card grows to 96% of the width, up to the maxWidth of the caller. Its hidden overflow cuts
 * the coloured bar to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: '96%',
    maxHeight: '80%',
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: white,
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: defaultPadding,
    backgroundColor: baseStyleGuide.primaryColor,
  },
  title: { color: white, fontSize: 18 },
  close: { padding: 14 },
  content: { gap: 16, padding: defaultPadding },
});
