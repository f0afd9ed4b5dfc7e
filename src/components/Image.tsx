import { type ImageProps, Image as PlainImage } from 'react-native';

/** `alt` tells what the picture shows; phones read it, browsers `aria-label`. Without it, the picture only decorates. */
export const Image = ({ alt, ...props }: ImageProps) => <PlainImage {...props} alt={alt} aria-label={alt} />;
