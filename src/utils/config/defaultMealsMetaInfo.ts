import type { MealsMetaInfo } from '#/types/config';
import { defaultMetaInfo } from './defaultMetaInfo';

const {
  blockNewPromoApplication,
  corporateProductClass,
  displayWomenSpecialFareTillDate,
  displayHealthProfessionalTillDate,
  displayDoubledoseFareTillDate,
  excessBaggage,
  unsupportedCurrency,
  availableCurrencies,
  tarlaClubAPIAlertMessage,
  ...shared
} = defaultMetaInfo;

export const defaultMealsMetaInfo: MealsMetaInfo = { ...shared, travelDateForPnrCredit: '2021-02-28' };
