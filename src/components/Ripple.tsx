import { useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '#/components/Touchable';

type Point = { readonly x: number; readonly y: number };

export type RippleProps = TouchableProps & {
  rippleColor?: string;
  /** The widest the circle grows, and how long that takes in milliseconds. */
  rippleSize?: number;
  rippleDuration?: number;
};

/** A touchable on which a circle spreads from the finger. */
export function Ripple({
  rippleColor = '#000',
  rippleSize = 244,
  rippleDuration = 400,
  onPressIn,
  children,
  ...touchable
}: RippleProps) {
  const [centre, setCentre] = useState<Point>();
  const [progress] = useState(() => new Animated.Value(0));

  const spread = (event: GestureResponderEvent) => {
    const { locationX: x, locationY: y } = event.nativeEvent;
    if (Number.isFinite(x) && Number.isFinite(y)) {
      setCentre({ x, y });
      progress.setValue(0);
      const growth = { toValue: 1, duration: rippleDuration, easing: Easing.out(Easing.ease) };
      Animated.timing(progress, { ...growth, useNativeDriver: Platform.OS !== 'web' }).start();
    }
    onPressIn?.(event);
  };

  return (
    <Touchable {...touchable} onPressIn={spread}>
      {(state) => (
        <>
          {typeof children === 'function' ? children(state) : children}
          {centre && (
            <View style={styles.surface}>
              <Animated.View
                style={{
                  position: 'absolute',
                  left: centre.x - rippleSize / 2,
                  top: centre.y - rippleSize / 2,
                  width: rippleSize,
                  height: rippleSize,
                  borderRadius: rippleSize / 2,
                  backgroundColor: rippleColor,
                  opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0.2, 0] }),
                  transform: [{ scale: progress }],
                }}
              />
            </View>
          )}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
