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
} from 'react-native-svg';

export const rootProps = (testID: string, _customStyles?: CSSProperties, _name?: string) => ({ testID });
