import { credentialStorage, deviceStorage } from '#/platform/deviceStorage';
import { DAY, HOUR } from '#/utils/durations';
import { storage } from '#/utils/storage';
import { storageUtils } from '#/utils/storageUtils';

const now = new Date('2026-03-01T10:00:00Z');

beforeEach(() => {
  jest.useFakeTimers({ now });
});

test('an entry answers until its expiry passes', async () => {
  storageUtils.storeToken('abc');
  storageUtils.storeUserDetails({ id: 7 }, 30 * DAY);
  await expect(storageUtils.retrieveToken()).resolves.toBe('abc');

  jest.setSystemTime(now.getTime() + DAY);
  await expect(storageUtils.retrieveToken()).rejects.toThrow();
  await expect(storageUtils.retrieveUserDetails()).resolves.toEqual({ id: 7 });

  storageUtils.storeUserDetails('');
  await expect(storageUtils.retrieveUserDetails()).resolves.toBeNull();
});

test('what signs a member in and gift cards lie in the secure storage alone', async () => {
  await storage.save({ key: 'auth-token-key', data: { token: 'abc' } });
  await storage.save({ key: 'gcInfo', data: { value: [] } });
  for (const key of ['auth-token-key', 'gcInfo']) {
    await expect(deviceStorage.getItem(key)).resolves.toBeNull();
    await expect(credentialStorage.getItem(key)).resolves.toContain('rawData');
  }
});

test('the token is given up when the device does not answer within 100 ms', async () => {
  jest.spyOn(credentialStorage, 'getItem').mockReturnValueOnce(new Promise(() => {}));
  const token = storageUtils.retrieveToken();
  jest.advanceTimersByTime(100);
  await expect(token).resolves.toBeNull();
});

const entry = (rawData: unknown) => JSON.stringify({ rawData, expires: now.getTime() + HOUR });

test.each([
  ['missing', null],
  ['no JSON', '{"rawData":'],
  ['no entry', '"text"'],
  ['empty', entry(null)],
  ['of another kind', entry(5)],
  ['without a fitting value', entry({ value: 5 })],
])('a record that is %s gives the fallbacks', async (_, text) => {
  const keys = ['recentSearches', 'new-exp-modal-key', 'tripDates'];
  await Promise.all(keys.map((key) => (text ? deviceStorage.setItem(key, text) : deviceStorage.removeItem(key))));

  await expect(storageUtils.syncRecentSearches()).resolves.toEqual([]);
  await expect(storageUtils.retrieveNewExpModalKey()).resolves.toBe(true);
  await expect(storageUtils.syncTripDates()).resolves.toEqual({});
});

test('a stored "no" is not taken for a missing record', async () => {
  storageUtils.storeNewExpModalKey(false);
  await expect(storageUtils.retrieveNewExpModalKey()).resolves.toBe(false);
});

test('trip dates come back as dates, and no return date stays none', async () => {
  await storage.save({ key: 'tripDates', data: { onWardDate: now, returnDate: '' } });
  await expect(storageUtils.syncTripDates()).resolves.toEqual({ onWardDate: now, returnDate: '' });
});

test('the check-in hand-over has no expiry on phones', async () => {
  const params = {
    isCheckinFlow: true,
    location: '',
    checkinJourneyKey: 'j1',
    checkinSegmentKey: 's1',
    checkinPassengerKeys: 'p1,p2',
    checkinJourneys: '[]',
  };
  await storageUtils.setCheckinParams(params);
  jest.setSystemTime(now.getTime() + 1000 * HOUR);
  await expect(storageUtils.retrieveCheckinParams()).resolves.toEqual(params);
  await deviceStorage.setItem('_c_j_w', '{"isCheckinFlow":');
  await expect(storageUtils.retrieveCheckinParams()).resolves.toEqual({});
});
