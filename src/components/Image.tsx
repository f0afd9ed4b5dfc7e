import { type ImageProps, Image as PlainImage } from 'react-native';

/** `alt` tells what the picture shows; phones read it, browsers `aria-label`. Without it, the picture only decorates. */
export const Image = ({ alt, ...props }: ImageProps) => <PlainImage {...props} alt={alt} aria-label={alt} />;

/** Has a picture ready for when it is drawn. */
export async function fetchPicture(uri: string) {
  try {
    await PlainImage.prefetch(uri);
  } catch {
    // One that can't be had fails where it is drawn, too.
  }
}
