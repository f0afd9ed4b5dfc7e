/*
 * Draws the flights as a row of tabs that scrolls sideways, between two buttons that jump to its
 * start and its end. The strip decides which tab is current: a tap only calls
 * `onSegmentSelection`, and the new selection comes back through the props. Each tab notes where
 * it starts when it is laid out, and an effect uses that note to bring the current tab into view.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { LeftChevron, RightChevron } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { tabKey } from '../model/paxStrip';
import type { PaxStrip } from './usePaxStrip';

/** The flights that the screen chooses for. */
export function FlightTabs({ strip: { tabs, selected, onSegmentSelection } }: { strip: PaxStrip }) {
  const row = useRef<ScrollView>(null);
  // The left edge of each tab by its key. It is a ref because only the effect reads it: a
  // measurement need not draw the row again.
  const starts = useRef<Readonly<Record<string, number>>>({});
  const [area, setArea] = useState(0);
  const [content, setContent] = useState(0);
  // Compares the width of all tabs with the visible width: 500 in 300 leaves something to scroll
  // to, 250 in 300 doesn't. Before the first measurement both are 0, so the buttons start dimmed.
  // They can still be pressed then.
  const end = [styles.end, content <= area && styles.idleEnd];
  const current = selected && tabKey(selected);

  // Depends on the key, a string, so a fresh `selected` object for the same flight doesn't undo
  // the user's own scrolling. A tab not yet measured counts as 0, the start of the row.
  useEffect(() => {
    if (current) row.current?.scrollTo({ x: starts.current[current] ?? 0 });
  }, [current]);

  return (
    <View style={styles.bar}>
      <Touchable
        aria-label="First flight"
        testID="segment-previous"
        onPress={() => row.current?.scrollTo({ x: 0 })}
        style={end}
      >
        <LeftChevron width={6} height={12} />
      </Touchable>
      <ScrollView
        ref={row}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setArea(nativeEvent.layout.width)}
        onContentSizeChange={(width) => setContent(width)}
      >
        {tabs.map((tab) => {
          const key = tabKey(tab);
          const isCurrent = key === current;
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={isCurrent}
              onPress={() => onSegmentSelection(tab)}
              onLayout={({ nativeEvent }) => {
                starts.current = { ...starts.current, [key]: nativeEvent.layout.x };
              }}
              style={[styles.tab, isCurrent && styles.currentTab]}
            >
              <Text style={[styles.name, isCurrent && styles.currentName]}>{tab.name}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <Touchable aria-label="Last flight" testID="segment-next" onPress={() => row.current?.scrollToEnd()} style={end}>
        <RightChevron width={6} height={12} />
      </Touchable>
    </View>
  );
}

const { boldFontWeight, lightGrey, primaryBtnFontSize, redBackground, semiBoldFontWeight } = baseStyleGuide;

/**
 * Each tab has its lower border from the outset, in the colour of the bar, so becoming current
 * changes the colour and not the height.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 40, backgroundColor: lightGrey },
  end: { width: 32, alignItems: 'center', justifyContent: 'center' },
  /** Nothing to scroll to: all flights are in sight. */
  idleEnd: { opacity: 0.3 },
  tab: { justifyContent: 'center', paddingHorizontal: 16, borderBottomWidth: 2, borderBottomColor: lightGrey },
  currentTab: { borderBottomColor: redBackground },
  name: { fontSize: primaryBtnFontSize, fontWeight: semiBoldFontWeight },
  currentName: { fontWeight: boldFontWeight },
});
