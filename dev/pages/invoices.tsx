/*
 * Opens the GST invoice windows from a button, with a store that holds the home state and runs its
 * saga.
 */
import { useState } from 'react';
import { configureStore } from '#/containers/App/store';
import { homeReducer } from '#/containers/Home/model/reducer';
import { homeSaga } from '#/containers/Home/saga';
import { CTA } from '../desktopControls';
import { GstInvoices } from '../invoices';
import { Sample } from '../Sample';
import { withApp } from '../withApp';

const store = configureStore();
store.inject('home', homeReducer);
store.runSaga(homeSaga);

function Invoices() {
  // Closing unmounts the windows altogether, so whatever they keep in local state is gone at the
  // next opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Sample title="GST invoices of RETURN, ABROAD and the other sample bookings">
      <CTA label="GST Invoice" onClickHandler={() => setIsOpen(true)} />
      {isOpen && <GstInvoices close={() => setIsOpen(false)} />}
    </Sample>
  );
}

/** No tile of the home page leads here. */
export default withApp(store, Invoices);
