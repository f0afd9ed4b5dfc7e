/*
 * Draws a club tier's star in a round, white-edged badge of the requested size.
 */
import { StyleSheet, View } from 'react-native';
import { PointAccural } from '#/icons';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { gradient } from '#/utils/gradient';
import type { TierId } from './model/rules/tiers';

/** A tier's star, in its colours. */
export function TierBadge({ tier, size }: { tier: TierId; size: number }) {
  // A tier without status info falls back to two greys.
  const [start, end] = getClubStatusInfo(tier)?.colorsArray ?? ['#ccc', '#999'];
  // Half the side as radius gives a circle: size 40 has radius 20 and a star 20 wide.
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.badge, shape, gradient(start, end)]}>
      <PointAccural width={size / 2} height={size / 2} viewBox="0 0 13 12.300" fill="#fff" />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: '#fff' },
});
