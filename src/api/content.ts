import type { HomeAnnouncement, HomeBanner } from '#/types/home';
import { clientApi } from '#/utils/clientApi';
import { type ListAnswer, withList } from './answer';
import { endpoints } from './endpoints';

export const listBanners = async () => withList(await clientApi.get<ListAnswer<HomeBanner>>(endpoints.fetchBanners));

export const listAnnouncements = async () =>
  withList(await clientApi.get<ListAnswer<HomeAnnouncement>>(endpoints.fetchAnnouncements));
