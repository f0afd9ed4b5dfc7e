import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** A number that glides to `target` each time the target changes. */
export function useGlide(target: number, duration: number, useNativeDriver = false) {
  const [value] = useState(() => new Animated.Value(target));
  const lastTarget = useRef(target);

  useEffect(() => {
    if (lastTarget.current === target) return;
    lastTarget.current = target;
    Animated.timing(value, { toValue: target, duration, useNativeDriver }).start();
  }, [value, target, duration, useNativeDriver]);
  return value;
}
