import { Animated, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { defaultTextStyle } from '#/components/Text';
import { useGlide } from '#/components/useGlide';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  text?: string;
  /** Above the value; otherwise the label rests in its place. */
  isFloated: boolean;
  /** How far it floats up. */
  rise?: number;
  restingFontSize: number;
  floatedFontSize: number;
  style?: StyleProp<TextStyle>;
};

export function FloatingLabel({ text, isFloated, rise = 20, restingFontSize, floatedFontSize, style }: Props) {
  const position = useGlide(isFloated ? 1 : 0, 200);
  const between = (resting: number, floated: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [resting, floated] });

  return (
    <Animated.Text
      style={[
        defaultTextStyle,
        styles.label,
        style,
        { top: between(0, -rise), fontSize: between(restingFontSize, floatedFontSize) },
      ]}
    >
      {text}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 0,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
    pointerEvents: 'none',
  },
});
