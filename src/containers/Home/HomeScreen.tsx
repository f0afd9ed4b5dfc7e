/*
 * Puts the search card at the top of a scrolling column, with the lower sections beneath it. Those
 * are loaded lazily and without a fallback, so the card does not wait for them and the space below
 * stays empty until they arrive.
 */
import { lazy, Suspense } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SearchCard } from './SearchCard';

const LowerSections = lazy(() => import('./sections/LowerSections'));

export function HomeScreen() {
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.column}>
        <SearchCard />
        <Suspense>
          <LowerSections />
        </Suspense>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flex: 1, backgroundColor: baseStyleGuide.appBackgroundColor },
});
