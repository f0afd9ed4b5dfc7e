import {
  Animated,
  type ColorValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useGlide } from './useGlide';

type Dimensions = { readonly width: number; readonly knob: number };

const small: Dimensions = { width: 36, knob: 16 };
const large: Dimensions = { width: 50, knob: 25 };
const gap = 2;

type Props = {
  isOn?: boolean;
  onToggle: (isOn: boolean) => void;
  disabled?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  size?: string;
  onColor?: ColorValue;
  offColor?: ColorValue;
  extStyles?: { readonly toggleSwitch?: Dimensions; readonly container?: StyleProp<ViewStyle> };
  accessibilityLabel?: string;
  testID?: string;
};

export function ToggleSwitch({
  isOn = false,
  onToggle,
  disabled,
  label,
  labelStyle,
  size = 'small',
  onColor = baseStyleGuide.primaryGreen,
  offColor = baseStyleGuide.baseDarkTextColorWithOpacity(0.15),
  extStyles,
  accessibilityLabel = label,
  testID,
}: Props) {
  const { width, knob } = extStyles?.toggleSwitch ?? (size === 'small' ? small : large);
  const offset = useGlide(isOn ? width - knob - 2 * gap : 0, 300, Platform.OS !== 'web');

  return (
    <View style={[styles.row, extStyles?.container]}>
      {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
      <Touchable
        role="switch"
        aria-checked={isOn}
        aria-label={accessibilityLabel}
        onPress={() => onToggle(!isOn)}
        disabled={disabled}
        hitSlop={12}
        testID={testID}
        style={[styles.track, { width, backgroundColor: isOn ? onColor : offColor }]}
      >
        <Animated.View
          style={[
            styles.knob,
            { width: knob, height: knob, borderRadius: knob / 2, transform: [{ translateX: offset }] },
          ]}
        />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: 10 },
  track: { padding: gap, borderRadius: 20 },
  knob: { backgroundColor: baseStyleGuide.white },
});
