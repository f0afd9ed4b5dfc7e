import { DAY } from './durations';

export const TOKEN_LOCAL_STORAGE_KEY = 'auth-token-key';
export const NEW_EXP_MODAL_KEY = 'new-exp-modal-key';
export const USER_DETAILS = 'user-details';
export const INSURANCE_OPTED = 'insurance-opted';
export const INSURED_TRAVELLERS = 'insured-travellers';
export const GIFT_CARDS = 'gcInfo';
export const CREDIT = 'csInfo';
export const POINTS = 'app/PrePaymentPage/LOYALTYPOINTSSTORAGECONSTANT';
export const PROMO_CODE = 'promoCode';
export const HIDDEN_PRICES = 'DDFareFlag';
export const TYPED_ENTRIES = 'typedEntries';
export const COMMITTED = 'committedAddons';
export const CHOSEN = 'chosenAddons';
export const CHECKIN_PARAMS = '_c_j_w';
/** How often the add-ons have offered the TarlaMax bundle: once in a new booking. */
export const CAMPAIGN_PROMPTS = 'showTarlaMaxCampainPromptCount';

export const ONBOARDING_SCREEN_VISIBLITY_INTERVAL = 10 * DAY;
