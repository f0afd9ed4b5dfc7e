/*
 * Chooses the colours of a fare's row from the type of fare and whether it is selected. The result
 * joins a background with matching text and emblem colours, so callers need not know which
 * backgrounds are dark.
 */
import { StyleSheet } from 'react-native';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';

const { black, doveGrayApproxColor, primaryColor, primaryColorFirstShade, primaryOrange, white } = baseStyleGuide;

const onLight = { title: { color: black }, note: { color: doveGrayApproxColor }, emblemColor: primaryOrange };
/**
 * Has the same fields as onLight, because callers read title, note and emblemColor without asking
 * which set they got.
 */
const onDark = {
  title: { color: white },
  note: { color: baseStyleGuide.baseLightTextColorWithOpacity(0.85) },
  emblemColor: white,
};

const backgrounds = StyleSheet.create({
  plain: gradient('#fffaf4', '#ffefdc'),
  plainSelected: gradient('#ffd9ab', '#fdba6b'),
  top: gradient(primaryColor, primaryColorFirstShade),
  topSelected: gradient('#6b0004', '#330002'),
});

/** How a fare's row looks: TarlaMax stands out, and a round trip colours the chosen fare. */
export function fareLook(fareTypeId: string, isSelected: boolean) {
  // Only this exact id gets the dark look; any other falls through to the light one. Selection
  // changes just the background, so the text colours must be readable on both gradients of their
  // pair.
  if (fareTypeId === 'tarlamax') return { ...onDark, row: isSelected ? backgrounds.topSelected : backgrounds.top };
  return { ...onLight, row: isSelected ? backgrounds.plainSelected : backgrounds.plain };
}
