import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CreditNotice } from '#/features/Trips/CreditNotice';
import * as actions from '#/features/Trips/model/actions';
import { selectTrips } from '#/features/Trips/model/selectors';
import { CreditShell } from '#/features/Trips/TripDetails/CreditShell';
import { Sample, Samples } from '../Sample';
import { downloadItinerary, printEticket } from '../tickets/print';
import { applyVoucher, deleteVoucher, selectTripExtras } from '../trips/state';
import { store } from '../trips/store';
import { withApp } from '../withApp';

const showCredit = (variant: 1 | 2) =>
  store.dispatch(actions.setPnrCredit({ variant, amount: 2500, currencyCode: 'INR' }));

const VOUCHER = 'TFMV100246';

function Vouchers() {
  const { bookingByPNR: booking } = useSelector(selectTrips);
  const { voucherApplicationStatus: status } = useSelector(selectTripExtras);
  return (
    <Sample title="Voucher towards a trip on hold">
      <CButton
        actionText="Open ONHOLD"
        onPress={() => store.dispatch(actions.fetchBookingByPNR({ pnr: 'ONHOLD', lastName: 'Sharma' }))}
      />
      <CButton
        actionText="Apply the voucher"
        onPress={() => store.dispatch(applyVoucher({ referenceCode: VOUCHER }))}
      />
      <CButton actionText="Take it off" onPress={() => store.dispatch(deleteVoucher(VOUCHER))} />
      <p>{booking.breakdown && `Due: ${booking.breakdown.balanceDue}`}</p>
      <p>{status.text}</p>
    </Sample>
  );
}

/** What no page of the app leads to. */
const Pieces = () => (
  <Samples width={360}>
    <Sample title="Credit of a cancelled booking">
      <CButton actionText="All is cancelled" onPress={() => showCredit(1)} />
      <CButton actionText="A part is cancelled" onPress={() => showCredit(2)} />
      <CreditShell />
      <CreditNotice />
    </Sample>
    <Sample title="Ticket on paper and by e-mail">
      <CButton actionText="Print the ticket of ONEWAY" onPress={() => printEticket({ recordLocator: 'ONEWAY' })} />
      <CButton actionText="Save the ticket of ONEWAY" onPress={() => downloadItinerary({ recordLocator: 'ONEWAY' })} />
      <CButton
        actionText="Send the ticket of ONEWAY"
        onPress={() => store.dispatch(actions.sendEmailForBooking({ recordLocator: 'ONEWAY' }))}
      />
    </Sample>
    <Vouchers />
  </Samples>
);

export default withApp(store, Pieces);
