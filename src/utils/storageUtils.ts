import dayjs from 'dayjs';
import type { Committed, SoldSeatTable, TravellerDobEntry } from '#/types/addons';
import type { Maybe } from '#/types/maybe';
import type { SearchParams, TripDate, TripDates } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type {
  AutoCheckInSsr,
  CheckinParams,
  HeldSeatBooking,
  RetainedContact,
  StoredPaymentOrder,
} from '#/types/storage';
import type { StoredUserDetails } from '#/types/user';
import { loadCheckinParams, removeCheckinParams, saveCheckinParams } from './checkinParams';
import { DAY, HOUR, MINUTE } from './durations';
import { EMPTY } from './empty';
import { storage } from './storage';
import {
  COMMITTED,
  EXPIRE_ADJACENT_SEAT,
  GIFT_CARDS,
  INSURANCE_OPTED,
  INSURED_TRAVELLERS,
  NEW_EXP_MODAL_KEY,
  ONBOARDING_SCREEN_VISIBLITY_INTERVAL,
  TOKEN_LOCAL_STORAGE_KEY,
  TYPED_ENTRIES,
  USER_DETAILS,
} from './storageKeys';

const SSR_KEYS = 'currentSSRKeys';
const VOUCHER = 'locallyAppliedVoucher';
const PAYMENT_ORDER = 'ipjo';
const FLIGHT_STATUS = 'flightStatusInfo';
/** Those of other sales that the gateway may have taken money for. */
const OTHER_ORDERS = 'otherPaymentOrders';
const BOOKED_ORDER = 'bookedPaymentOrder';
/** By then, money that came to no booking has gone back. */
const REFUND_TIME = 14 * DAY;

const ignore = () => {};

/** Starts a write that nobody waits for. */
function start(writing: Promise<void>) {
  writing.catch(ignore);
}

const storeValue = (key: string, value: unknown, expires?: number) =>
  start(storage.save({ key, data: { value }, expires }));

const kindOf = (data: unknown) => (Array.isArray(data) ? 'list' : typeof data);

/** What was stored may be missing, or of another kind than its readers expect. */
function fitting<T>(data: T | null | undefined, fallback: T) {
  if (data === null || data === undefined) return fallback;
  return fallback && kindOf(data) !== kindOf(fallback) ? fallback : data;
}

/** Never fails: a missing, expired or unreadable entry gives the fallback. */
const read = async <T>(key: string, fallback: T) => fitting(await storage.load<T>(key).catch(() => null), fallback);

async function readValue<T>(key: string, fallback: T) {
  const { value } = await read<{ readonly value?: T }>(key, EMPTY);
  return fitting(value, fallback);
}

const retrieveJuspayOrderId = () => read<Maybe<StoredPaymentOrder>>(PAYMENT_ORDER, EMPTY);
const retrieveOtherOrders = () => read<readonly StoredPaymentOrder[]>(OTHER_ORDERS, []);

const mayBeCharged = (order: Maybe<StoredPaymentOrder>): order is StoredPaymentOrder => Boolean(order.isHandedOver);

/** All orders that money may have been taken for, the latest first. */
const retrieveOrdersAtBank = async () =>
  [await retrieveJuspayOrderId(), ...(await retrieveOtherOrders())].filter(mayBeCharged);

/** JSON keeps dates as texts. One of only a date is that day on the device's own calendar. */
function toTripDate(stored: TripDate): TripDate {
  const date = dayjs(stored);
  return date.isValid() ? date.toDate() : '';
}

const withTripDates = <T extends TripDates>(stored: T): T => ({
  ...stored,
  onWardDate: toTripDate(stored.onWardDate),
  returnDate: toTripDate(stored.returnDate),
});

const isWhole = (station?: Partial<StationRecord> | null) => Boolean(station?.stationCode);

/** An earlier version of the app, or somebody's hand, may have left anything. */
function isSearch(stored: unknown): stored is SearchParams {
  const search: Partial<SearchParams> | null | undefined = typeof stored === 'object' ? stored : undefined;
  return isWhole(search?.origin) && isWhole(search?.destination) && typeof search?.pax?.adult === 'number';
}

let editing: Promise<unknown> = Promise.resolve();

/** One edit after the other, so that none overwrites what another has just added. */
function edit<T>(step: () => Promise<T>) {
  const edited = editing.then(step);
  editing = edited.catch(ignore);
  return edited;
}

const editSsrKeys = (change: (keys: readonly string[]) => readonly string[]) =>
  edit(async () => {
    const keys = await storage.load<readonly string[]>(SSR_KEYS);
    const changed = change(keys);
    if (changed !== keys) await storage.save({ key: SSR_KEYS, data: changed });
  });

const readTyped = <T extends object>() => read<Maybe<T>>(TYPED_ENTRIES, EMPTY);

/** What the app remembers on the device. A `store…` or `delete…` without a promise is not waited for. */
export const storageUtils = {
  storeToken: (token: string) => start(storage.save({ key: TOKEN_LOCAL_STORAGE_KEY, data: { token } })),
  /** Fails without a stored token; null when the device is slow to answer. */
  retrieveToken: async () => {
    const stored = await storage.loadInTime<{ readonly token?: string }>(TOKEN_LOCAL_STORAGE_KEY);
    return stored?.token ?? null;
  },
  forgetToken: () => start(storage.remove(TOKEN_LOCAL_STORAGE_KEY)),

  /** An empty text clears the details. */
  storeUserDetails: (details: StoredUserDetails | '', expires?: number) => storeValue(USER_DETAILS, details, expires),
  retrieveUserDetails: async () => (await readValue<StoredUserDetails | '' | null>(USER_DETAILS, null)) || null,

  storeNewExpModalKey: (isShown: boolean) => storeValue(NEW_EXP_MODAL_KEY, isShown),
  retrieveNewExpModalKey: () => readValue(NEW_EXP_MODAL_KEY, true),

  storeContinueAsGuestFlag: () =>
    storage.save({ key: 'continueAsGuest', data: true, expires: ONBOARDING_SCREEN_VISIBLITY_INTERVAL }),
  syncContinueAsGuestFlag: () => read('continueAsGuest', false),

  syncRecentSearches: async () =>
    (await read<readonly unknown[]>('recentSearches', [])).filter(isSearch).map(withTripDates),
  syncTripSource: (fallback: StationRecord) => read('tripOrigin', fallback),
  syncTripDestination: (fallback: StationRecord) => read('tripDestination', fallback),
  syncTripDates: async (): Promise<Maybe<TripDates>> => {
    const dates = await read<Maybe<TripDates>>('tripDates', EMPTY);
    return dates.onWardDate ? withTripDates(dates) : EMPTY;
  },
  storeFlightStatusInfo: (search: object) => start(storage.save({ key: FLIGHT_STATUS, data: search })),
  syncFlightStatusInfo: <T extends object>() => read<Maybe<T>>(FLIGHT_STATUS, EMPTY),

  clearSSRs: () => edit(() => storage.save({ key: SSR_KEYS, data: [] })),
  /** Fails when no list was started with `clearSSRs`. */
  addSSRKeys: (key: string) => editSsrKeys((keys) => (keys.includes(key) ? keys : [...keys, key])),
  deleteSSRKeys: (removed: string | readonly string[]) =>
    editSsrKeys((keys) => keys.filter((key) => ![removed].flat().includes(key))),

  retrieveSSRKeys: () => read<readonly string[]>(SSR_KEYS, []),

  storeDDFareFlag: (isHidden: boolean) => storeValue('DDFareFlag', isHidden),
  retrieveDDFareFlag: () => readValue<boolean | null>('DDFareFlag', null),

  storeInsuranceOptedFlag: (isOpted: boolean) => storeValue(INSURANCE_OPTED, isOpted),
  retrieveInsuranceOptedFlag: () => readValue<boolean | null>(INSURANCE_OPTED, null),
  deleteInsuranceOptedFlag: () => {
    start(storage.remove(INSURANCE_OPTED));
    start(storage.remove(INSURED_TRAVELLERS));
  },

  /** With the birth dates that were entered for the insurance. */
  storeInsuredTravellers: (travellers: readonly TravellerDobEntry[]) =>
    start(storage.save({ key: INSURED_TRAVELLERS, data: travellers, expires: HOUR })),
  retrieveInsuredTravellers: () => read<readonly TravellerDobEntry[]>(INSURED_TRAVELLERS, []),

  storeModificationFlowFlag: (isModifying: boolean) => storeValue('modificationFlowFlag', isModifying, HOUR),
  retrieveModificationFlowFlag: () => readValue<boolean | null>('modificationFlowFlag', null),
  deleteModificationFlowFlag: () => start(storage.remove('modificationFlowFlag')),

  storeGCInfo: (cards: readonly object[]) => storeValue(GIFT_CARDS, cards, HOUR),
  retrieveGCInfo: <T extends object>() => readValue<readonly T[] | null>(GIFT_CARDS, null),
  deleteGCInfo: () => start(storage.remove(GIFT_CARDS)),

  /** Of the travellers of a trip that is not booked yet. */
  editTypedEntries: <T extends object>(change: (earlier: Maybe<T>) => T) =>
    start(edit(async () => storage.save({ key: TYPED_ENTRIES, data: change(await readTyped<T>()), expires: HOUR }))),
  retrieveTypedEntries: <T extends object>() => edit(readTyped<T>),
  forgetTypedEntries: () => start(edit(() => storage.remove(TYPED_ENTRIES))),

  storeCSInfo: (creditShell: object) => storeValue('csInfo', creditShell, HOUR),
  retrieveCSInfo: <T extends object>() => readValue<T | null>('csInfo', null),
  deleteCSInfo: () => start(storage.remove('csInfo')),

  storeAutoCheckInSsrs: (ssrs: readonly AutoCheckInSsr[]) => storeValue('autoCheckInSsrs', ssrs, HOUR),
  retrieveAutoCheckInSsrs: () => readValue<readonly AutoCheckInSsr[]>('autoCheckInSsrs', []),

  storeSoldSeatsInfo: (seats: SoldSeatTable) => storeValue('soldSeatsInfo', seats, HOUR),
  retrieveSoldSeatsInfo: () => readValue<SoldSeatTable>('soldSeatsInfo', EMPTY),

  storeSoldSsrKeys: (keys: readonly string[]) => storeValue('soldSsrKeys', keys, HOUR),
  retrieveSoldSsrKeys: () => readValue<readonly string[]>('soldSsrKeys', []),

  /** Of one sale: any commit makes it another one. */
  storeCommitted: (sale: string, committed: Committed) =>
    start(storage.save({ key: COMMITTED, data: { sale, committed }, expires: HOUR })),
  retrieveCommitted: async (sale: string) => {
    const stored = await read<Maybe<{ sale: string; committed: Committed }>>(COMMITTED, EMPTY);
    return stored.sale === sale ? stored.committed : undefined;
  },

  storeDataToConfirmBooking: (held: readonly HeldSeatBooking[]) =>
    storage.save({ key: 'confirmBooking', data: held, expires: EXPIRE_ADJACENT_SEAT }),
  retrieveConfirmationBooking: () => read<readonly HeldSeatBooking[]>('confirmBooking', []),

  addLocallyAddedVoucherKey: (code: string) => storage.save({ key: VOUCHER, data: code }),
  fetchLocallyAddedVoucherKey: () => read<string | false>(VOUCHER, false),
  deleteAllVoucherKey: () => storage.remove(VOUCHER),

  /** An order of another sale is kept beside it if money may have been taken for that one. */
  setJuspayOrderId: (order: StoredPaymentOrder) =>
    edit(async () => {
      const others = (await retrieveOrdersAtBank()).filter(({ orderId }) => orderId !== order.orderId);
      await storage.save({ key: OTHER_ORDERS, data: others, expires: REFUND_TIME });
      await storage.save({
        key: PAYMENT_ORDER,
        data: order,
        expires: order.isHandedOver ? REFUND_TIME : 40 * MINUTE,
      });
    }).catch(ignore),
  retrieveJuspayOrderId,
  retrieveOrdersAtBank,
  /** Leaves an order that money may have been taken for: the payment page asks what became of it. */
  clearJuspayOrderId: async () => {
    const { isHandedOver } = await retrieveJuspayOrderId();
    if (!isHandedOver) await storage.remove(PAYMENT_ORDER).catch(ignore);
  },
  /** Only for the payment itself, once the order has done its work or has failed. */
  forgetJuspayOrder: (orderId: string) =>
    edit(async () => {
      if ((await retrieveJuspayOrderId()).orderId === orderId) await storage.remove(PAYMENT_ORDER);
      const others = (await retrieveOtherOrders()).filter((order) => order.orderId !== orderId);
      await storage.save({ key: OTHER_ORDERS, data: others, expires: REFUND_TIME });
    }).catch(ignore),
  /** Whoever steps back to the bank afterwards is led to the payment page once more. */
  storeBookedOrder: (orderId: string) => storeValue(BOOKED_ORDER, orderId),
  retrieveBookedOrder: () => readValue(BOOKED_ORDER, ''),

  setCheckinParams: (params: CheckinParams) => saveCheckinParams(params).catch(ignore),
  retrieveCheckinParams: async () => fitting<Maybe<CheckinParams>>(await loadCheckinParams().catch(() => null), EMPTY),
  clearCheckinParams: () => removeCheckinParams().catch(ignore),

  setRetainDetails: (key: string, value: RetainedContact) =>
    storage.save({ key, data: { value }, expires: 100 * DAY }).catch(console.error),
  retrieveRetainDetails: (key: string) => read<{ readonly value?: RetainedContact }>(key, EMPTY),
};
