/*
 * Draws a traveller's line within a journey, with name, infant, badges and seat. If the traveller
 * can still be ticked, the line becomes a checkbox that reports to the parent through `tick`;
 * otherwise it is a plain view with the same content. The badge is exported for the journey's own
 * message.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CheckboxOffIconWeb, CheckboxOnIconWeb, TickWithCircleIcon } from '#/icons';
import type { PassengerSegmentInfo } from '#/utils/booking/segmentPassengers';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { JourneyRows } from '../model/rules/journeyRows';

const { camelize } = stringFormatting;

/**
 * `style` comes last in the badge's style list, so it overrides the badge's own text style where
 * both set the same property.
 */
type BadgeProps = { text: string; style?: StyleProp<TextStyle> };

export const CheckedInBadge = ({ text, style }: BadgeProps) => (
  <View style={styles.badge}>
    <TickWithCircleIcon width={12} height={12} fill={baseStyleGuide.success} />
    <Text style={[styles.badgeText, style]}>{text}</Text>
  </View>
);

/** "(with infant Master Veer Sharma)" */
const infantLine = ({ infantFullName = '', infantTitle = '' }: PassengerSegmentInfo) =>
  infantFullName && `(with infant ${infantTitle} ${camelize(infantFullName.split(' (')[0] ?? '')})`;

/**
 * A dash means no seat yet, and becomes "Standby" on standby bookings. Adjacent seats follow the
 * own one: seat 12A with 12B and 12C gives "12A , 12B, 12C".
 */
const seatOf = ({ seat, adjacentSeats }: PassengerSegmentInfo, isStandby: boolean) => {
  const own = seat === '-' && isStandby ? 'Standby' : seat;
  return adjacentSeats.length > 0 ? `${own} , ${adjacentSeats.join(', ')}` : own;
};

type Props = {
  passenger: PassengerSegmentInfo;
  row: JourneyRows;
  isStandby: boolean;
  isTicked: boolean;
  tick: (row: JourneyRows, paxKey: string) => void;
};

/** A traveller with their seat, to be ticked for check-in. */
export function Passenger({ passenger, row, isStandby, isTicked, tick }: Props) {
  const { fullName, paxKey, isBoardingPassGenerated, isAutoCheckin } = passenger;
  // Both must hold: the journey accepts ticks, and this passenger has no boarding pass yet. In one
  // journey some lines can therefore be checkboxes while others are not.
  const canTick = row.isTickable && !isBoardingPassGenerated;
  const Box = isTicked ? CheckboxOnIconWeb : CheckboxOffIconWeb;
  // `row.isOpen` belongs to the journey's data and is not the folding state, which the parent
  // handles by not drawing passengers at all. An empty string stands for no infant.
  const infant = row.isOpen ? infantLine(passenger) : '';
  // Shared by both wrappers below, so the two kinds of line can't drift apart. A generated
  // boarding pass rules out the auto check-in badge, so a traveller never has both.
  const content = (
    <>
      {canTick && <Box width={20} height={20} color={isTicked ? secondaryColor : baseStyleGuide.borderGrey} />}
      <View style={styles.person}>
        <Text>{camelize(fullName)}</Text>
        {infant !== '' && <Text style={styles.infant}>{infant}</Text>}
        {isBoardingPassGenerated && <CheckedInBadge text="checked-in" style={styles.capitals} />}
        {row.isOpen && isAutoCheckin && !isBoardingPassGenerated && (
          <CheckedInBadge text="auto check-in" style={styles.capitals} />
        )}
      </View>
      <Text style={styles.seat}>{seatOf(passenger, isStandby)}</Text>
    </>
  );
  // Without a checkbox role or press handler, a line that can't be ticked isn't announced as a
  // control.
  if (!canTick) return <View style={styles.passenger}>{content}</View>;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isTicked}
      onPress={() => tick(row, paxKey)}
      testID={`checkin-${row.journey.journeyKey}-${paxKey}`}
      style={styles.passenger}
    >
      {content}
    </Touchable>
  );
}

const { baseDarkTextColorWithOpacity, secondaryColor, semiBoldFontWeight, smallFontSize, success } = baseStyleGuide;

/**
 * `capitals` changes how the badge looks; the text itself stays in lower case.
 */
const styles = StyleSheet.create({
  passenger: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingVertical: 12 },
  person: { flex: 1, gap: 4 },
  infant: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  seat: { fontWeight: semiBoldFontWeight },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  badgeText: { color: success, fontSize: smallFontSize, fontWeight: semiBoldFontWeight },
  capitals: { textTransform: 'uppercase' },
});
