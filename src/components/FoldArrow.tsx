import { StyleSheet, View } from 'react-native';
import { DetailDownArrow } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/** At the end of a heading that opens and closes what stands below it. */
export const FoldArrow = ({ isOpen }: { isOpen: boolean }) => (
  <View style={isOpen && styles.turned}>
    <DetailDownArrow width={12} height={7} fill={baseStyleGuide.baseDarkTextColorWithOpacity(0.5)} />
  </View>
);

const styles = StyleSheet.create({ turned: { transform: 'rotate(180deg)' } });
