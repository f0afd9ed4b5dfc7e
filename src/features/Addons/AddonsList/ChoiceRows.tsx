/*
 * Lists for each passenger what is chosen on each flight, with a button that hands the whole
 * choice back through onEdit. It keeps no state: the rows come ready from the caller, PassengerRow
 * draws the name, and Flight draws one choice beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { EditIcon } from '#/icons';
import { nameOf } from '#/utils/booking/travellerNames';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import type { Choice, PassengerChoices } from '../model/choices';
import { PassengerRow } from './PassengerRow';

type FlightProps = { choice: Choice; who: string; isClosed: boolean; onEdit: (choice: Choice) => void };

/**
 * A fixed choice has no button at all, while a closed card keeps the button and disables it. The
 * label names passenger and choice, since the icon alone says neither to a screen reader. Each
 * line is its own key, so the lines of one choice have to differ.
 */
const Flight = ({ choice, who, isClosed, onEdit }: FlightProps) => (
  <View style={styles.flight}>
    <View style={styles.words}>
      <Text style={baseStyleSheet.smallBlackNormalFonts}>{choice.name}</Text>
      {choice.lines.map((line) => (
        <Text key={line} style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>
          {line}
        </Text>
      ))}
    </View>
    {!choice.isFixed && (
      <Touchable
        onPress={() => onEdit(choice)}
        disabled={isClosed}
        aria-label={`Edit ${who} ${choice.name}`}
        hitSlop={12}
        style={styles.edit}
      >
        <EditIcon width={16} height={16} fill={baseStyleGuide.primaryColor} />
      </Touchable>
    )}
  </View>
);

/**
 * A choice is keyed by its leg, or by its segment where it has no leg, so these keys must differ
 * within one passenger.
 */
type Props = {
  rows: readonly PassengerChoices[];
  isClosed?: boolean;
  onEdit: (choice: Choice) => void;
};

/** Each passenger with what they have on each flight, and the way to change it. */
export const ChoiceRows = ({ rows, isClosed = false, onEdit }: Props) =>
  rows.map(({ passenger, choices }) => (
    <PassengerRow key={passenger.passengerKey} passenger={passenger}>
      {choices.map((choice) => (
        <Flight
          key={choice.legKey ?? choice.segmentKey}
          choice={choice}
          who={nameOf(passenger)}
          isClosed={isClosed}
          onEdit={onEdit}
        />
      ))}
    </PassengerRow>
  ));

const styles = StyleSheet.create({
  flight: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, minWidth: 140 },
  words: { flexGrow: 1, gap: 2 },
  edit: { padding: 4, marginTop: -4 },
});
