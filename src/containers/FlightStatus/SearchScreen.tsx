/*
 * Stacks the flight status search fields above the banners in one scrolling column. Taps that a
 * control handles work while the keyboard is open, instead of merely closing it.
 */
import { ScrollView } from 'react-native';
import { acrossWindow } from '#/components/Centred';
import { Banners } from './Banners';
import { SearchFields } from './SearchFields';
import { useShowFlights } from './useShowFlights';

export function SearchScreen() {
  const showFlights = useShowFlights();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={acrossWindow}>
      <SearchFields onSearch={showFlights} />
      <Banners />
    </ScrollView>
  );
}
