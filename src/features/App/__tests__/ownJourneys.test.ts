import { refreshBooking } from '#/features/Addons/model/actions';
import { setPaymentBooking } from '#/features/PrePayment/model/actions';
import { bookingOf, journeyOf, segmentOf } from '#/utils/booking/__tests__/bookings';

const times = ['2024-03-05T08:00', '2024-03-05T10:00'] as const;
const own = journeyOf([segmentOf('DEL', 'BOM', ...times)]);
const identifier = { carrierCode: 'XX', identifier: '7' };
const partner = journeyOf([segmentOf('BOM', 'LHR', ...times, { identifier })]);

it.each([setPaymentBooking, refreshBooking])('other airlines sell and are paid elsewhere', (show) => {
  const booking = bookingOf({ journeys: [own, partner] });
  const { data } = show({ ...booking, info: { ...booking.info, channelType: 3 } });
  expect(data.journeys).toMatchObject([{ journeyKey: own.journeyKey }]);
});
