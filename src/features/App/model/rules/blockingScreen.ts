import type { AppSlice } from '../types';

export type BlockingScreen = 'update' | 'maintenance' | 'serverUpgrade' | 'serverDown' | 'splash';

/** What stands in for the routes, if anything; the first reason counts. */
export function blockingScreen(app: AppSlice, path: string, appVersion: string): BlockingScreen | null {
  const { featureConfig, metaInfo } = app;
  const isOutdated = Boolean(metaInfo.buildVersion) && metaInfo.buildVersion !== appVersion;
  if (featureConfig.disableForceUpdate === false && isOutdated && !app.hideAppUpdate) return 'update';
  if (featureConfig.appMaintainence?.app) return 'maintenance';
  if (!featureConfig.disableServerUpgrade) return 'serverUpgrade';
  if (!featureConfig.disableServerDown) return 'serverDown';

  const isSplashOver = featureConfig.disableSplashScreen || !app.showSplashScreen;
  const mayEnter = path === '/' || app.authorizationToken.isAuthenticated;
  return isSplashOver && mayEnter ? null : 'splash';
}
