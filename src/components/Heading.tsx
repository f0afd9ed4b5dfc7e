/*
 * Draws a heading with an optional description below it. The flags `h1` to `h6` set the level that
 * is read out and, unless `isContainer` or `color` asks for the one fixed size, the font size too.
 * Colour is settled separately and shared by both texts.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The order matters: the place in the list plus one is the level read out, so `h3` at index 2
 * gives 3.
 */
const levels = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

type Props = { [Level in (typeof levels)[number]]?: boolean } & {
  label?: string;
  description?: string;
  /** The heading of a page or panel: one size at every level. */
  isContainer?: boolean;
  /** Likewise, in the brand's colour. */
  color?: boolean;
  light?: boolean;
};

export function Heading({ label, description, isContainer, color, light, ...flags }: Props) {
  // If several flags are set, the first in the list wins: `h2` with `h4` is an `h2`.
  const level = levels.find((name) => flags[name]);
  const hasOneSize = isContainer || color;
  // `isContainer` rules out both shades, and `color` goes before `light`.
  const shade = !isContainer && ((color && styles.brand) || (light && styles.light));

  // Without a flag the heading is read out as level 2 but takes no size from `sizes`.
  return (
    <View>
      <Text
        role="heading"
        aria-level={level ? levels.indexOf(level) + 1 : 2}
        style={[styles.label, hasOneSize ? styles.containerLabel : level && sizes[level], shade]}
      >
        {label}
      </Text>
      {description ? (
        <Text style={[styles.description, hasOneSize && styles.containerDescription, shade]}>{description}</Text>
      ) : null}
    </View>
  );
}

const sizes = StyleSheet.create({
  h1: { fontSize: baseStyleGuide.extraLargerFontSize },
  h2: { fontSize: baseStyleGuide.pseudoLargeFontSize },
  h3: { fontSize: baseStyleGuide.mediumFontSize },
  h4: { fontSize: baseStyleGuide.pseudoMediumFontSize },
  h5: { fontSize: baseStyleGuide.primaryBtnFontSize },
  h6: { fontSize: baseStyleGuide.smallFontSize },
});

const styles = StyleSheet.create({
  label: { color: baseStyleGuide.codGrayApproxColor, fontWeight: baseStyleGuide.boldFontWeight },
  containerLabel: { fontSize: baseStyleGuide.largeFontSize },
  description: {
    marginTop: 2,
    color: baseStyleGuide.boulderApproxColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
  },
  containerDescription: { fontSize: baseStyleGuide.primaryBtnFontSize },
  brand: { color: baseStyleGuide.primaryColor },
  light: { color: baseStyleGuide.white },
});
