/*
 * Runs one animated value from 0 to 1 on mounting and draws both size and opacity from it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { circleStyle, type RippleCircleProps } from './rippleShape';

/** Spreads and fades once. */
export function RippleCircle(props: RippleCircleProps) {
  // Made once, so that rendering again doesn't start from 0.
  const [progress] = useState(() => new Animated.Value(0));
  const { duration } = props;

  useEffect(() => {
    const easing = Easing.out(Easing.ease);
    Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: true }).start();
  }, [progress, duration]);

  // Halfway, at 0.5, the opacity is 0.1; at the end the circle is unseen.
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.2, 0] });
  return <Animated.View style={[circleStyle(props), { opacity, transform: [{ scale: progress }] }]} />;
}
