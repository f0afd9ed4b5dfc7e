import { apiUrl } from '#/platform/apiUrl';

// What a build is given from outside. Each name is written out, for a release bundle holds no other; the defaults make
// the app work with the stand-in backend.
export const settings = {
  apiUrl,
  environment: process.env.EXPO_PUBLIC_ENVIRONMENT ?? 'production',

  /** The airline that flies some of Velora's flights. */
  partnerBrandName: process.env.EXPO_PUBLIC_PARTNER_BRAND_NAME ?? 'Sunvia',

  /** The payment SDK ends a payment when it reaches an address of this host. */
  hostName: process.env.EXPO_PUBLIC_HOST_NAME ?? 'www.velora.example',
  /** The site that was there before this app. */
  webSiteUrl: process.env.EXPO_PUBLIC_WEB_SITE_URL ?? 'https://www.velora.example',
  mobileWebSiteUrl: process.env.EXPO_PUBLIC_MOBILE_WEB_SITE_URL ?? 'https://m.velora.example',
  playStoreUrl:
    process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? 'https://play.google.com/store/apps/details?id=com.velora.app',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/app/velora/id0000000000',
  staticPagesUrl: process.env.EXPO_PUBLIC_STATIC_PAGES_URL ?? 'https://www.velora.example',
  clubUrl: process.env.EXPO_PUBLIC_CLUB_URL ?? `${apiUrl}/club`,
  changeAssistUrl: process.env.EXPO_PUBLIC_CHANGE_ASSIST_URL ?? 'https://changeassist.velora.example',
  groupBookingUrl: process.env.EXPO_PUBLIC_GROUP_BOOKING_URL ?? 'https://groups.velora.example',
  smeUrl: process.env.EXPO_PUBLIC_SME_URL ?? 'https://sme.velora.example',
  cargoUrl: process.env.EXPO_PUBLIC_CARGO_URL ?? 'https://cargo.velora.example',
  taxiUrl: process.env.EXPO_PUBLIC_TAXI_URL ?? 'https://taxi.velora.example',
  shuttleUrl: process.env.EXPO_PUBLIC_SHUTTLE_URL ?? 'https://shuttle.velora.example',
  holidaysUrl: process.env.EXPO_PUBLIC_HOLIDAYS_URL ?? 'https://holidays.velora.example',
  giftCardUrl: process.env.EXPO_PUBLIC_GIFT_CARD_URL ?? 'https://giftcards.velora.example',
  entertainmentUrl: process.env.EXPO_PUBLIC_ENTERTAINMENT_URL ?? 'https://screen.velora.example',
  passengerCharterUrl: process.env.EXPO_PUBLIC_PASSENGER_CHARTER_URL ?? 'https://passengercharter.example',
  healthTestsUrl: process.env.EXPO_PUBLIC_HEALTH_TESTS_URL ?? 'https://healthtests.example',
  imageHostUrl: process.env.EXPO_PUBLIC_IMAGE_HOST_URL ?? `${apiUrl}/api/v1/content/pictures`,
  assetHostUrl: process.env.EXPO_PUBLIC_ASSET_HOST_URL ?? 'https://assets.velora.example',
  gstDownloadUrl: process.env.EXPO_PUBLIC_GST_DOWNLOAD_URL ?? apiUrl,
  eTicketUrl: process.env.EXPO_PUBLIC_E_TICKET_URL ?? apiUrl,
  qrCodeUrl: process.env.EXPO_PUBLIC_QR_CODE_URL ?? `${apiUrl}/VeloraServices/handlers/QRCodeGenerator.ashx`,

  /** Two agencies book the stay that a country may ask of its visitors. */
  northwayBookingUrl: process.env.EXPO_PUBLIC_NORTHWAY_BOOKING_URL ?? 'https://northway.example',
  northwayEmail: process.env.EXPO_PUBLIC_NORTHWAY_EMAIL ?? 'stay@northway.example',
  northwayPhone: process.env.EXPO_PUBLIC_NORTHWAY_PHONE ?? '+966 11 555 0134',
  bluepeakBookingUrl: process.env.EXPO_PUBLIC_BLUEPEAK_BOOKING_URL ?? 'https://bluepeak.example',
  bluepeakEmail: process.env.EXPO_PUBLIC_BLUEPEAK_EMAIL ?? 'book@bluepeak.example',
  bluepeakPhone: process.env.EXPO_PUBLIC_BLUEPEAK_PHONE ?? '+966 11 555 0178',

  razorpayScriptUrl: process.env.EXPO_PUBLIC_RAZORPAY_SCRIPT_URL ?? `${apiUrl}/payment-gateway/razorpay.js`,
  razorpayClientKey: process.env.EXPO_PUBLIC_RAZORPAY_CLIENT_KEY ?? 'rzp_test_VeloraStandIn1',
  paytmMerchantId: process.env.EXPO_PUBLIC_PAYTM_MERCHANT_ID ?? 'VeloraStandIn0000001',
  paytmTransactionUrl: process.env.EXPO_PUBLIC_PAYTM_TRANSACTION_URL ?? `${apiUrl}/payment-gateway/paytm`,
  juspayScriptUrl: process.env.EXPO_PUBLIC_JUSPAY_SCRIPT_URL ?? `${apiUrl}/payment-gateway/juspay.js`,
  juspayV3ScriptUrl: process.env.EXPO_PUBLIC_JUSPAY_V3_SCRIPT_URL ?? `${apiUrl}/payment-gateway/juspay-v3.js`,
  juspaySdkEnvironment: process.env.EXPO_PUBLIC_JUSPAY_SDK_ENV ?? 'sandbox',
  juspayMerchantId: process.env.EXPO_PUBLIC_JUSPAY_MERCHANT_ID ?? 'velora',
  juspayMerchantKeyId: process.env.EXPO_PUBLIC_JUSPAY_MERCHANT_KEY_ID ?? '1000',
  juspayEncodingKey: process.env.EXPO_PUBLIC_JUSPAY_ENCODING_KEY ?? '000000000000000000000000000000',
  cybersourceUrl: process.env.EXPO_PUBLIC_CYBERSOURCE_URL ?? `${apiUrl}/payment-gateway/fingerprint`,
  cybersourceMerchantId: process.env.EXPO_PUBLIC_CYBERSOURCE_MERCHANT_ID ?? 'velora',
  cybersourceOrgId: process.env.EXPO_PUBLIC_CYBERSOURCE_ORG_ID ?? 'velora01',

  /** The pass phrase that the loyalty club's pages decrypt the member's details with. */
  userTokenKey: process.env.EXPO_PUBLIC_USER_TOKEN_KEY ?? '00000000-0000-0000-0000-000000000000',
  /** Of the voice assistant. */
  slangBuddyId: process.env.EXPO_PUBLIC_SLANG_BUDDY_ID ?? '',
  slangApiKey: process.env.EXPO_PUBLIC_SLANG_API_KEY ?? '',
  captchaSiteKey: process.env.EXPO_PUBLIC_CAPTCHA_SITE_KEY ?? '',
  gtmId: process.env.EXPO_PUBLIC_GTM_ID ?? '',
  sentryProjectId: process.env.EXPO_PUBLIC_SENTRY_PROJECT_ID ?? '',
  sentryPublicKey: process.env.EXPO_PUBLIC_SENTRY_PUBLIC_KEY ?? '',
} as const;
