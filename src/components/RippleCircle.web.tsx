import { StyleSheet, View } from 'react-native';
import { circleStyle, type RippleCircleProps } from './rippleShape';

/** Spreads and fades once. The browser's own animation spares the page the phones' animation code. */
export const RippleCircle = (props: RippleCircleProps) => (
  <View style={[circleStyle(props), styles.spread, { animationDuration: `${props.duration}ms` }]} />
);

const styles = StyleSheet.create({
  spread: {
    animationKeyframes: {
      from: { opacity: 0.2, transform: [{ scale: 0 }] },
      to: { opacity: 0, transform: [{ scale: 1 }] },
    },
    animationTimingFunction: 'ease-out',
    animationFillMode: 'forwards',
  },
});
