import { createContext } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';
import { siteUtils } from './siteUtils';

export interface ScreenDims extends Readonly<ScaledSize> {
  /** How wide the content may be. */
  readonly maxWidth: number;
  readonly isDesktop: boolean;
}

export const screenDimsOf = (window: ScaledSize): ScreenDims => ({
  ...window,
  maxWidth: siteUtils.calcMaxWidth(window),
  isDesktop: siteUtils.isDesktopDims(window),
});

export const ScreenDimsContext = createContext(screenDimsOf(Dimensions.get('window')));
