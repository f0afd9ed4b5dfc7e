import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RoundedArrowLeft } from '#/icons';
import type { Passenger } from '#/types/booking';
import { getPassengerLabel } from '#/utils/booking/passengers';
import { nameOf } from '#/utils/booking/travellerNames';
import { baseStyleGuide } from '#/utils/styleGuide';

type Arrow = { readonly points: 'up' | 'down'; readonly label: string; readonly onPress?: () => void };

const { primaryColor, boulderApproxColor } = baseStyleGuide;

/** A passenger, and the arrow that moves them to the other booking. */
export const PaxItem = ({ passenger, arrow }: { passenger: Passenger; arrow?: Arrow }) => (
  <View style={styles.row}>
    <Text style={styles.name}>
      {nameOf(passenger)} <Text style={styles.label}>{`(${getPassengerLabel(passenger)})`}</Text>
    </Text>
    {arrow && (
      <Touchable
        onPress={arrow.onPress}
        disabled={!arrow.onPress}
        aria-label={`${arrow.label}: ${nameOf(passenger)}`}
        hitSlop={12}
      >
        <View style={{ transform: [{ rotate: arrow.points === 'down' ? '270deg' : '90deg' }] }}>
          <RoundedArrowLeft width={20} height={20} fill={arrow.onPress ? primaryColor : boulderApproxColor} />
        </View>
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1, fontSize: baseStyleGuide.regularFontSize },
  label: {
    fontSize: baseStyleGuide.regularFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
  },
});
