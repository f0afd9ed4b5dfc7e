/*
 * Draws one place of a row as a pressable seat with a spoken label, in a business or an economy
 * shape. The caller works out the look, which serves as the key into tables of icons and colours.
 * The seat's own data supplies the number, the position, the shape and whether it can be pressed.
 * A press reports just the designator, and what follows from it is up to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { BusinessClassCheckedinSeat, BusinessClassOpenSeat, BusinessClassSelectedSeat } from '#/icons';
import type { SeatUnit } from '#/types/seatMap';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { SeatLook } from '../model/rules/seats/cabin';
import { getSeatMapLegend, OPEN } from '../model/rules/seats/seatLegend';
import { ROW_HEIGHT, SEAT_WIDTH } from './cabinLayout';

type Props = {
  seat: SeatUnit;
  look: SeatLook;
  price: string;
  /**
   * True gives the seat a tabIndex of 0, so the tab key stops at it; false gives -1, which leaves
   * it focusable from code but out of the tab order.
   */
  isTabStop: boolean;
  onPress: (designator: string) => void;
  style: StyleProp<ViewStyle>;
};

/**
 * Each look needs an entry, since BusinessSeat renders whatever it finds here and React throws on
 * an undefined component. Looks that share an icon can differ only in the colour of the number:
 * tarlaMax and open do, checkedIn and unavailable don't.
 */
const businessIcons = {
  selected: BusinessClassSelectedSeat,
  tarlaMax: BusinessClassOpenSeat,
  open: BusinessClassOpenSeat,
  checkedIn: BusinessClassCheckedinSeat,
  unavailable: BusinessClassCheckedinSeat,
} as const;

function BusinessSeat({ designator, look }: { designator: string; look: SeatLook }) {
  const Icon = businessIcons[look];
  return (
    <>
      <Icon width={30} height={28} />
      <Text style={[styles.businessNumber, numbers[look]]}>{designator}</Text>
    </>
  );
}

/**
 * Two layers make up the seat. The base is 15 high, spans the full width and has no top border;
 * the back is 25 high, 81% wide and raised by 3. The base comes first so that the filled back
 * covers it where they overlap.
 */
const EconomySeat = ({ designator, look }: { designator: string; look: SeatLook }) => (
  <>
    <View style={[styles.base, frames[look]]} />
    <View style={[styles.back, frames[look], fills[look]]}>
      <Text style={[styles.number, numbers[look]]}>{designator}</Text>
    </View>
  </>
);

/**
 * One place of a row. Seats that others on board have are not for this passenger, yet stay reachable: the next
 * passenger's turn begins on one.
 */
export function Seat({ seat, look, price, isTabStop, onPress, style }: Props) {
  const { designator } = seat;
  // A unit without a designator is a gap. It still takes up a seat's width, so the seats after it
  // stay under their column letters, but it can't be pressed and screen readers skip it.
  if (!designator) return <Touchable disabled aria-hidden style={[styles.seat, style]} />;

  // Affects the spoken label only. Whether the seat can be pressed depends on its availability, so
  // a seat with the look unavailable is read out as not available and yet stays enabled while its
  // availability is OPEN.
  const isOnSale = look !== 'unavailable' && look !== 'checkedIn';
  // A legend type of "Window Seat" becomes "window", which makes the label of seat 12A start with
  // "12A, window".
  const position = getSeatMapLegend(seat).seatType.replace(' Seat', '').toLowerCase();
  const SeatShape = seat.seatType?.includes('businessClass') ? BusinessSeat : EconomySeat;
  return (
    <Touchable
      aria-label={`${designator}, ${position}, ${isOnSale ? price : 'not available'}`}
      aria-pressed={look === 'selected'}
      disabled={seat.availability !== OPEN}
      tabIndex={isTabStop ? 0 : -1}
      testID={`seat-${designator}`}
      onPress={() => onPress(designator)}
      style={[styles.seat, style]}
    >
      <SeatShape designator={designator} look={look} />
    </Touchable>
  );
}

const { baseDarkTextColorWithOpacity, primaryGreen, primaryOrange, redBackground, sharonRoseApproxColor, white } =
  baseStyleGuide;

const faint = baseDarkTextColorWithOpacity(0.1);
const grey = baseDarkTextColorWithOpacity(0.5);

const frames = StyleSheet.create({
  selected: { borderColor: primaryGreen },
  tarlaMax: { borderColor: redBackground },
  open: { borderColor: primaryOrange },
  checkedIn: { borderColor: grey },
  unavailable: { borderColor: faint },
});

const fills = StyleSheet.create({
  selected: { backgroundColor: primaryGreen },
  tarlaMax: { backgroundColor: white },
  open: { backgroundColor: white },
  checkedIn: { backgroundColor: white },
  unavailable: { backgroundColor: '#e6e6e6' },
});

const numbers = StyleSheet.create({
  selected: { color: white },
  tarlaMax: { color: redBackground },
  open: { color: sharonRoseApproxColor },
  checkedIn: { color: grey },
  unavailable: { color: grey },
});

const styles = StyleSheet.create({
  seat: { flex: 1, maxWidth: SEAT_WIDTH, height: ROW_HEIGHT, justifyContent: 'flex-end', alignItems: 'center' },
  base: {
    position: 'absolute',
    insetInline: 0,
    bottom: 0,
    height: 15,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
  back: {
    width: '81%',
    height: 25,
    marginBottom: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  number: { fontSize: baseStyleGuide.extraSmallerFontSize },
  businessNumber: { position: 'absolute', bottom: 10, fontSize: 10, fontWeight: '500' },
});
