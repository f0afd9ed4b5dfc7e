/*
 * Gives the icons their drawing elements on phones, straight from `react-native-svg`.
 */
import type { CSSProperties } from 'react';

export {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Svg,
  Text,
} from 'react-native-svg';

/**
 * Takes the same arguments as in the browser, but uses only the test ID.
 */
export const rootProps = (testID: string, _customStyles?: CSSProperties, _name?: string) => ({ testID });
