import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { bookFlights, readCurrentBooking } from '#/api/bookings';
import { refusal } from '#/testing/startTestApp';
import { GOVT } from '#/utils/booking/specialFares';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { isAt, openPayment } from './openPayment';

/** A flight for an official, in five days. */
async function bookGovernmentFare() {
  const [journey] = journeysOn('DEL', 'BOM', dayjs().add(5, 'day').format('YYYY-MM-DD'));
  if (!journey) throw new Error('No flight');
  const today = dayjs().format('YYYY-MM-DD');
  const [fare] = faresOf(journey, { passengerTypes: ['ADT'], currency: 'INR', today, category: GOVT });
  await bookFlights({
    passengers: { types: [{ type: 'ADT', count: 1 }] },
    keys: [{ journeyKey: journey.journeyKey, fareAvailabilityKey: fare?.fareAvailabilityKey ?? '' }],
    currencyCode: 'INR',
    infantCount: 0,
    specialCategory: GOVT,
    fareLockSelected: false,
  });
}

it('says when a hold is refused, and books a government fare once, however often the button is pressed', async () => {
  const { meet, sentTo, state } = await openPayment('ONHOLD', bookGovernmentFare);
  fireEvent.press(screen.getByTestId('payment-method-hold'));
  meet((path) => (path.endsWith('/createHoldBooking') ? refusal(400) : undefined));
  fireEvent.press(screen.getByText('Hold Booking'));
  await waitFor(() => expect(state().app.errorList[0]).toMatchObject({ id: 'hold_failure' }));

  meet(() => undefined);
  fireEvent.press(screen.getByText('Hold Booking'));
  fireEvent.press(screen.getByText('Hold Booking'));
  await isAt('/booking/confirmation');
  expect(sentTo('/createHoldBooking')).toEqual(Array(2).fill(expect.objectContaining({ bookingType: 'GOVT' })));
  expect((await readCurrentBooking()).data).toMatchObject({ recordLocator: expect.any(String) });
});
