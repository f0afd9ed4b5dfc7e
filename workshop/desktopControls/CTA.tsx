/*
 * Draws a pressable button with an optional icon before its label, in one of several looks chosen
 * by boolean props. The props are reduced to a single variant name, and that name indexes three
 * style tables: the box, the hovered box and the label. Hover is the only state held here. Caller
 * styles are applied after the tables, so they win over the variant, with the disabled label
 * colour as the exception.
 */
import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { notAllowedCursor } from '#/components/notAllowedCursor';
import { Ripple } from '#/components/Ripple';
import { Text } from '#/components/Text';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The prop names and the lookup in `CTA` both derive from this list, and its order is the priority
 * if two flags are set. A new name also needs an entry in `boxes`, which is indexed by every
 * variant.
 */
const variants = ['primary', 'secondary', 'tertiary', 'quaternary', 'quinary', 'senary', 'transparent'] as const;

/** At most one variant is set; without one the button has its default look. */
type Props = { [Variant in (typeof variants)[number]]?: boolean } & {
  label?: string;
  icon?: ReactNode;
  onClickHandler?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  extStyles?: {
    readonly container?: StyleProp<ViewStyle>;
    /**
     * Applied after the variant's label style but before the disabled colour, so a colour given
     * here doesn't show while the button is disabled.
     */
    readonly labelFont?: StyleProp<TextStyle>;
    /** Takes the place of the disabled label's grey. */
    readonly disabletextColor?: StyleProp<TextStyle>;
  };
  testID?: string;
};

export function CTA({ label, icon, onClickHandler, disabled = false, extStyles, testID, ...flags }: Props) {
  const [isHovered, setIsHovered] = useState(false);
  // Disabled beats any flag. Otherwise the first true flag in list order counts: `secondary` and
  // `transparent` together give `secondary`, and a flag passed as false is the same as none.
  const variant = disabled ? 'disabled' : (variants.find((name) => flags[name]) ?? 'default');

  return (
    <Ripple
      onPress={onClickHandler}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      disabled={disabled}
      rippleDuration={800}
      testID={testID}
      style={[styles.box, boxes[variant], isHovered && hoveredBoxes[variant], extStyles?.container]}
    >
      {icon}
      <Text
        style={[
          styles.label,
          labels[variant],
          extStyles?.labelFont,
          disabled && (extStyles?.disabletextColor ?? styles.disabledLabel),
        ]}
      >
        {label}
      </Text>
    </Ripple>
  );
}

const { codGrayApproxColor, galleryApproxColor, orangeTextColor, primaryBtnBg, secondaryColor, white } = baseStyleGuide;

/**
 * Appending two hex digits as alpha needs `secondaryColor` to be a six-digit hex string. Here 1a
 * is 26 of 255, about 10% opaque.
 */
const faintSecondaryColor = `${secondaryColor}1a`;
const lightOrange = '#fcb63e';
const isWeb = Platform.OS === 'web';

/**
 * A border of 1 and a padding of 9 add up to the 10 of `styles.box`, so framed and unframed
 * buttons are equally high. Change one of these numbers and the others must follow.
 */
const framed: ViewStyle = { borderWidth: 1, paddingVertical: 9 };

const boxes = StyleSheet.create({
  default: { backgroundColor: primaryBtnBg },
  primary: isWeb ? gradient(lightOrange, orangeTextColor, 'to bottom') : { backgroundColor: lightOrange },
  secondary: { ...framed, borderColor: galleryApproxColor, backgroundColor: baseStyleGuide.alabasterApproxColor },
  tertiary: { ...framed, borderColor: baseStyleGuide.altoApproxColor, backgroundColor: white },
  quaternary: { backgroundColor: faintSecondaryColor },
  quinary: { ...framed, borderColor: secondaryColor },
  senary: { backgroundColor: faintSecondaryColor },
  transparent: { backgroundColor: white },
  disabled: { backgroundColor: galleryApproxColor, ...notAllowedCursor },
});

/**
 * Laid over the resting box, so an entry holds just what changes. Variants without an entry keep
 * their look; `disabled` has none, so a button that is disabled under the pointer shows no hover
 * colour. On the web the primary gradient swaps its two ends.
 */
const hoveredBoxes: { [Variant in keyof typeof boxes]?: ViewStyle } = StyleSheet.create({
  default: { backgroundColor: `${primaryBtnBg}bf` },
  primary: isWeb ? gradient(orangeTextColor, lightOrange, 'to bottom') : {},
  secondary: { backgroundColor: galleryApproxColor },
  tertiary: { backgroundColor: '#fbfbfb' },
  quaternary: { backgroundColor: `${secondaryColor}33` },
  transparent: { backgroundColor: faintSecondaryColor },
});

/**
 * Differences from `styles.label`. `default` and `disabled` are absent and take the base label as
 * it is.
 */
const labels: { [Variant in keyof typeof boxes]?: TextStyle } = StyleSheet.create({
  primary: { fontSize: 19 },
  secondary: { color: codGrayApproxColor },
  tertiary: { color: codGrayApproxColor },
  quaternary: { color: secondaryColor, fontWeight: baseStyleGuide.normalFontWeight },
  quinary: { color: secondaryColor },
  senary: { color: codGrayApproxColor },
  transparent: { color: secondaryColor, fontWeight: baseStyleGuide.normalFontWeight },
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    ...Platform.select({
      web: {
        transitionProperty: 'background-color',
        transitionDuration: '0.3s',
        transitionTimingFunction: 'ease-in-out',
      },
      default: {},
    }),
  },
  label: {
    color: baseStyleGuide.baseLightTextColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    textAlign: 'center',
  },
  disabledLabel: { color: baseStyleGuide.boulderApproxColor },
});
