/*
 * Offers buttons for two things: showing the credit of a cancelled booking and printing a ticket.
 * The credit buttons only dispatch to the store, which the page shares with the credit components
 * beside them.
 */
import { printEticket } from '#/api/itinerary';
import { CButton } from '#/components/CButton';
import { configureStore } from '#/containers/App/store';
import { CreditNotice } from '#/containers/Trips/CreditNotice';
import { setPnrCredit } from '#/containers/Trips/model/actions';
import { CreditShell } from '#/containers/Trips/TripDetails/CreditShell';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const store = configureStore();

/**
 * Both variants carry the same 2500 INR, so any difference between the two buttons comes from the
 * variant alone.
 */
const showCredit = (variant: 1 | 2) => store.dispatch(setPnrCredit({ variant, amount: 2500, currencyCode: 'INR' }));

/** What no road in the app leads to yet. */
const Pieces = () => (
  <Samples width={360}>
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

export default withApp(store, Pieces);
