/*
 * Draws a titled card inside a modal that is visible for as long as WindowCard is rendered, so the
 * parent opens and shuts it by rendering it or not. The cross and the modal's own `onClose` both
 * call the same `close`, which has to bring that about. The title serves twice, for the modal and
 * as the heading in the card.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  title: string;
  close: () => void;
  /** `close` leaves the page below as well. */
  closesPage?: boolean;
  /**
   * Applied after the card's own style, so it wins over the radius and the background. The card
   * sets no width or height itself.
   */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card in the middle of the window, under a line with its title and a cross. */
export const WindowCard = ({ title, close, closesPage, style, children }: Props) => (
  <CustomModal visible onClose={close} closesPage={closesPage} title={title}>
    <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
      <View style={[styles.card, style]}>
        <View style={styles.head}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <Touchable aria-label="Close" hitSlop={12} onPress={close}>
            <CrossCloseIcon width={12} height={12} fill={baseStyleGuide.doveGrayApproxColor} />
          </Touchable>
        </View>
        {children}
      </View>
    </View>
  </CustomModal>
);

/**
 * Without the hidden overflow, children with a background would cover the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: baseStyleGuide.defaultPadding,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
});
