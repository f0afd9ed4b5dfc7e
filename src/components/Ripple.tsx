/*
 * Wraps a `Touchable` and draws a circle where the finger came down. The press is kept as state,
 * and its `id` is the key of the circle, which runs its animation when it mounts.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { RippleCircle } from './RippleCircle';
import type { RippleCircleProps } from './rippleShape';
import { Touchable, type TouchableProps } from './Touchable';

/** Each press has a circle of its own. */
type Press = { readonly id: number; readonly centre: RippleCircleProps['centre'] };

export type RippleProps = TouchableProps & {
  /** How long the circle grows, in milliseconds. */
  rippleDuration?: number;
};

/** A touchable on which a circle spreads from the finger. */
export function Ripple({ rippleDuration = 400, onPressIn, children, ...touchable }: RippleProps) {
  // Empty until the first press; after that it holds the latest one.
  const [press, setPress] = useState<Press>();

  const spread = (event: GestureResponderEvent) => {
    const { locationX: x, locationY: y } = event.nativeEvent;
    // A new `id` makes React mount a new circle, so a second press on the same spot spreads again.
    // A press without usable coordinates draws none, but `onPressIn` still hears of it.
    if (Number.isFinite(x) && Number.isFinite(y)) setPress((last) => ({ id: (last?.id ?? 0) + 1, centre: { x, y } }));
    onPressIn?.(event);
  };

  return (
    <Touchable {...touchable} onPressIn={spread}>
      {(state) => (
        <>
          {typeof children === 'function' ? children(state) : children}
          {press && (
            <View style={styles.surface}>
              <RippleCircle key={press.id} centre={press.centre} size={244} duration={rippleDuration} color="#000" />
            </View>
          )}
        </>
      )}
    </Touchable>
  );
}

/**
 * Cuts the circle off at the edges and lets touches through to what lies below.
 */
const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
