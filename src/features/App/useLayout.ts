import { useContext, useEffect } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { clientApi } from '#/utils/clientApi';
import { type ScreenDims, ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { MOBILE_MAX_WIDTH, siteUtils } from '#/utils/siteUtils';
import { selectFeatureConfig } from './model/selectors';

/** The backend answers wide windows differently. */
export const tellLayout = ({ isDesktop }: Pick<ScreenDims, 'isDesktop'>) => {
  if (Platform.OS === 'web') clientApi.setHeaders({ os: isDesktop ? 'desktop' : 'web' });
};

/** The window as the screens draw for it: the settings can give every one the phone's layout. */
export function useLayout(): ScreenDims {
  const dims = useContext(ScreenDimsContext);
  const isDesktop = siteUtils.renderDesktopComponent(dims, useSelector(selectFeatureConfig));
  useEffect(() => tellLayout({ isDesktop }), [isDesktop]);
  return isDesktop === dims.isDesktop ? dims : { ...dims, isDesktop, maxWidth: MOBILE_MAX_WIDTH };
}
