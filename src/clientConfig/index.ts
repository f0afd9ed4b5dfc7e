import { whiteLogo } from '#/platform/whiteLogo';
import { settings } from '#/utils/settings';
import logo from '#images/airline-logos/velora.png';
import { airlineName } from './airlineName';
import { environment } from './environments';
import { pictureOf } from './pictures';
import { upiIcons, upiOptionsList, upiProviders } from './walletsAndUpi';

const cardIcons: Readonly<Record<string, string>> & { readonly DEFAULT: string } = {
  VISA: pictureOf('visa'),
  MASTERCARD: pictureOf('mastercard'),
  RUPAY: pictureOf('rupay'),
  AMEX: pictureOf('amex'),
  DEFAULT: pictureOf('card'),
};

/** The airline's name, logos and accounts, and the ways of paying that the payment page offers. */
export const clientConfig = {
  airlineName,
  checkinPassLogo: { path: logo, dimensions: { width: 73, height: 20 } },
  homeHeaderLogo: { path: whiteLogo, dimensions: { width: 97, height: 26 } },
  serverDownLogo: { path: logo },
  staticPagesUrl: settings.staticPagesUrl,

  gtmId: settings.gtmId,
  sentryProjectId: settings.sentryProjectId,
  sentryPublicKey: settings.sentryPublicKey,
  googleCaptcha: { siteKey: settings.captchaSiteKey },
  userTokenKey: settings.userTokenKey,

  paymentName: 'Velora',
  paymentDescription: 'Pay Velora',
  paytmMID: settings.paytmMerchantId,
  razorpayClientKey: settings.razorpayClientKey,
  action: 'payment_page',
  juspayMerchantId: settings.juspayMerchantId,
  juspayMerchantKeyId: settings.juspayMerchantKeyId,
  juspayClientId: 'velora_web',
  juspayEncodingKey: settings.juspayEncodingKey,
  juspayEncodingVersion: '2017-04-26',
  cybersourceMerchantId: settings.cybersourceMerchantId,
  cybersourceOrgId: settings.cybersourceOrgId,
  cybersourceUrl: settings.cybersourceUrl,

  cardIcons,
  payLaterLogo: pictureOf('paylater-lender'),
  upiIcons,
  upiProviders,
  upiOptionsList,
  ...environment,
};
