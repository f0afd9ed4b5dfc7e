/*
 * Fills the place of the price while there is no booking to take it from. The store decides
 * between three states: a spinner while the price is being prepared, the reason if that failed, or
 * nothing. After a passing failure a button sends the same choice through onFlightSelect again.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { PriceBar } from '#/shared/PriceFooter/PriceBar';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useFlightResults } from './FlightResultsContext';
import { readChoice } from './model/rules/choice';
import { shouldShowLoader } from './model/selectors';
import { searchPageMessages } from './model/texts';

/**
 * Returns the stored object itself and builds no new one, so useSelector draws again only when
 * that object is replaced.
 */
const selectFailure = ({ search }: AppState) => search.overlapJourneyErr;

/** The price bar while no booking tells the price: it is on its way, or why there is none. */
export function PendingPrice() {
  const store = useStore<AppState>();
  const { onFlightSelect, tripIndex } = useFlightResults();
  const isOnItsWay = useSelector(shouldShowLoader);
  const { reason, isPassing } = useSelector(selectFailure);

  // Comes before the reason, so a failure still in the store doesn't show during a new attempt.
  if (isOnItsWay) {
    return (
      <PriceBar
        price={
          <View role="status" aria-label={searchPageMessages.prepareBookingTitle} style={styles.busy}>
            <ActivityIndicator color={baseStyleGuide.white} />
          </View>
        }
        button={<CButton buttonType="disabled" actionText="Add Travellers" actionSubText="Next:" />}
      />
    );
  }
  if (!reason) return null;

  const orderAgain = () => {
    // Read at the time of the tap, so it is the latest choice that is ordered. A trip without a
    // choice yields no keys, and the tap then does nothing.
    const { journeyKey, fareAvailabilityKey } = readChoice(store.getState().search)[tripIndex] ?? {};
    if (journeyKey && fareAvailabilityKey) onFlightSelect({ journeyKey, fareAvailabilityKey });
  };
  return (
    <PriceBar
      price={<Text style={styles.reason}>{reason}</Text>}
      button={isPassing && <CButton actionText="Try Again" onPress={orderAgain} />}
    />
  );
}

const styles = StyleSheet.create({
  busy: { alignItems: 'flex-start' },
  reason: { color: baseStyleGuide.white, fontSize: baseStyleGuide.smallFontSize },
});
