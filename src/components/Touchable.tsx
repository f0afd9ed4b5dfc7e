import type { KeyboardEvent } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

const pressWithSpace = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

/** On the web, buttons answer the space bar by themselves and links must not. */
const keysOf = (role: TouchableProps['role']) =>
  Platform.OS === 'web' && role !== 'button' && role !== 'link' ? pressWithSpace : undefined;

/** The base of everything that can be pressed: it tells its role, answers the keyboard and shows the press. */
export function Touchable({ role = 'button', style, ...pressable }: TouchableProps) {
  return (
    <Pressable
      role={role}
      {...keysOf(role)}
      {...pressable}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
