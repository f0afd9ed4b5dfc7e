import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readOpenBooking } from '#/api/openBooking';
import { refusal } from '#/testing/startTestApp';
import { GOVT } from '#/utils/booking/specialFares';
import { DAY } from '#/utils/durations';
import { bookFare, isAt, openPayment, pay } from './openPayment';

it('says when a hold is refused, and books a government fare once, however often the button is pressed', async () => {
  const { meet, sentTo, state } = await openPayment('ONHOLD', () => bookFare(GOVT));
  fireEvent.press(screen.getByTestId('payment-method-hold'));
  meet((path) => (path.endsWith('/createHoldBooking') ? refusal(400) : undefined));
  fireEvent.press(screen.getByText('Hold Booking'));
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'hold_failure' }));

  meet(() => undefined);
  fireEvent.press(screen.getByText('Hold Booking'));
  fireEvent.press(screen.getByText('Hold Booking'));
  await isAt('/booking/confirmation');
  expect(sentTo('/createHoldBooking')).toEqual(Array(2).fill(expect.objectContaining({ bookingType: 'GOVT' })));
  expect(await readOpenBooking()).toMatchObject({ recordLocator: expect.any(String) });
});

it('takes no money for a fare whose hold has ended while its page was open', async () => {
  const { sentTo } = await openPayment('ONHOLD');
  fireEvent.press(screen.getByTestId('payment-method-net-banking'));
  fireEvent.press(await screen.findByText('HDFC Bank'));
  jest.setSystemTime(Date.now() + 3 * DAY);
  pay();
  await isAt('/trips/details');
  expect(sentTo('/createHoldBooking')).toEqual([]);
});
