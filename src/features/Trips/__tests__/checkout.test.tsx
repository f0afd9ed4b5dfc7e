import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import Trips from '..';

async function chooseJourney(pnr: string, route: string) {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/trips/*': <Trips /> }, `/trips/details/web-checkout?pnr=${pnr}&last=Sharma`);
  fireEvent.press(await screen.findByText(route));
  const checkOut = async () => {
    fireEvent.press(screen.getByText('Submit'));
    const agree = await screen.findByText('Yes, I agree to Check-out');
    fireEvent.press(agree);
    fireEvent.press(agree);
    await screen.findByText('Submit');
  };
  return { app, checkOut };
}

test('only the chosen passengers of chosen journeys are checked out', async () => {
  const { app, checkOut } = await chooseJourney('CHCKIN', 'BOM - BLR');
  fireEvent.press(screen.getByText('Submit'));
  expect(app.state().app.errorList).toMatchObject([{ id: 'select_aleast_one_pax_webcheckout' }]);
  fireEvent.press(screen.getByText('Dev Sharma'));
  fireEvent.press(screen.getByText('BOM - BLR'));
  fireEvent.press(screen.getByText('Submit'));
  expect(screen.queryByText('Yes, I agree to Check-out')).toBeNull();

  fireEvent.press(screen.getByText('BOM - BLR'));
  await checkOut();
  await waitFor(() => expect(screen.queryByText('Dev Sharma')).toBeNull());
  expect(screen.getByText('Priya Sharma')).toBeVisible();
  expect(app.sentTo('/checkoutForBooking')).toHaveLength(1);
});

test('a check-out that could not be looked up is known by the next try', async () => {
  const { app, checkOut } = await chooseJourney('CHCKIN', 'BOM - BLR');
  fireEvent.press(screen.getByText('Dev Sharma'));
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/checkoutForBooking')) return undefined;
    await carryOut();
    app.meet(noNetwork);
    return noNetwork();
  });
  await checkOut();
  app.meet(() => undefined);
  await checkOut();
  await waitFor(() => expect(screen.queryByText('Dev Sharma')).toBeNull());
  expect(app.state().app.errorList).toContainEqual(expect.objectContaining({ status: 200 }));
  expect(app.sentTo('/checkoutForBooking')).toHaveLength(1);
});

test('where the second flight is refused, the first one is shown as given back', async () => {
  const { app, checkOut } = await chooseJourney('CHKTWO', 'JAI - COK');
  const flights = screen.getAllByText(/^Dev Sharma, /);
  for (const flight of flights) fireEvent.press(flight);
  let requests = 0;
  app.meet((path) => (path.endsWith('/checkoutForBooking') && ++requests > 1 ? refusal(400) : undefined));
  await checkOut();
  expect(app.state().app.errorList).toContainEqual(expect.objectContaining({ title: 'Web check-out failed' }));
  expect(screen.getAllByText(/^Dev Sharma, /)).toHaveLength(flights.length - 1);
});

test('whoever leaves between two flights is checked out of both, and hears of it', async () => {
  const { app, checkOut } = await chooseJourney('CHKTWO', 'JAI - COK');
  for (const flight of screen.getAllByText(/^Dev Sharma, /)) fireEvent.press(flight);
  app.meet((path) => {
    if (path.endsWith('/checkoutForBooking')) act(() => navigation.push('/'));
    return undefined;
  });
  checkOut().catch(() => undefined);
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ status: 200 }]));
  expect(app.sentTo('/checkoutForBooking')).toHaveLength(2);
});
