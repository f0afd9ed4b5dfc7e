import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChevron } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { icon: ReactNode; title: string; badge?: string; description: string; onPress: () => void };

/** Leads to something that can be done with a trip. */
export const EntryCard = ({ icon, title, badge, description, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        {badge && <Text style={styles.badge}>{badge}</Text>}
      </View>
      <Text style={styles.description}>{description}</Text>
    </View>
    <RightChevron width={7} height={12} fill={baseStyleGuide.boulderApproxColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  icon: { width: 18, alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    fontSize: 10,
    fontWeight: baseStyleGuide.boldFontWeight,
    color: baseStyleGuide.white,
    backgroundColor: baseStyleGuide.flightGreenColor,
  },
  description: {
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
  },
});
