import { settings } from '#/utils/settings';

/** From the airline's image host. */
export const pictureOf = (name: string) => `${settings.imageHostUrl}/PWA/addonsicon/${name}.png`;
