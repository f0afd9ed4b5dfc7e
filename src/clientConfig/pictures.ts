import { settings } from '#/utils/settings';

export const pictureOf = (name: string) => `${settings.imageHostUrl}/images/payment/${name}.png`;
export const bankLogo = (bankNumber: string) => pictureOf(`ic_bank_${bankNumber}`);
