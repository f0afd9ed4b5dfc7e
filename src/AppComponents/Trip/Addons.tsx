import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { ChooseAddons, RightChevron } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Leads to all that can be added to a trip. */
export const Addons = ({ onAddonsPress }: { onAddonsPress: () => void }) => (
  <Touchable onPress={onAddonsPress} style={styles.card}>
    <ChooseAddons width={18} height={20} fill={baseStyleGuide.secondaryColor} />
    <View style={styles.texts}>
      <Text style={styles.title}>Add-ons</Text>
      <Text style={styles.description}>
        Customise your booking by selecting your seats, adding a meal, excess baggage.
      </Text>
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
  texts: { flex: 1, gap: 4 },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  description: {
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
  },
});
