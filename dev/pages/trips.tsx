import { Provider } from 'react-redux';
import { CancellationFigures, type Refund } from '#/AppComponents/FareBreakUp/closings';
import { PriceSheet } from '#/AppComponents/FareBreakUp/PriceSheet';
import { printEticket } from '#/api/itinerary';
import { CButton } from '#/components/CButton';
import { authenticateToken } from '#/containers/App/model/actions';
import { configureStore } from '#/containers/App/store';
import { CreditNotice } from '#/containers/Trips/CreditNotice';
import { setPnrCredit } from '#/containers/Trips/model/actions';
import { CreditShell } from '#/containers/Trips/TripDetails/CreditShell';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { Sample, Samples } from '../Sample';

const store = configureStore();
store.dispatch(authenticateToken({ resolve: () => undefined }));

const showCredit = (variant: 1 | 2) => store.dispatch(setPnrCredit({ variant, amount: 2500, currencyCode: 'INR' }));

const paid = { initialAmount: 5525, cancelAmount: 3000, isTLCRAvailable: false, nonRefundAmount: 0 };
const refunds: Readonly<Record<string, Refund>> = {
  'A flight is cancelled': paid,
  'with TarlaCredit': { ...paid, cancelAmount: 0, isTLCRAvailable: true, nonRefundAmount: 299 },
};

/** What no road in the app leads to yet. */
const Pieces = () => (
  <Samples width={360}>
    {Object.entries(refunds).map(([title, refund]) => (
      <Sample key={title} title={title}>
        <PriceSheet heading="Payment Details">
          <CancellationFigures refund={refund} currencyCode="INR" />
        </PriceSheet>
      </Sample>
    ))}
    <Sample title="Credit of a cancelled booking">
      <CButton actionText="All is cancelled" onPress={() => showCredit(1)} />
      <CButton actionText="A part is cancelled" onPress={() => showCredit(2)} />
      <CreditShell />
      <CreditNotice />
    </Sample>
    <Sample title="Ticket on paper">
      <CButton actionText="Print the ticket of ONEWAY" onPress={() => printEticket({ recordLocator: 'ONEWAY' })} />
    </Sample>
  </Samples>
);

const router = createRouter([{ path: '*', element: <Pieces /> }]);
attachRouter(router);

export default () => (
  <Provider store={store}>
    <RouterProvider router={router} future={{ v7_startTransition: false }} />
  </Provider>
);
