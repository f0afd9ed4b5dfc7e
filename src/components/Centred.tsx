import { type ComponentPropsWithRef, createContext, useContext } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { scrollBarWidth } from '#/platform/scrollBar';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { MOBILE_MAX_WIDTH } from '#/utils/siteUtils';

/**
 * `<WidePage value>` goes once around a page of lists or tiles: what it shows may then be as wide as the layout allows.
 * Pages of forms and texts need none. Headers and tab bars are always so wide: they stay in place from page to page.
 */
export const WidePage = createContext(false);

/** How wide the content of the page may be. */
export function useContentWidth() {
  const { maxWidth } = useContext(ScreenDimsContext);
  return useContext(WidePage) ? maxWidth : MOBILE_MAX_WIDTH;
}

/** Unseen borders keep what `Centred` holds clear of a scroll bar at the window's edge; its own colour spans them. */
function useEdge() {
  const { width } = useContext(ScreenDimsContext);
  return Math.max(scrollBarWidth - Math.max(width - useContentWidth(), 0) / 2, 0);
}

/** How wide a card is that fills the page from side to side. */
export const useInnerWidth = () => Math.min(useContext(ScreenDimsContext).width - 2 * useEdge(), useContentWidth());

/**
 * Holds what stands on a band that spans the window: a bar, a section in a colour of its own, or one row of a long
 * list. Its paddings belong into `style`. `Header`, `PriceBar`, `Footer` and `PageContent` have one inside.
 */
export function Centred({ style, ...view }: ComponentPropsWithRef<typeof View>) {
  const maxWidth = useContentWidth();
  const edge = useEdge();
  return (
    <View
      {...view}
      style={[
        styles.centred,
        { maxWidth },
        edge > 0 && [styles.edges, { borderLeftWidth: edge, borderRightWidth: edge }],
        style,
      ]}
    />
  );
}

/**
 * The `contentContainerStyle` of a list that scrolls across the window: a scroll bar covers its edge and moves nothing.
 * `PageContent` has it.
 */
export const { acrossWindow } = StyleSheet.create({
  acrossWindow: Platform.select<ViewStyle>({ web: { minInlineSize: '100vw' }, default: {} }),
});

const styles = StyleSheet.create({
  centred: { width: '100%', alignSelf: 'center' },
  edges: { borderLeftColor: 'transparent', borderRightColor: 'transparent' },
});
