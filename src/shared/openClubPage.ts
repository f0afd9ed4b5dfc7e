import type { UserTokenDetails } from '#/features/App/model/types';
import { thisPage } from '#/platform/navigation';
import type { FeatureConfig, MetaInfo } from '#/types/config';

interface Member {
  readonly userTokenDetails?: UserTokenDetails;
  readonly metaInfo?: MetaInfo;
  readonly featureConfig?: FeatureConfig;
}

/** Shows a page of the loyalty club's site inside the app; the home screen while the club shows none. */
export async function openClubPage(header: string, path: string, member: Member) {
  const page = thisPage();
  const { userTokenDetails = {}, metaInfo, featureConfig } = member;
  if (featureConfig?.disableTarlaClubDashboard || !metaInfo?.tarlaClubUrl) {
    page.push('/');
    return;
  }
  const { clubAddress } = await import('#/utils/clubAddress');
  const webviewUrl = clubAddress(metaInfo.tarlaClubUrl + path, userTokenDetails);
  page.push('/#profile-webview', { header, webviewUrl });
}
