import { Provider } from 'react-redux';
import { Link, useSearchParams } from 'react-router-dom';
import { configureStore } from '#/features/App/store';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { FareBreakUpFooter } from '#/shared/PriceFooter';
import { SearchPriceFooter } from '#/shared/PriceFooter/SearchPriceFooter';
import type { Booking } from '#/types/booking';
import { EMPTY } from '#/utils/empty';
import { toBooking } from '../../backend/domain/bookingRecord';
import { sampleReservations } from '../../backend/domain/sampleReservations';

const now = new Date();
const reservations = sampleReservations(now);
const goOn = () => undefined;

const footers: Readonly<Record<string, (booking: Booking) => React.ReactNode>> = {
  results: (booking) => (
    <SearchPriceFooter
      flow="bookingFlow"
      currentBooking={booking}
      currentUserInfo={EMPTY}
      currencyConversionDataToINR={{ exchangeRate: 1 }}
      navigateTo={goOn}
    />
  ),
  travellers: (booking) => (
    <FareBreakUpFooter currentBooking={booking} actionText="Continue" actionSubText="Next:" navigateTo={goOn} />
  ),
  payment: (booking) => (
    <FareBreakUpFooter currentBooking={booking} actionText="Pay" isPrepayment isActionDisabled navigateTo={goOn} />
  ),
};

/** The stand-in backend's bookings, before and after they are paid, with the price bar of each step. */
function Footers() {
  const [query] = useSearchParams();
  const chosen = reservations.find(({ recordLocator }) => recordLocator === query.get('booking')) ?? reservations[0];
  const reservation = chosen && query.has('unpaid') ? { ...chosen, recordLocator: null, payments: [] } : chosen;
  const footer = footers[query.get('step') ?? 'results'];
  return (
    <div style={{ display: 'flex', flexDirection: 'column', height: '100vh' }}>
      <ul style={{ flex: 1, overflow: 'auto' }}>
        {reservations.map(({ recordLocator }) => (
          <li key={recordLocator}>
            {recordLocator}
            {['results&unpaid', 'travellers&unpaid', 'payment&unpaid', 'travellers'].map((step) => (
              <Link
                key={step}
                to={`?page=fareBreakUp&booking=${recordLocator}&step=${step}`}
                style={{ marginLeft: 12 }}
              >
                {step}
              </Link>
            ))}
          </li>
        ))}
      </ul>
      {reservation && footer?.(toBooking(reservation, now))}
    </div>
  );
}

const router = createRouter([{ path: '*', element: <Footers /> }]);
attachRouter(router);

const store = configureStore();

export default () => (
  <Provider store={store}>
    <RouterProvider router={router} future={{ v7_startTransition: false }} />
  </Provider>
);
