/*
 * Renders the filter row above the meals: a VEG switch and a horizontally scrolling radio group of
 * categories between two arrow buttons. Both filters are controlled by the parent, which receives
 * the changes through callbacks and passes the new values back. The row itself remembers nothing
 * but the scroll offset, which the right arrow needs to work out its next target.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { ToggleSwitch } from '#/components/ToggleSwitch';
import { Touchable } from '#/components/Touchable';
import { LeftChevron, RightChevron } from '#/icons';
import { arrowKeys } from '#/platform/arrowKeys';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Titles serve as React keys and must differ from each other. The selection goes by categoryId,
 * which should match one of the categories: if none matches, no radio has tabIndex 0 and the group
 * can't be reached with the Tab key.
 */
type Props = {
  isVeg: boolean;
  onVegToggle: (isVeg: boolean) => void;
  categories: readonly { readonly title: string; readonly categoryId: number; readonly count: number }[];
  categoryId: number;
  onCategorySelected: (categoryId: number) => void;
};

/**
 * Distance the right arrow moves the bar. From an offset of 100 it scrolls to 280; the left arrow
 * ignores it and returns straight to 0.
 */
const STEP = 180;

export function MealFilters({ isVeg, onVegToggle, categories, categoryId, onCategorySelected }: Props) {
  const bar = useRef<ScrollView>(null);
  // A ref and not state, because the offset is read on a press and never drawn; state would render
  // the row again for each scroll event.
  const position = useRef(0);

  return (
    <View style={styles.row}>
      <ToggleSwitch label="VEG" isOn={isVeg} onToggle={onVegToggle} testID="meals-vegswitch" />
      <Touchable
        aria-label="First categories"
        testID="meals-previous"
        onPress={() => bar.current?.scrollTo({ x: 0 })}
        style={styles.arrow}
      >
        <LeftChevron width={6} height={12} />
      </Touchable>
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          // Follows scrolling by finger as well as by the arrows, so the next step starts from
          // where the bar really is. Events are throttled to 100 ms, so the value can lag slightly
          // during a fast scroll.
          position.current = nativeEvent.contentOffset.x;
        }}
        style={styles.bar}
      >
        <View role="radiogroup" aria-label="Categories" style={styles.categories} {...arrowKeys()}>
          {categories.map((category) => {
            // The chosen radio alone takes part in the Tab order and the others get -1, the usual
            // pattern for a radio group whose members are reached with the arrow keys.
            const isChosen = category.categoryId === categoryId;
            return (
              <Touchable
                key={category.title}
                role="radio"
                aria-checked={isChosen}
                tabIndex={isChosen ? 0 : -1}
                onPress={() => onCategorySelected(category.categoryId)}
                testID="meals-filter"
                style={[styles.category, isChosen && styles.chosenCategory]}
              >
                <Text style={[styles.name, isChosen && styles.chosenName]}>
                  {`${category.title} (${category.count})`}
                </Text>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
      <Touchable
        aria-label="More categories"
        testID="meals-next"
        onPress={() => bar.current?.scrollTo({ x: position.current + STEP })}
        style={styles.arrow}
      >
        <RightChevron width={6} height={12} />
      </Touchable>
    </View>
  );
}

const { borderColor, redBackground, white } = baseStyleGuide;

/**
 * The arrow buttons are 32 by 44 around a chevron of 6 by 12, which gives a finger enough to hit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    paddingLeft: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor,
  },
  arrow: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
  bar: { flex: 1 },
  categories: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  category: { paddingHorizontal: 10, paddingVertical: 7, borderRadius: baseStyleGuide.mediumBorderRadius },
  chosenCategory: { backgroundColor: redBackground },
  name: { fontSize: baseStyleGuide.smallFontSize },
  chosenName: { color: white },
});
