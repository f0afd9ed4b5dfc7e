/*
 * Draws a pressable field that looks like an input but takes no typing: an optional title, the
 * current choice and an optional icon above a bottom border. It keeps no state, so the caller
 * supplies the content and reacts to the press.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  /**
   * An empty title is treated like none; the ternary turns it into null, so no bare string ends up
   * outside a Text.
   */
  title?: string;
  content: string;
  /** The content only invites to choose. */
  isEmpty?: boolean;
  icon?: ReactNode;
  onPress: () => void;
  /**
   * Together with onPress and testID this reaches Touchable through the rest parameter, so a new
   * prop that isn't taken out by name lands there too.
   */
  id: string;
  testID: string;
  style?: StyleProp<ViewStyle>;
};

/** Shows what is chosen and opens the page to choose anew. */
export const SearchField = ({ title, content, isEmpty, icon, style, ...control }: Props) => (
  <Touchable {...control} style={[styles.field, style]}>
    {title ? <Text style={styles.title}>{title}</Text> : null}
    <View style={styles.row}>
      <Text style={[styles.content, isEmpty && styles.emptyContent]}>{content}</Text>
      {icon && <View>{icon}</View>}
    </View>
  </Touchable>
);

const { baseLightTextColorWithOpacity, white } = baseStyleGuide;

/**
 * Content is pushed to the lower border, so a field without a title leaves its free space at the
 * top.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 52,
    justifyContent: 'flex-end',
    gap: 4,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: baseLightTextColorWithOpacity(0.3),
  },
  title: { color: baseLightTextColorWithOpacity(0.8), fontSize: baseStyleGuide.smallFontSize },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  content: {
    flexShrink: 1,
    color: white,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  emptyContent: { color: baseLightTextColorWithOpacity(0.7), fontWeight: baseStyleGuide.normalFontWeight },
});
