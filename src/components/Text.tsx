import type { ComponentPropsWithRef } from 'react';
import { Text as PlainText, Platform, StyleSheet, type TextStyle } from 'react-native';
import { fontFamily } from '#/utils/fontFamily';

/** On the web, text takes the page's colour and font. */
export const { defaultTextStyle } = StyleSheet.create({
  defaultTextStyle: Platform.select<TextStyle>({
    android: { fontFamily: fontFamily.roboto },
    web: { color: 'inherit', fontFamily: 'inherit' },
    default: {},
  }),
});

/** Phones enlarge text for those who want it, up to three times. Beyond this, prices have no room beside their buttons. */
export const LARGEST_SCALE = 1.5;

/**
 * Bare text doesn't stand beside elements that come and go: a browser that translates the page puts elements of its own in
 * its place, and React no longer finds it there.
 */
export function Text({ style, ...props }: ComponentPropsWithRef<typeof PlainText>) {
  return <PlainText maxFontSizeMultiplier={LARGEST_SCALE} {...props} style={[defaultTextStyle, style]} />;
}
