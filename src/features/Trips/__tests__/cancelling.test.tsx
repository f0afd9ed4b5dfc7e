import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, noAnswer, noNetwork, startTestApp } from '#/testing/startTestApp';
import type { Journey, Leg } from '#/types/booking';
import { now, read, sampleOf } from '#/utils/booking/__tests__/samples';
import { roundToCents } from '#/utils/booking/charges';
import { DAY } from '#/utils/durations';
import { addSsrs } from '../../../../backend/domain/addons';
import { cancelFeesOf, cancelJourney } from '../../../../backend/domain/cancelling';
import { salesFor } from '../../../../backend/domain/offers';
import { payment } from '../../../../backend/domain/selling';
import Trips from '..';
import { refundOf } from '../model/rules/refund';

const CANCEL = '/cancelWithVoucher';

test.each([
  // An infant pays no fee.
  ['FAMILY', 0, { cancelAmount: 9000, isTLCRAvailable: false, nonRefundAmount: 0 }],
  ['GOVTWO', 0, { cancelAmount: 1000 }],
  ['ONLEAV', 0, { cancelAmount: 1000 }],
  ['CREDIT', 0, { cancelAmount: 0, isTLCRAvailable: true, nonRefundAmount: 798 }],
  ['CREDIT', 15, { cancelAmount: 6000, isTLCRAvailable: false, nonRefundAmount: 798 }],
])('the refund of %s after %i days', (pnr, days, expected) => {
  const reservation = sampleOf(pnr);
  const booking = read(reservation);
  const [{ journeyKey } = { journeyKey: '' }] = booking.journeys;
  const later = new Date(now.getTime() + days * DAY);
  const refund = refundOf(booking, journeyKey, cancelFeesOf(reservation, later), later);
  expect(refund).toMatchObject(expected);
  const paidBack = cancelJourney(reservation, journeyKey, false, later).payments.at(-1)?.amounts.amount ?? 0;
  const kept = expected.cancelAmount + (refund?.nonRefundAmount ?? 0);
  expect(refund?.initialAmount).toBeCloseTo(kept - paidBack);
  expect(refundOf(booking, journeyKey, [], later)).toBeUndefined();
});

test.each(['RETURN', 'CHANGE'])('the charges of %s take no more than what the flight has cost', (pnr) => {
  const booked = sampleOf(pnr);
  const cheapen = <T extends { amount: number }>(charge: T) => ({ ...charge, amount: roundToCents(charge.amount / 3) });
  const journeys = booked.journeys.map(({ fare, ...journey }) => ({
    ...journey,
    fare: {
      ...fare,
      passengerFares: fare.passengerFares.map((price) => ({
        ...price,
        serviceCharges: price.serviceCharges.map(cheapen),
      })),
    },
  }));
  const { totalAmount } = read({ ...booked, journeys }).breakdown;
  const paid = { ...booked, journeys, payments: [payment(totalAmount, 'INR', now)] };
  const [{ journeyKey } = { journeyKey: '' }] = journeys;
  const refund = refundOf(read(paid), journeyKey, cancelFeesOf(paid, now), now);
  expect(refund?.cancelAmount).toBe(refund?.initialAmount);
  expect(read(cancelJourney(paid, journeyKey, false, now)).breakdown).toMatchObject({ totalAmount, balanceDue: 0 });
});

test('for a seat and a meal of a combo comes back what the combo has cost', () => {
  const booked = sampleOf('ONEWAY');
  const isWanted = ({ ssrCode, legKey }: { ssrCode: string; legKey?: string }) =>
    ssrCode === 'STML' || (ssrCode === 'VGML' && legKey !== undefined);
  const orders = salesFor(booked, now).filter(({ sale }) => isWanted(sale));
  const added = addSsrs(booked, orders, now);
  const { breakdown } = read(added);
  const paid = { ...added, payments: [...added.payments, payment(breakdown.balanceDue, 'INR', now)] };
  const [{ journeyKey } = { journeyKey: '' }] = booked.journeys;
  const refund = refundOf(read(paid), journeyKey, cancelFeesOf(paid, now), now);
  expect(breakdown.balanceDue).toBe(649);
  expect(refund?.initialAmount).toBe(breakdown.totalAmount);
});

async function openCancel(pnr: string, page = '/trips/details/cancel') {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/trips/*': <Trips /> }, `${page}?pnr=${pnr}&last=Sharma`);
  return app;
}

async function confirmCancel(app: Awaited<ReturnType<typeof openCancel>>) {
  await waitFor(() => expect(app.state().trips?.cancelFee).toBeDefined());
  const [button] = await screen.findAllByText('Cancel Ticket');
  if (button) fireEvent.press(button);
  fireEvent.press(await screen.findByText('Yes, Cancel My Ticket'));
}

test('a flight is cancelled once, though its answer gets lost and its page is closed', async () => {
  const app = await openCancel('RETURN');
  let isAsked = false;
  app.meet(async (path, carryOut) => {
    if (!path.endsWith(CANCEL)) return undefined;
    isAsked = true;
    await carryOut();
    return noNetwork();
  });
  await confirmCancel(app);
  await waitFor(() => expect(isAsked).toBe(true));
  act(() => navigation.push('/'));
  await waitFor(() => expect(app.state().trips?.showCancelConfirmation).toBeDefined());
  expect(app.sentTo(CANCEL)).toHaveLength(1);
});

/** Meanwhile something happens to the flight. */
async function changeMeanwhile(app: Awaited<ReturnType<typeof openCancel>>, change: (journey: Journey) => Journey) {
  await waitFor(() => expect(app.state().trips?.cancelFee).toBeDefined());
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/retrieveBookingByPNR') || app.sentTo(CANCEL).length > 0) return undefined;
    const { bookingData } = await (await carryOut()).json();
    return answer({ bookingData: { ...bookingData, journeys: bookingData.journeys.map(change) } });
  });
}

test('a connection that has lost one of its flights can still be cancelled', async () => {
  const app = await openCancel('CHANGE');
  const cancelled = ({ legInfo, ...leg }: Leg) => ({ ...leg, legInfo: { ...legInfo, status: 2 } });
  await changeMeanwhile(app, ({ segments: [first, second], ...journey }) => ({
    ...journey,
    segments: [first, { ...second, legs: second?.legs.map(cancelled) }] as Journey['segments'],
  }));
  await confirmCancel(app);
  await screen.findByText('Booking Cancelled');
  expect(app.sentTo(CANCEL)).toHaveLength(1);
});

test('a trip on which nobody has a last name is found by its e-mail address, and cancelled', async () => {
  const app = await startTestApp({ signedOn: true });
  app.meet(async (_, carryOut) => {
    return new Response((await (await carryOut()).text()).replaceAll('"last":"Sharma"', '"last":""'));
  });
  await openPages(app, { '/trips/*': <Trips /> }, '/trips/details/cancel?pnr=ONEWAY&email=priya.sharma@example.com');
  await confirmCancel(app);
  await screen.findByText('Booking Cancelled');
});

test('a flight that the list of fees leaves out is cancelled for nothing', async () => {
  const app = await openCancel('RETURN', '/trips/details');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/cancelFee')) return undefined;
    const { data } = await (await carryOut()).json();
    return answer({ data: data.slice(1) });
  });
  fireEvent.press(await screen.findByText('Cancel Booking'));
  await confirmCancel(app);
  await screen.findByText('Booking Cancelled');
  expect(app.sentTo(CANCEL)).toHaveLength(1);
});

test('a flight that was moved meanwhile is not called cancelled', async () => {
  const app = await openCancel('ONEWAY');
  await changeMeanwhile(app, (journey) => ({ ...journey, journeyKey: 'moved' }));
  await confirmCancel(app);
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ title: 'Your trip has changed' }]));
  expect(app.sentTo(CANCEL)).toEqual([]);
});

test('what the trip holds tells that a flight is cancelled, once it can be read again', async () => {
  const app = await openCancel('RETURN');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith(CANCEL)) return undefined;
    await carryOut();
    app.meet(noNetwork);
    return noNetwork();
  });
  await confirmCancel(app);
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ id: 'change_unknown' }]));
  app.meet(() => undefined);
  await confirmCancel(app);
  await screen.findByText('Booking Cancelled');
  expect(app.sentTo(CANCEL)).toHaveLength(1);
  expect(screen.getAllByText('Cancel Ticket')).toHaveLength(1);
});

test.each([
  ['cancel', 'CHCKIN'],
  ['otp-modal-modify', 'FLOWN1'],
  ['addremoveinfant', 'ABROAD'],
  ['split', 'ONEWAY'],
  ['contactFormModal', 'CANCEL'],
])('%s is no way to change %s, whose page refuses it', async (screenPath, pnr) => {
  await openCancel(pnr, `/trips/details/${screenPath}`);
  await waitFor(() => expect(navigation.location().pathname).toBe('/trips/details'));
  await screen.findByText('Payment Details');
});

test('a flight that has left stays, and the one to come can be cancelled', async () => {
  await openCancel('MIDWAY');
  const buttons = await screen.findAllByRole('button', { name: 'Cancel Ticket' });
  await waitFor(() => expect(buttons.map(({ props }) => props.accessibilityState?.disabled)).toEqual([true, false]));
});

test('no flight can be chosen before it is known what that costs', async () => {
  const app = await startTestApp({ signedOn: true });
  app.meet((path) => (path.endsWith('/cancelFee') ? noAnswer() : undefined));
  await openPages(app, { '/trips/*': <Trips /> }, '/trips/details/cancel?pnr=RETURN&last=Sharma');
  for (const button of await screen.findAllByText('Cancel Ticket')) fireEvent.press(button);
  expect(app.state().app.errorList).toEqual([]);
});

test('behind the trip lies the page that led to it, also after a cancellation', async () => {
  const app = await openCancel('RETURN', '/trips/details');
  fireEvent.press(await screen.findByText('Cancel Booking'));
  await confirmCancel(app);
  fireEvent.press(await screen.findByText('Okay'));
  expect(navigation.location().pathname).toBe('/trips/details');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('GOI - DEL');
  act(() => navigation.goBack());
  expect(navigation.location().pathname).toBe('/');
});

test.each([
  ['CLOSED', 'Cancellation not allowed'],
  ['ALLSET', 'Unable to Cancel/Modify booking'],
  ['ABOARD', ''],
])('%s is not cancelled, and its traveller learns why', async (pnr, title) => {
  const app = await openCancel(pnr);
  await confirmCancel(app);
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ id: 'change_flight', title }]));
  expect(app.state().trips.loading.cancelBooking).toBe(false);
  expect(app.state().trips.showCancelConfirmation).toBeUndefined();
});

test('a booking that was sold elsewhere is not cancelled without its code', async () => {
  const app = await openCancel('AGENCY');
  fireEvent.press(await screen.findByText('Confirm'));
  fireEvent.changeText(await screen.findByLabelText(/one time password/), '111111');
  fireEvent.press(screen.getByText('Verify OTP'));
  await screen.findByText('Invalid OTP, Please enter 6 digits OTP');
  expect(navigation.location().pathname).toBe('/trips/details/otp-modal-cancel');
  expect(app.sentTo('/cancelFee')).toEqual([]);

  fireEvent.changeText(screen.getByLabelText(/one time password/), '246810');
  fireEvent.press(screen.getByText('Verify OTP'));
  await confirmCancel(app);
  await screen.findByText('Okay');
  const { comments } = await retrieveBooking({ pnr: 'AGENCY', lastName: 'Sharma' });
  expect(comments).toMatchObject([{ text: expect.stringContaining('Cancellation performed. OTP sent to : ') }]);
});
