import { type ComponentType, memo, useContext } from 'react';
import { FeatureConfigContext } from './appContexts';
import { ScreenDimsContext } from './ScreenDimsContext';
import { siteUtils } from './siteUtils';

/** A page that follows the window between its mobile and its desktop layout. */
export function makeResponsivePage<Props extends object>(
  MobilePage: ComponentType<Props>,
  DesktopPage: ComponentType<Props & { readonly isDesktop: boolean }>,
) {
  function ResponsivePage(props: Props) {
    const dims = useContext(ScreenDimsContext);
    const featureConfig = useContext(FeatureConfigContext);
    const isDesktop = siteUtils.renderDesktopComponent(dims, featureConfig);
    return isDesktop ? <DesktopPage {...props} isDesktop /> : <MobilePage {...props} />;
  }
  return memo(ResponsivePage);
}
