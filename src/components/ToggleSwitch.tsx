/*
 * Draws a switch whose knob glides between the two ends of its track. The caller holds the state:
 * a press asks for the opposite of `isOn`, and the knob moves once that value comes back as a
 * prop.
 */
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useGlide } from './useGlide';

type Dimensions = { readonly width: number; readonly knob: number };

const small: Dimensions = { width: 36, knob: 16 };
const large: Dimensions = { width: 50, knob: 25 };
/**
 * Room between knob and track on every side: the small track is 16 + 2 * 2 = 20 high.
 */
const gap = 2;

type Props = {
  isOn?: boolean;
  onToggle: (isOn: boolean) => void;
  label?: string;
  /**
   * Anything but 'small' gives the large switch.
   */
  size?: string;
  /**
   * Falls back to `label`. A switch with neither has no name for screen readers.
   */
  accessibilityLabel?: string;
  testID?: string;
};

export function ToggleSwitch({
  isOn = false,
  onToggle,
  label,
  size = 'small',
  accessibilityLabel = label,
  testID,
}: Props) {
  const { width, knob } = size === 'small' ? small : large;
  // How far the knob travels: 36 - 16 - 4 = 16 for the small switch, 50 - 25 - 4 = 21 for the
  // large one.
  const offset = useGlide(isOn ? width - knob - 2 * gap : 0, 300, Platform.OS !== 'web');

  return (
    <View style={styles.row}>
      {label ? <Text style={styles.label}>{label}</Text> : null}
      <Touchable
        role="switch"
        aria-checked={isOn}
        aria-label={accessibilityLabel}
        onPress={() => onToggle(!isOn)}
        hitSlop={12}
        testID={testID}
        style={[styles.track, isOn && styles.onTrack, { width }]}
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
  track: { padding: gap, borderRadius: 20, backgroundColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.15) },
  onTrack: { backgroundColor: baseStyleGuide.primaryGreen },
  knob: { backgroundColor: baseStyleGuide.white },
});
