/*
 * Lets the traveller order the flights by one of several options. The order is kept in the store
 * for each trip, so the onward and return lists can differ. A tap works out the next order from
 * the present one and dispatches it; the new state then comes back through the selector and moves
 * the arrow.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DownArrow, StraightUpArrow } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { adobeAnalyticsHelper, trackClickEventOnSearchPage } from '../analytics';
import { useFlightResults } from '../FlightResultsContext';
import { changeSort } from '../model/actions';
import { ASCENDING, DESCENDING, PRICE, SORTING_OPTIONS } from '../model/constants';
import { selectSort } from '../model/selectors';
import type { SortingOption } from '../model/types';

/** Orders the list; a second tap on the same option turns the order round. */
export function SortingOptions() {
  const { tripIndex } = useFlightResults();
  const dispatch = useDispatch();
  const sort = useSelector(selectSort)[tripIndex];
  // Until something is chosen for this trip, the bar shows price, ascending.
  const { currentSortingOption = PRICE, currentSortingType = ASCENDING } = sort ?? {};
  const isAscending = currentSortingType === ASCENDING;

  const sortBy = (option: SortingOption) => {
    // Only the selected option in ascending order turns to descending. From price ascending, a tap
    // on price gives descending and the next one ascending again; a tap on another option begins
    // with ascending. Since price is the default, the very first tap on it already turns the
    // order.
    const isTurned = option === currentSortingOption && isAscending;
    dispatch(
      changeSort({
        currentSortingOption: option,
        currentSortingType: isTurned ? DESCENDING : ASCENDING,
        tripIndex,
      }),
    );
    trackClickEventOnSearchPage(`${option} Sort`);
    adobeAnalyticsHelper('Flight_Sort_Clicks');
  };

  return (
    <View role="group" aria-label="Sort by" style={styles.bar}>
      <Centred style={styles.options}>
        {SORTING_OPTIONS.map(({ name }) => {
          const isSelected = name === currentSortingOption;
          // The direction belongs to the whole list, so just the selected option draws its arrow.
          const Arrow = isAscending ? StraightUpArrow : DownArrow;
          return (
            <Touchable key={name} aria-pressed={isSelected} onPress={() => sortBy(name)} style={styles.option}>
              <Text style={[styles.text, isSelected && styles.selected]}>{name}</Text>
              {isSelected && <Arrow width={10} height={10} />}
            </Touchable>
          );
        })}
      </Centred>
    </View>
  );
}

/**
 * The options share the width equally. Those not selected are faded, and the selected one is told
 * apart by weight and arrow as well.
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.altoApproxColor,
    backgroundColor: baseStyleGuide.white,
  },
  options: { flexDirection: 'row' },
  option: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44 },
  text: { fontSize: baseStyleGuide.regularFontSize, opacity: 0.6 },
  selected: { fontWeight: baseStyleGuide.semiBoldFontWeight, opacity: 1 },
});
