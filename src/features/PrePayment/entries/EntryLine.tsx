import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The line that something is typed on. It shows the focus for the input, which fills it. */
export function EntryLine({ style, children }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={[styles.line, isFocused && styles.focused, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.lightGrey,
  },
  focused: { borderBottomColor: baseStyleGuide.secondaryColor, boxShadow: `0 1px ${baseStyleGuide.secondaryColor}` },
});
