/*
 * Defines the outline shared by both kinds of add button, so that they agree in size, and what is
 * laid over it while disabled.
 */
import { StyleSheet } from 'react-native';
import { notAllowedCursor } from '#/components/notAllowedCursor';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

export const { frame, disabledFrame } = StyleSheet.create({
  frame: {
    ...baseStyleSheet.fullBorder,
    flexDirection: 'row',
    width: 86,
    height: 35,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    overflow: 'hidden',
  },
  disabledFrame: { ...notAllowedCursor, backgroundColor: baseStyleGuide.galleryApproxColor },
});
