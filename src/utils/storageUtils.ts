import dayjs from 'dayjs';
import type { Maybe } from '#/types/maybe';
import type { SearchParams, TripDate, TripDates } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type { CheckinParams, RetainedContact, StoredPaymentOrder } from '#/types/storage';
import type { StoredUserDetails } from '#/types/user';
import { loadCheckinParams, removeCheckinParams, saveCheckinParams } from './checkinParams';
import { DAY, HOUR, MINUTE } from './durations';
import { EMPTY } from './empty';
import { startWrite } from './startWrite';
import { storage } from './storage';
import {
  BOOKED_ORDER,
  HIDDEN_PRICES,
  type KeyOf,
  NEW_EXP_MODAL_KEY,
  ONBOARDING_SCREEN_VISIBLITY_INTERVAL,
  OTHER_ORDERS,
  type OwnedKey,
  PAYMENT_ORDER,
  type StorageKey,
  TOKEN_LOCAL_STORAGE_KEY,
  TYPED_ENTRIES,
  USER_DETAILS,
} from './storageKeys';

/** By then, money that came to no booking has gone back. */
const REFUND_TIME = 14 * DAY;

const ignore = () => {};

const storeValue = (key: KeyOf<'value'>, value: unknown, expires?: number) =>
  startWrite(storage.save({ key, data: { value }, expires }));

const kindOf = (data: unknown) => (Array.isArray(data) ? 'list' : typeof data);

/** What was stored may be missing, or of another kind than its readers expect. */
function fitting<T>(data: T | null | undefined, fallback: T) {
  if (data === null || data === undefined) return fallback;
  return fallback && kindOf(data) !== kindOf(fallback) ? fallback : data;
}

/** Never fails: a missing, expired or unreadable entry gives the fallback. */
const read = async <T>(key: StorageKey, fallback: T) => fitting(await storage.load<T>(key).catch(() => null), fallback);

const readRecord = <T extends object>(key: KeyOf<'record'> | OwnedKey) => read<Maybe<T>>(key, EMPTY);
const readList = <T>(key: KeyOf<'list'>) => read<readonly T[]>(key, []);

async function readValue<T>(key: KeyOf<'value'>, fallback: T) {
  const { value } = await read<{ readonly value?: T }>(key, EMPTY);
  return fitting(value, fallback);
}

const retrieveJuspayOrderId = () => readRecord<StoredPaymentOrder>(PAYMENT_ORDER);
const retrieveOtherOrders = () => readList<StoredPaymentOrder>(OTHER_ORDERS);

const mayBeCharged = (order: Maybe<StoredPaymentOrder>): order is StoredPaymentOrder => Boolean(order.isHandedOver);

const without = (orders: readonly StoredPaymentOrder[], orderId?: string) =>
  orders.filter((order) => order.orderId !== orderId);

/** All orders that money may have been taken for, the latest first. */
async function retrieveOrdersAtBank() {
  const latest = await retrieveJuspayOrderId();
  const others = without(await retrieveOtherOrders(), latest.orderId);
  return [latest, ...others].filter(mayBeCharged);
}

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

const readTyped = <T extends object>() => readRecord<T>(TYPED_ENTRIES);

/** What the app remembers on the device. A `store…` or `delete…` without a promise is not waited for. */
export const storageUtils = {
  storeToken: (token: string) => startWrite(storage.save({ key: TOKEN_LOCAL_STORAGE_KEY, data: { token } })),
  /** Fails without a stored token; null when the device is slow to answer. */
  retrieveToken: async () => {
    const stored = await storage.loadInTime<{ readonly token?: string }>(TOKEN_LOCAL_STORAGE_KEY);
    return stored?.token ?? null;
  },
  /** Fails where the device has lost the token and has no room for it. One that lies there stays: it may be newer. */
  keepToken: (token: string) =>
    storage.load(TOKEN_LOCAL_STORAGE_KEY).catch(() => storage.save({ key: TOKEN_LOCAL_STORAGE_KEY, data: { token } })),
  forgetToken: () => startWrite(storage.remove(TOKEN_LOCAL_STORAGE_KEY)),

  /** An empty text clears the details. */
  storeUserDetails: (details: StoredUserDetails | '', expires?: number) => storeValue(USER_DETAILS, details, expires),
  retrieveUserDetails: async () => (await readValue<StoredUserDetails | '' | null>(USER_DETAILS, null)) || null,

  storeNewExpModalKey: (isShown: boolean) => storeValue(NEW_EXP_MODAL_KEY, isShown),
  retrieveNewExpModalKey: () => readValue(NEW_EXP_MODAL_KEY, true),

  storeContinueAsGuestFlag: () =>
    storage.save({ key: 'continueAsGuest', data: true, expires: ONBOARDING_SCREEN_VISIBLITY_INTERVAL }),
  syncContinueAsGuestFlag: () => read('continueAsGuest', false),

  syncRecentSearches: async () => (await readList('recentSearches')).filter(isSearch).map(withTripDates),
  syncTripSource: (fallback: StationRecord) => read('tripOrigin', fallback),
  syncTripDestination: (fallback: StationRecord) => read('tripDestination', fallback),
  syncTripDates: async (): Promise<Maybe<TripDates>> => {
    const dates = await readRecord<TripDates>('tripDates');
    return dates.onWardDate ? withTripDates(dates) : EMPTY;
  },
  storeFlightStatusInfo: (search: object) => startWrite(storage.save({ key: 'flightStatusInfo', data: search })),
  syncFlightStatusInfo: <T extends object>() => readRecord<T>('flightStatusInfo'),

  storeDDFareFlag: (isHidden: boolean) => storeValue(HIDDEN_PRICES, isHidden),
  retrieveDDFareFlag: () => readValue<boolean | null>(HIDDEN_PRICES, null),

  /** Of the travellers of a trip that is not booked yet. */
  editTypedEntries: <T extends object>(change: (earlier: Maybe<T>) => T) =>
    startWrite(
      edit(async () => storage.save({ key: TYPED_ENTRIES, data: change(await readTyped<T>()), expires: HOUR })),
    ),
  retrieveTypedEntries: <T extends object>() => edit(readTyped<T>),
  forgetTypedEntries: () => startWrite(edit(() => storage.remove(TYPED_ENTRIES))),

  /** A member has redeemed points or a voucher for a booking that is not made yet. */
  storeSpentBalance: (isSpent: boolean) => storeValue('spentBalance', isSpent),
  retrieveSpentBalance: () => readValue('spentBalance', false),

  /**
   * An order of another sale is kept beside it if money may have been taken for that one. On a full device each note stays
   * until the one that takes its place is written.
   */
  setJuspayOrderId: (order: StoredPaymentOrder) =>
    edit(async () => {
      const latest = await retrieveJuspayOrderId();
      const others = await retrieveOtherOrders();
      // Another tab may have taken the same order to the bank meanwhile.
      const known = [latest, ...others].find(({ orderId }) => orderId === order.orderId);
      const data = { ...known, ...order };
      if (mayBeCharged(latest) && latest.orderId !== order.orderId) {
        const kept = [latest, ...without(others, latest.orderId)];
        await storage.save({ key: OTHER_ORDERS, data: kept, expires: REFUND_TIME });
      }
      await storage.save({ key: PAYMENT_ORDER, data, expires: data.isHandedOver ? REFUND_TIME : 40 * MINUTE });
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
      const others = without(await retrieveOtherOrders(), orderId);
      await storage.save({ key: OTHER_ORDERS, data: others, expires: REFUND_TIME });
    }).catch(ignore),
  /** Stepping back to the bank afterwards leads to the payment page once more. */
  storeBookedOrder: (orderId: string) => storeValue(BOOKED_ORDER, orderId),
  retrieveBookedOrder: () => readValue(BOOKED_ORDER, ''),

  setCheckinParams: (params: CheckinParams) => saveCheckinParams(params).catch(ignore),
  retrieveCheckinParams: async () => fitting<Maybe<CheckinParams>>(await loadCheckinParams().catch(() => null), EMPTY),
  clearCheckinParams: () => removeCheckinParams().catch(ignore),

  setRetainDetails: (key: OwnedKey, value: RetainedContact) =>
    storage.save({ key, data: { value }, expires: 100 * DAY }).catch(console.error),
  retrieveRetainDetails: (key: OwnedKey) => readRecord<{ readonly value: RetainedContact }>(key),
};
