import { Platform } from 'react-native';

/** A background that runs from one colour to the other, by default from left to right. */
export function gradient(startColor: string, endColor: string, direction = 'to right') {
  const image = `linear-gradient(${direction}, ${startColor}, ${endColor})`;
  return Platform.OS === 'web' ? { backgroundImage: image } : { experimental_backgroundImage: image };
}
