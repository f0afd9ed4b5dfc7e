/*
 * Lets the traveller choose on the card itself, by passenger and journey. readTicks turns the
 * add-ons from context into rows to draw, and a tap goes through tapTick, which answers with the
 * actions to dispatch. The ticks have no state here, so what they show follows the add-ons.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Checkbox } from '#/components/Checkbox';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import type { Place } from '#/types/addons';
import { baseStyleSheet } from '#/utils/styleGuide';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { selectLoadedAddons } from '../model/selectors';
import { type JourneyTick, readTicks, type TickType, tapTick } from '../model/ticks';
import { PassengerRow, whoIs } from './PassengerRow';

/**
 * The fields of a tick arrive as separate props. Tick gathers them again without who, isClosed and
 * onTap, and the result is the place that a tap reports.
 */
type TickProps = JourneyTick & { who: string; isClosed: boolean; onTap: (place: Place) => void };

/** A large family has dozens of them, and a tap changes one. */
const Tick = memo(({ who, isClosed, onTap, ...tick }: TickProps) => (
  <View style={styles.tick}>
    <Checkbox
      isSelected={tick.isSelected}
      onSelect={() => onTap(tick)}
      label={tick.journeyName}
      accessibilityLabel={`${who} ${tick.journeyName}`}
      disabled={isClosed || tick.isDisabled}
    />
    <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>{tick.infoText}</Text>
    {tick.warning && <Text style={baseStyleSheet.errorFonts}>{tick.warning}</Text>}
  </View>
));

/** Each passenger with a tick for each journey. */
export function TickRows({ type, isClosed }: { type: TickType; isClosed: boolean }) {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  const rows = readTicks(useAddons(), addonsFlow, type);

  // The add-ons come from the store at the moment of the tap, not from the last render, so a quick
  // second tap builds on the first. The list of actions is complete before the first one is
  // dispatched. With nothing loaded it is empty and the tap does nothing.
  const tap = (place: Place) => {
    const addons = selectLoadedAddons(store.getState());
    for (const action of addons ? tapTick(addons, addonsFlow, type, place) : []) store.dispatch(action);
  };

  // A row without a passenger has no key of its own and takes "all" instead.
  return rows.map(({ passenger, ticks }) => (
    <PassengerRow key={passenger?.passengerKey ?? 'all'} passenger={passenger}>
      {ticks.map((tick) => (
        <Tick key={tick.journeyKey} {...tick} who={whoIs(passenger)} isClosed={isClosed} onTap={tap} />
      ))}
    </PassengerRow>
  ));
}

const styles = StyleSheet.create({ tick: { gap: 4 } });
