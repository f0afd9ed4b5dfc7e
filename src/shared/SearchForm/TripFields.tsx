import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/components/Touchable';
import { getPaxTypeCountLabel } from '#/features/SearchPage/model/rules/passengers';
import { searchCurrency } from '#/features/SearchPage/model/rules/searchCurrency';
import { CancelReturnDate, DownArrowIcon } from '#/icons';
import type { SearchParams } from '#/types/search';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { ONE_WAY_TRIP, ONWARD_JOURNEY, RETURN_JOURNEY } from '#/utils/tripTypes';
import { SearchField } from './SearchField';
import type { SearchFormActions } from './useSearchForm';

const showDate = (date: Date) => dateUtils.format(date, 'ddd, D MMM');

/** Lines end only at a comma: "2 Adults, 1 Child," and "1 Infant". */
const breakAtCommas = (text: string) =>
  text
    .split(', ')
    .map((part) => part.replaceAll(' ', '\u00a0'))
    .join(', ');

const downArrow = <DownArrowIcon width={12} height={8} viewBox="0 0 10 6" fill={baseStyleGuide.white} />;

type Props = Pick<SearchFormActions, 'openEditor' | 'showDatePicker' | 'onChangeTravellerType'> & {
  search: SearchParams;
  passengersTitle: string;
};

/** When, who and in which currency. */
export function TripFields({ search, passengersTitle, openEditor, showDatePicker, onChangeTravellerType }: Props) {
  const { onWardDate } = search;
  const returnDate = search.tripType === ONE_WAY_TRIP ? '' : search.returnDate;
  return (
    <>
      <View style={styles.row}>
        <SearchField
          title="Departure Date"
          content={onWardDate && showDate(onWardDate)}
          onPress={() => showDatePicker(ONWARD_JOURNEY)}
          id="search-onward"
          testID="search-renderDatesText"
          style={styles.field}
        />
        <View style={styles.field}>
          <SearchField
            title={returnDate && 'Return Date'}
            content={returnDate ? showDate(returnDate) : 'Add Return Date'}
            isEmpty={!returnDate}
            onPress={() => showDatePicker(RETURN_JOURNEY)}
            id="search-return"
            testID="search-renderDatesText"
          />
          {returnDate !== '' && (
            <Touchable
              aria-label="Remove the return date"
              onPress={() => onChangeTravellerType(ONE_WAY_TRIP)}
              style={styles.remove}
            >
              <CancelReturnDate width={16} height={16} viewBox="0 0 14 14" />
            </Touchable>
          )}
        </View>
      </View>
      <View style={styles.row}>
        <SearchField
          title={passengersTitle}
          content={breakAtCommas(getPaxTypeCountLabel(search.pax))}
          icon={downArrow}
          onPress={() => openEditor('travellers')}
          id="search-travellers"
          testID="search-renderPax"
          style={styles.field}
        />
        <SearchField
          title="Currency"
          content={searchCurrency(search)}
          icon={downArrow}
          onPress={() => openEditor('currency')}
          id="search-currency"
          testID="search-renderCurrency"
          style={styles.field}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  field: { flex: 1 },
  remove: { position: 'absolute', right: -12, bottom: -4, padding: 14 },
});
