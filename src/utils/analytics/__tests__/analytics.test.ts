import { pushToDataLayer } from '#/platform/dataLayer.web';
import {
  bookingOf,
  chargeOf,
  feeOf,
  journeyOf,
  passengerOf,
  paymentOf,
  seatOf,
  segmentOf,
  ssrOf,
} from '#/utils/booking/__tests__/bookings';
import { getDigitalDataFromBooking } from '../bookingData';
import { trackAdobeEvent } from '../trackAdobeEvent';
import { trackEvent } from '../trackEvent';

afterEach(() => {
  globalThis.digitalData = undefined;
  globalThis.dataLayer = undefined;
  globalThis._satellite = undefined;
});

const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', {
  held: {
    anna: { seats: [seatOf('12A')], ssrs: [ssrOf('VGML'), ssrOf('TASR')] },
    ben: { seats: [seatOf('12B')], ssrs: [ssrOf('EB05')] },
  },
});
const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00');
const home = segmentOf('BOM', 'DEL', '2024-03-17T18:00:00', '2024-03-17T20:05:00');

const seatFee = feeOf('SFBO', {
  flightReference: toAhmedabad.flightReference,
  serviceCharges: [chargeOf(6, 900, 'SFBO')],
});
const booking = bookingOf({
  recordLocator: 'ABC123',
  passengers: [
    passengerOf('anna', { fees: [seatFee] }),
    passengerOf('ben'),
    passengerOf('cara', { passengerTypeCode: 'CHD' }),
  ],
  journeys: [journeyOf([toAhmedabad, toMumbai]), journeyOf([home])],
  payments: [paymentOf('GC', 500), paymentOf('CC', 9000), paymentOf('GC', 250)],
  breakdown: {
    totalAmount: 9750,
    passengerTotals: {
      seats: { total: 1100, taxes: 0, charges: [chargeOf(6, 900, 'SFBO'), chargeOf(6, 200, 'SFBO')] },
    },
  },
});

test('a booking is told journey by journey', () => {
  expect(getDigitalDataFromBooking(booking)).toMatchObject({
    trpBkngRouteOption: 'Round Trip',
    trpBkngRouteDetails: 'ZV123-ZV123:ZV123',
    trpBkngPassengerDetails: '2:1:0',
    trpBkngMobile: '',
    flghtBkngNoOfPassengers: ['3', '3'],
    flghtBkngClass: ['TarlaSaver', 'TarlaSaver'],
    flghtBkngFlightType: ['Stop', 'Direct'],
    flghtBkngRoute: ['DEL-BOM', 'BOM-DEL'],
    flghtBkngDepartureDate: '2024-03-10',
    flghtBkngArrivalDate: '2024-03-17',
    flghtBkngTripDuration: ['225', '125'],
    flghtBkngSeatSelected: ['12A-12B_', ''],
    flghtBkngNoOfSeats: ['2', '0'],
    flghtBkngMealSelected: ['VGML_', ''],
    flghtBkngBaggageSelected: ['EB05_', ''],
    flghtBkngIsVLAssuranceSelected: [1, 0],
    flghtBkngGiftCardamount: 750,
    trpBkngTarlaMax: 0,
    trpBkngSeat: 1100,
  });
  expect(getDigitalDataFromBooking(booking, { 'DEL-AMD': [], 'AMD-BOM': [], 'BOM-DEL': [] })).toMatchObject({
    trpBkngTarlaMax: 0,
  });
  expect(getDigitalDataFromBooking(booking, { 'AMD-BOM': [], 'BOM-DEL': [] })).toMatchObject({
    trpBkngTarlaMax: 900,
    trpBkngSeat: 200,
  });
});

test('a page event reaches the tracker with all that the page knows', async () => {
  const seen: unknown[] = [];
  globalThis._satellite = { track: (event) => seen.push(event, globalThis.digitalData) };

  await trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: 'Virtual_Global_Page_Load',
    pgPgInfoPageName: 'Traveller Details Page',
    trpBkngRouteFlow: 'Booking',
    currentBooking: booking,
    data: { trpBkngTripAmount: 9900, trpCancelCharge: 0 },
  });

  expect(seen).toMatchObject([
    'Virtual_Global_Page_Load',
    {
      trip: { booking: { PNR: 'ABC123', flow: 'Booking', tripAmount: 9900, cancelCharge: undefined } },
      page: { pageInfo: { pageName: 'Traveller Details Page' } },
      events: 'Virtual_Global_Page_Load',
    },
  ]);
});

test('a click is reported before the page can change, and a failing tracker breaks nothing', () => {
  globalThis._satellite = {
    track: () => {
      throw new Error('blocked');
    },
  };
  trackAdobeEvent.trackEvent('Header_Link_Clicks');
  expect(globalThis.digitalData).toBeUndefined();

  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent: 'Header_Link_Clicks', data: { pgHdrLink: 'Manage' } });
  expect(globalThis.digitalData).toMatchObject({ page: { header: { link: 'Manage' } }, events: 'Header_Link_Clicks' });
});

test('an unreadable booking leaves the page event', async () => {
  const broken = { ...booking, journeys: undefined } as unknown as typeof booking;
  await trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: 'Fare_Rules',
    pgPgInfoPageName: 'Review',
    currentBooking: broken,
  });
  expect(globalThis.digitalData).toMatchObject({ page: { pageInfo: { pageName: 'Review' } }, events: 'Fare_Rules' });
});

test('events go to the tag manager of a web page, and nowhere on phones', () => {
  trackEvent('msiteClick', { clickLabel: 'Search' });
  expect(globalThis.dataLayer).toBeUndefined();

  pushToDataLayer({ event: 'msiteClick' });
  pushToDataLayer({ event: 'ecomm' });
  expect(globalThis.dataLayer).toEqual([{ event: 'msiteClick' }, { event: 'ecomm' }]);
});
