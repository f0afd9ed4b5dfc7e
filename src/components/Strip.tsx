import { type ReactNode, useContext } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useContentWidth } from './Centred';

const padding = baseStyleGuide.defaultPadding;

/** A strip cuts off what its cards cast beyond it. */
const SHADOW = 6;

/**
 * Cards side by side. The first one stands in line with the content around it, a `Centred` with the default padding; the
 * row runs on to the edges of the window. Where the cards hold no links, `tabIndex` lets the keyboard scroll.
 */
export function Strip({ children, tabIndex }: { children: ReactNode; tabIndex?: 0 }) {
  const { width, isDesktop } = useContext(ScreenDimsContext);
  const side = Math.max(width - useContentWidth(), 0) / 2 + padding;
  return (
    <ScrollView
      horizontal
      tabIndex={tabIndex}
      showsHorizontalScrollIndicator={isDesktop}
      style={[styles.strip, { marginHorizontal: -side }]}
      contentContainerStyle={[styles.cards, { paddingHorizontal: side }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { marginVertical: -SHADOW },
  cards: { gap: 10, paddingVertical: SHADOW },
});
