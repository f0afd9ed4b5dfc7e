import type { KeyboardEvent, Ref } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style' | 'hitSlop'> & {
  /** How far beyond its sides the control can be pressed. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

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
export function Touchable({ style, children, hitSlop, ...props }: TouchableProps) {
  const pressable = { role: 'button' as const, hitSlop, ...props };
  return (
    <Pressable {...pressable} {...webProps(pressable)} style={({ pressed }) => [style, pressed && styles.pressed]}>
      {(state) => (
        <>
          {/* Browsers know no `hitSlop`; there an unseen view takes the presses. */}
          {Platform.OS === 'web' && hitSlop !== undefined && <View style={[styles.reach, { inset: -hitSlop }]} />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 }, reach: { position: 'absolute' } });
