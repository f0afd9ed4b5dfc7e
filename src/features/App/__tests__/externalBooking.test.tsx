/*
 * Checks what is read from a hand-over link, and that the page behind it doesn't replace the
 * session while a payment is still open.
 */
import { act, screen } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { storageUtils } from '#/utils/storageUtils';
import ExternalBooking, { readHandover } from '../ExternalBooking';

// The plus sign in the token must survive; reading it with `URLSearchParams` would make it a
// space.
test.each([
  ['?token=a+b%2Fc%3D&redirectTo=/booking%3Fstep%3D1', { token: 'a+b/c=', path: '/booking?step=1' }],
  ['?token=%E2%82%AC&redirectTo=/trips', { token: undefined, path: '/trips' }],
  ['?token=a%0D%0Ab', { token: undefined, path: '/' }],
  ['?token=t&redirectTo=//elsewhere.example', { token: 't', path: '/' }],
])('%s hands over what can be used', (search, handover) => {
  expect(readHandover(search)).toEqual(handover);
});

test('a link with another session waits until the payment in another tab is booked', async () => {
  jest.useFakeTimers();
  const app = await startTestApp({ signedOn: true });
  await storageUtils.setJuspayOrderId({
    orderId: 'VL1',
    paymentMethodCode: 'CARD',
    isHandedOver: true,
    handedOverAt: Date.now(),
    sale: { recordLocator: null, createdDate: '', modifiedDate: '', journeyKeys: [] },
  });
  // Read before the page opens, so that the later comparison proves the token in storage wasn't
  // replaced.
  const ownToken = await storageUtils.retrieveToken();
  await openPages(
    app,
    { '/externalBooking': <ExternalBooking /> },
    '/externalBooking?token=handed-over&redirectTo=/trips',
  );
  expect(await screen.findByText(/You are still paying for another trip/)).toBeVisible();
  await expect(storageUtils.retrieveToken()).resolves.toBe(ownToken);

  // Plays the part of the other tab. With the order gone, five seconds must be enough for the page
  // to notice and go on to `/trips`.
  await storageUtils.forgetJuspayOrder('VL1');
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(app.sentTo('/token')).toHaveLength(2);
  expect(navigation.location().pathname).toBe('/trips');
});
