import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { SwapIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { splitBooking } from '../model/actions';
import { useOpenBooking } from '../useOpenBooking';
import { PaxItem } from './PaxItem';
import { hasAdultOnEachSide, isFareKept } from './splitRules';

type ListProps = { title: string; keys: readonly string[]; points: 'up' | 'down'; move?: (key: string) => void };

/** One side of the split: every passenger has a place on both. */
function PassengerList({ title, keys, points, move }: ListProps) {
  const { passengers } = useOpenBooking().booking;
  const label = points === 'down' ? 'Add to new booking' : 'Add to original booking';
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.head}>Passenger Name</Text>
      {Object.entries(passengers).map(([key, passenger]) => (
        <View key={key} style={styles.place}>
          {keys.includes(key) && (
            <PaxItem passenger={passenger} arrow={{ points, label, onPress: move && (() => move(key)) }} />
          )}
        </View>
      ))}
    </View>
  );
}

/** Who stays, and who moves to the new booking. */
export function PassengerChoice() {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const [moved, setMoved] = useState<readonly string[]>([]);
  const [hasError, setHasError] = useState(false);
  const staying = Object.keys(booking.passengers).filter((key) => !moved.includes(key));
  const isPossible = isFareKept(booking, moved);

  const choose = (keys: readonly string[]) => {
    setMoved(keys);
    setHasError(false);
  };
  const split = () => {
    const isAllowed = hasAdultOnEachSide(booking, moved);
    setHasError(!isAllowed);
    if (isAllowed) dispatch(splitBooking(moved));
  };

  return (
    <View style={styles.lists}>
      <Text style={styles.text}>
        Use the red arrow buttons to transfer passengers from the original PNR to a new PNR.
      </Text>
      <PassengerList
        title={`Original Booking (PNR: ${booking.recordLocator})`}
        keys={staying}
        points="down"
        move={staying.length > 1 ? (key) => choose([...moved, key]) : undefined}
      />
      <Touchable
        onPress={() => choose(moved.length > 0 ? staying : moved)}
        aria-label="Swap the passengers of both bookings"
        style={styles.swap}
      >
        <SwapIcon width={35} height={30} fill={baseStyleGuide.dustyGrayApproxColor} />
      </Touchable>
      <PassengerList
        title="For new PNR"
        keys={moved}
        points="up"
        move={(key) => choose(moved.filter((other) => other !== key))}
      />
      {hasError && (
        <Text role="alert" style={styles.error}>
          At least one adult needs to be added to the split booking
        </Text>
      )}
      {!isPossible && <Text style={styles.note}>This fare type allows for the splitting of up to two passengers.</Text>}
      <CButton
        buttonType={isPossible && moved.length > 0 ? 'default' : 'disabled'}
        actionText="Continue"
        onPress={split}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lists: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  text: { lineHeight: 20 },
  title: { marginBottom: 8, fontWeight: baseStyleGuide.semiBoldFontWeight },
  head: {
    padding: 10,
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
    backgroundColor: baseStyleGuide.concreteSolidColor,
  },
  place: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: baseStyleGuide.borderColor,
  },
  swap: { alignSelf: 'center' },
  error: {
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: baseStyleGuide.error,
    color: baseStyleGuide.error,
  },
  note: { color: baseStyleGuide.error },
});
