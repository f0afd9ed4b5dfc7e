/*
 * Lists the passengers, each with a checkbox for every tick in their row. The rows come ready from
 * the parent, and a tap goes the other way: `Tick` hands its own tick to `tap` as the place,
 * `tapTick` turns that into actions, and these go to the store one after the other.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Text } from '#/components/Text';
import type { AppState } from '#/containers/App/model/appState';
import { Checkbox } from '#/core/WebComponents/Checkbox';
import type { Place } from '#/types/addons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { nameOf } from '../AddonScreen/paxNames';
import { useAddonsRoad } from '../AddonsContext';
import { selectLoadedAddons } from '../model/selectors';
import { type JourneyTick, type PassengerTicks, type TickType, tapTick } from '../model/ticks';

type TickProps = { tick: JourneyTick; who: string; onTap: (place: Place) => void };

/**
 * The visible label is the journey's name, which can recur under each passenger. The spoken one
 * puts the person first, so that the checkboxes can be told apart by ear.
 */
const Tick = ({ tick, who, onTap }: TickProps) => (
  <View style={styles.tick}>
    <Checkbox
      isSelected={tick.isSelected}
      onSelect={() => onTap(tick)}
      label={tick.journeyName}
      accessibilityLabel={`${who}, ${tick.journeyName}`}
      disabled={tick.isDisabled}
    />
    <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>{tick.infoText}</Text>
    {tick.warning && <Text style={baseStyleSheet.errorFonts}>{tick.warning}</Text>}
  </View>
);

/** Each passenger with a tick for each journey. */
export function TickRows({ type, rows }: { type: TickType; rows: readonly PassengerTicks[] }) {
  // `useStore` doesn't subscribe to the state, so changes in the store don't render the rows again
  // through this hook. The state is read at the moment of the tap instead.
  const store = useStore<AppState>();
  const road = useAddonsRoad();

  const tap = (place: Place) => {
    const addons = selectLoadedAddons(store.getState());
    // Without loaded add-ons the list is empty and the tap does nothing.
    for (const action of addons ? tapTick(addons, road, type, place) : []) store.dispatch(action);
  };

  return rows.map(({ passenger, ticks }) => {
    const who = nameOf(passenger);
    return (
      <View key={passenger.passengerKey} style={styles.passenger}>
        <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{who}</Text>
        <View style={styles.ticks}>
          {ticks.map((tick) => (
            <Tick key={tick.journeyKey} tick={tick} who={who} onTap={tap} />
          ))}
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  passenger: {
    padding: baseStyleGuide.defaultPadding,
    gap: 8,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.galleryApproxColor,
  },
  ticks: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 12 },
  tick: { gap: 4 },
});
