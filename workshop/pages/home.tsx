import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { configureStore } from '#/features/App/store';
import { CTA } from '../desktopControls';
import { homeExtrasSaga } from '../home/saga';
import * as actions from '../home/state';
import { GstInvoices } from '../invoices';
import { Sample } from '../Sample';
import { withApp } from '../withApp';

const store = configureStore();
store.inject('homeExtras', actions.homeExtrasReducer);
store.runSaga(homeExtrasSaga);

const userDetails = { title: 'MS', first: 'Priya', last: 'Rao', dateOfBirth: '' };

function Requests() {
  const { announcements } = useSelector(actions.selectHomeExtras);
  const { name } = useSelector(selectCurrentUserInfo);
  return (
    <Sample title="Announcements, a booking for check-in, and a member's new name">
      <CButton actionText="Announcements" onPress={() => store.dispatch(actions.fetchAnnouncements())} />
      <Text>{announcements.map((announcement) => JSON.stringify(announcement)).join(', ')}</Text>
      <CButton
        actionText="Look up ONEWAY"
        onPress={() => store.dispatch(actions.fetchBookingByPNRDetails({ pnr: 'ONEWAY', lastName: 'Sharma' }))}
      />
      <CButton actionText="Save the member" onPress={() => store.dispatch(actions.saveUserDetails({ userDetails }))} />
      <Text>{name ? `${name.first} ${name.last}` : 'Nobody is signed in.'}</Text>
    </Sample>
  );
}

function Invoices() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Sample title="GST invoices of RETURN, ABROAD and the other sample bookings">
      <CTA label="GST Invoice" onClickHandler={() => setIsOpen(true)} />
      {isOpen && <GstInvoices close={() => setIsOpen(false)} />}
    </Sample>
  );
}

const Extras = () => (
  <>
    <Invoices />
    <Requests />
  </>
);

/** What no tile of the home page asks for. */
export default withApp(store, Extras);
