/*
 * Draws a pressable button from a type name, which picks the look of the box, the text colour and
 * whether presses are blocked. The tables below are keyed by the same names, and the caller's
 * styles come last in each style list so that they win. The component holds no state; a press goes
 * through `Ripple` to `onPress`.
 */
import type { ReactElement } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Ripple } from './Ripple';
import { Text } from './Text';

type Props = {
  /** Any other type has only the look of `customStyles`. */
  buttonType?: 'default' | 'disabled' | 'outline' | 'accent' | 'faint' | (string & {});
  actionText?: string;
  actionSubText?: string;
  /**
   * Takes the place of `actionText`, and `customTextStyles` then have no effect. The sub text
   * still shows before it.
   */
  renderActionTextWithIcon?: () => ReactElement;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
  customStyles?: StyleProp<ViewStyle>;
  customTextStyles?: StyleProp<TextStyle>;
};

export function CButton({
  buttonType,
  actionText,
  actionSubText,
  renderActionTextWithIcon,
  onPress,
  testID,
  customStyles,
  customTextStyles,
}: Props) {
  return (
    <Ripple
      style={[looks[buttonType || 'default'], customStyles]}
      disabled={buttonType === 'disabled'}
      onPress={onPress}
      rippleDuration={800}
      testID={testID}
    >
      {actionSubText ? <Text style={styles.subText}>{actionSubText}</Text> : null}
      {renderActionTextWithIcon?.() ?? (
        <Text style={[styles.text, texts[buttonType || 'default'], customTextStyles]}>{actionText}</Text>
      )}
    </Ripple>
  );
}

/**
 * Shared by the looks below, so an unknown type, which finds no entry, goes without padding and
 * rounded corners as well as colour. Has to stand before `looks`, which spreads it as the module
 * loads.
 */
const box: ViewStyle = {
  paddingVertical: 12,
  paddingHorizontal: baseStyleGuide.defaultPadding,
  borderRadius: baseStyleGuide.defaultBorderRadius,
  overflow: 'hidden',
  justifyContent: 'center',
};

const looks: Record<string, ViewStyle | undefined> = StyleSheet.create({
  default: { ...box, backgroundColor: baseStyleGuide.primaryBtnBg },
  disabled: { ...box, backgroundColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.3) },
  outline: {
    ...box,
    backgroundColor: baseStyleGuide.white,
    borderWidth: 1,
    borderColor: baseStyleGuide.secondaryColor,
  },
  accent: {
    ...box,
    ...gradient('#fcb63e', baseStyleGuide.orangeTextColor, 'to bottom'),
  },
  faint: { ...box, backgroundColor: `${baseStyleGuide.secondaryColor}1a` },
});

const blueText = { color: baseStyleGuide.secondaryColor };
/**
 * Types without an entry keep the colour of `styles.text`: the lookup gives undefined, which a
 * style list ignores.
 */
const texts: Record<string, TextStyle | undefined> = { outline: blueText, faint: blueText };

const styles = StyleSheet.create({
  text: {
    color: baseStyleGuide.primaryBtnColor,
    fontWeight: baseStyleGuide.primaryBtnFontWeight,
    fontSize: baseStyleGuide.primaryBtnFontSize,
    textAlign: 'center',
  },
  subText: { color: baseStyleGuide.primaryBtnColor, fontSize: baseStyleGuide.smallFontSize, textAlign: 'left' },
});
