import { fireEvent, screen } from '@testing-library/react-native';
import { deleteSsr } from '#/api/addons';
import { retrieveBooking } from '#/api/bookings';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { segmentsOf } from '#/utils/booking/segments';
import { storageUtils } from '#/utils/storageUtils';
import PrePayment from '..';
import { isAt } from './openPayment';

it('tells whoever gets money back for a change, and shows the trip then', async () => {
  jest.useFakeTimers();
  const app = await startTestApp({ signedOn: true });
  const { data } = await retrieveBooking({ pnr: 'EXTRAS', lastName: 'Sharma' });
  const [bag] = segmentsOf(data).flatMap(({ passengerSegment }) =>
    Object.values(passengerSegment).flatMap(({ ssrs }) => ssrs),
  );
  await deleteSsr({ ssrKey: bag?.ssrKey ?? '', ssrCode: bag?.ssrCode ?? '', pnr: 'EXTRAS' });
  await storageUtils.storeModificationFlowFlag(true);

  await openPages(app, { '/booking/prepayment': <PrePayment /> }, '/booking/prepayment');
  await screen.findByText(/The amount will be refunded/);
  expect(screen.queryByText('Pay')).toBeNull();
  expect(await storageUtils.retrieveModificationFlowFlag()).toBeFalsy();
  fireEvent.press(screen.getByText('Done'));
  await isAt('/booking/confirmation');
});
