import type { FeatureConfig, MetaInfo } from '#/types/config';
import { encryptWithPassPhrase } from './passPhraseEncryption';
import { settings } from './settings';

/** A page of the loyalty club that knows the member by the encrypted token details. */
export function clubAddress(
  path: string,
  userTokenDetails: object,
  metaInfo: MetaInfo | undefined,
  featureConfig: FeatureConfig,
) {
  if (featureConfig.disableTarlaClubDashboard) return '/';
  const userTokenKey = encryptWithPassPhrase(JSON.stringify(userTokenDetails), settings.userTokenKey);
  return `${metaInfo?.tarlaClubUrl ?? ''}${path}?userTokenKey=${userTokenKey}`;
}
