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
export const PAYMENT_ORDER = 'ipjo';
/** Those of other sales that the gateway may have taken money for. */
export const OTHER_ORDERS = 'otherPaymentOrders';
export const BOOKED_ORDER = 'bookedPaymentOrder';
/** What a payment is about, while the traveller is at the bank. */
export const PAYMENT_ATTEMPT = 'prePaymentDetails';
export const FEATURE_CONFIG_STORAGE_CONSTANT = 'app/App/FEATURE-CONFIG-STORAGE-CONSTANT';
export const META_INFO_STORAGE_CONSTANT = 'app/App/META-INFO-STORAGE-CONSTANT';
export const MEALS_META_INFO_STORAGE_CONSTANT = 'app/App/MEALS-META-INFO-STORAGE-CONSTANT';
/** How often the add-ons have offered the TarlaMax bundle: once in a new booking. It lies there as a plain text. */
export const CAMPAIGN_PROMPTS = 'showTarlaMaxCampainPromptCount';

export const ONBOARDING_SCREEN_VISIBLITY_INTERVAL = 10 * DAY;

/** What a tab is doing is no other tab's business: so the notes of a sale lie there, too (`noteOfSale`). */
type Rule =
  | { readonly place: 'tab' | 'encryptedInTab'; readonly kind: 'note' }
  | {
      readonly place: 'device' | 'tab' | 'credentials';
      /** A value has a record around it. */
      readonly kind: 'record' | 'list' | 'flag' | 'value';
    };

/** Where each thing lies that the app keeps, and what it is. Earlier versions of the app have written the same. */
export const storedRecords = {
  [TOKEN_LOCAL_STORAGE_KEY]: { place: 'credentials', kind: 'record' },
  [USER_DETAILS]: { place: 'credentials', kind: 'value' },
  [NEW_EXP_MODAL_KEY]: { place: 'device', kind: 'value' },
  continueAsGuest: { place: 'device', kind: 'flag' },
  recentSearches: { place: 'device', kind: 'list' },
  tripOrigin: { place: 'device', kind: 'record' },
  tripDestination: { place: 'device', kind: 'record' },
  tripDates: { place: 'device', kind: 'record' },
  flightStatusInfo: { place: 'device', kind: 'record' },
  spentBalance: { place: 'device', kind: 'value' },
  [FEATURE_CONFIG_STORAGE_CONSTANT]: { place: 'device', kind: 'record' },
  [META_INFO_STORAGE_CONSTANT]: { place: 'device', kind: 'record' },
  [MEALS_META_INFO_STORAGE_CONSTANT]: { place: 'device', kind: 'record' },
  [PAYMENT_ORDER]: { place: 'device', kind: 'record' },
  [OTHER_ORDERS]: { place: 'device', kind: 'list' },
  [BOOKED_ORDER]: { place: 'device', kind: 'value' },
  [PAYMENT_ATTEMPT]: { place: 'device', kind: 'record' },
  [CHECKIN_PARAMS]: { place: 'tab', kind: 'record' },
  [TYPED_ENTRIES]: { place: 'tab', kind: 'record' },
  [HIDDEN_PRICES]: { place: 'tab', kind: 'value' },
  [INSURANCE_OPTED]: { place: 'tab', kind: 'note' },
  [INSURED_TRAVELLERS]: { place: 'tab', kind: 'note' },
  [COMMITTED]: { place: 'tab', kind: 'note' },
  [CHOSEN]: { place: 'tab', kind: 'note' },
  [CREDIT]: { place: 'tab', kind: 'note' },
  [POINTS]: { place: 'tab', kind: 'note' },
  [PROMO_CODE]: { place: 'tab', kind: 'note' },
  [GIFT_CARDS]: { place: 'encryptedInTab', kind: 'note' },
} as const satisfies Readonly<Record<string, Rule>>;

type Rules = typeof storedRecords;

/** The keys of one kind. */
export type KeyOf<Kind extends Rule['kind']> = {
  [Key in keyof Rules]: Rules[Key]['kind'] extends Kind ? Key : never;
}[keyof Rules];

/** Records that name their owner, too, and lie on the device: a contact for the next booking, and a prize. */
export type OwnedKey = `${string}-retain` | `gameVoucher ${string}`;

export type StorageKey = keyof Rules | OwnedKey;
