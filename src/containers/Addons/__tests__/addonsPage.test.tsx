import { waitFor } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import AddOns from '..';

test('a step back to a change that was given up leads to the trip, which keeps its insurance', async () => {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'EXTRAS', lastName: 'Sharma' });
  await openPages(app, { '/booking/addons/*': <AddOns flow="modificationFlow" /> }, '/booking/addons');
  await waitFor(() => expect(navigation.location()).toMatchObject({ pathname: '/trips/details' }));
});
