import type { KeyboardEvent } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** Browsers press a button with the space bar, but no element of another role. */
const pressWithSpace = (event: KeyboardEvent<HTMLElement>) => {
  if (event.key !== ' ' || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.currentTarget.click();
};

function webProps({ role, onPress }: TouchableProps) {
  if (Platform.OS !== 'web' || role === 'link') return undefined;
  const press = (event: GestureResponderEvent) => {
    event.preventDefault(); // the link around the control, if there is one, stays closed
    onPress?.(event);
  };
  return { onPress: press, onKeyDown: role === 'button' ? undefined : pressWithSpace };
}

/** The base of everything that can be pressed: it tells its role, answers the keyboard and shows the press. */
export function Touchable({ style, ...props }: TouchableProps) {
  const pressable = { role: 'button' as const, ...props };
  return (
    <Pressable {...pressable} {...webProps(pressable)} style={({ pressed }) => [style, pressed && styles.pressed]} />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
