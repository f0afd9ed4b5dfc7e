/*
 * Holds the feature switches that the backend starts from, and small sets of changes to them by
 * situation. A situation names just the switches and settings in which it differs, some of them
 * undoing a value set here: `splash-screen` turns `disableSplashScreen` back to false.
 */
import type { FeatureConfig, MetaInfo } from '#/types/config';
import { defaultFeatureConfig } from '#/utils/config/defaultFeatureConfig';

/**
 * The defaults are spread first so that the lines below win; moved to the end, they would
 * overwrite each of these that they also define. Most switches are negative, so false leaves a
 * feature on.
 */
export const featureConfig: FeatureConfig = {
  ...defaultFeatureConfig,
  disableSaleLabel: false,
  disableSpecialCategory: false,
  disableSplashScreen: true,
  disableTarlaClubDashboard: false,
  disableTripsRedirectionToOldSite: true,
  disableWebCheckinSingleChildPassenger: true,
};

/** What changes in the settings for a visitor whose `situation` cookie names one of these. */
export const situations: Readonly<Record<string, { features?: FeatureConfig; meta?: Partial<MetaInfo> }>> = {
  'server-down': { features: { disableServerDown: false } },
  'server-upgrade': {
    features: { disableServerUpgrade: false },
    meta: {
      systemUpgradeData: {
        pageContent1: 'We are upgrading our systems to serve you better.',
        pageContent2: 'Booking, check-in and trip changes will be back shortly.',
        pageContent3: 'Need help right now? Our call centre is open around the clock.',
      },
    },
  },
  maintenance: { features: { appMaintainence: { app: true } } },
  'forced-update': { features: { disableForceUpdate: false }, meta: { buildVersion: '999.0.0' } },
  'splash-screen': { features: { disableSplashScreen: false } },
  'club-down': { features: { disableTarlaClubAPI: true } },
  'combined-search': { meta: { enableGraphSearch: true } },
};
