import type { HomeAnnouncement, HomeBanner } from '#/types/home';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const listBanners = () => clientApi.get<{ readonly data: readonly HomeBanner[] }>(endpoints.fetchBanners);

export const listAnnouncements = () =>
  clientApi.get<{ readonly data: readonly HomeAnnouncement[] }>(endpoints.fetchAnnouncements);
