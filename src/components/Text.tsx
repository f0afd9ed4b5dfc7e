import { Children, type ComponentPropsWithRef, type ReactNode } from 'react';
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

const isBare = (part: ReactNode) => typeof part === 'string' || typeof part === 'number';

/**
 * A browser that translates the page puts elements of its own in the place of bare texts. React finds them again only
 * where a text stands alone in its element: beside others it would stay as it was, or the page would fail.
 */
function keepApart(children: ReactNode) {
  if (!Array.isArray(children)) return children;
  const parts = Children.toArray(children);
  if (parts.every(isBare)) return parts.join('');
  return Children.map(children, (part) => (isBare(part) ? <PlainText>{part}</PlainText> : part));
}

export function Text({ style, children, ...props }: ComponentPropsWithRef<typeof PlainText>) {
  return (
    <PlainText maxFontSizeMultiplier={LARGEST_SCALE} {...props} style={[defaultTextStyle, style]}>
      {keepApart(children)}
    </PlainText>
  );
}
