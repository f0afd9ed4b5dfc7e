import { Suspense, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Route, Routes, useLocation, useParams } from 'react-router';
import { CButton } from '#/components/CButton';
import { KeptPage } from '#/components/KeptPage';
import { lazyScreen, preloadWhenIdle } from '#/components/lazyScreen';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
import { Loader } from '#/shared/Loader';
import { NoMatch } from '#/shared/NoMatch';
import { Page } from '#/shared/Page';
import { isGroupBooking } from '#/utils/booking/productClasses';
import { bookingPageQuery, lookupOf, readBookingPageQuery } from '#/utils/bookingPageQuery';
import { useLasting } from '#/utils/useLasting';
import { useOnChange } from '#/utils/useOnChange';
import { AfterCode } from '../AfterCode';
import type { ContactEntries } from '../ContactDetails/contactEntries';
import { IfOffered } from '../IfOffered';
import { fetchBookingByPNR, resetBookingByPNR } from '../model/actions';
import { isOpenTrip } from '../model/rules/isOpenTrip';
import { isButtonOpen, type TripButton } from '../model/rules/tripButtons';
import { isContactEditable } from '../model/rules/tripState';
import { selectTrips } from '../model/selectors';
import type { NewInfant } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { TripPage } from './TripPage';

const ContactUs = lazyScreen(() => import('#/shared/ContactUs'));
const ContactDetails = lazyScreen(() => import('../ContactDetails'));
const FareRulesPage = lazyScreen(() => import('../FareRulesPage'));
const Split = lazyScreen(() => import('../Split'));
const WebCheckout = lazyScreen(() => import('../WebCheckout'));
const Infants = lazyScreen(() => import('../Infants'));
const CancelTrip = lazyScreen(() => import('../CancelTrip'));
const ModifyTrip = lazyScreen(() => import('../ModifyTrip'));
const OtpModifyCancel = lazyScreen(() => import('../OtpModifyCancel'));

const nextScreens = [ModifyTrip, CancelTrip, OtpModifyCancel, ContactDetails, Infants, Split, WebCheckout];

const behindButton = (button: TripButton, screen: React.ReactNode) => (
  <IfOffered when={isButtonOpen(button)}>{screen}</IfOffered>
);

/** What opens from the trip's page. Each of them finds the trip with `useOpenBooking`. */
const screens: Readonly<Record<string, React.ReactNode>> = {
  'cancel/*': behindButton(
    'cancel',
    <AfterCode purpose="CANCELBOOKING">
      <CancelTrip />
    </AfterCode>,
  ),
  'modify/*': behindButton(
    'modify',
    <AfterCode purpose="CHANGEBOOKING">
      <ModifyTrip />
    </AfterCode>,
  ),
  'otp-modal-cancel/*': behindButton('cancel', <OtpModifyCancel purpose="CANCELBOOKING" />),
  'otp-modal-modify/*': behindButton('modify', <OtpModifyCancel purpose="CHANGEBOOKING" />),
  farerules: <FareRulesPage />,
  'split/*': <Split />,
  'web-checkout/*': <WebCheckout />,
  needhelp: <ContactUs />,
};

/** Opens the trip of the address, and forgets it when the traveller leaves the trip's page and all behind it. */
function useTripOfAddress() {
  const dispatch = useDispatch();
  const trips = useSelector(selectTrips);
  const location = useLocation();
  const lookup = readBookingPageQuery(location.search);
  const query = bookingPageQuery(lookup);
  const trip = trips.bookingByPNR;
  const isThere = trip.journeys !== undefined && isOpenTrip(lookup, trips);
  const load = () => dispatch(fetchBookingByPNR(lookup));

  useOnChange([query], () => {
    if (!isThere) load();
  });

  // An e-mail address or a traveller may change, and the screens behind the page lead back to the lasting address. In a
  // group, the address tells whose ticket shows; some keys lead on to another address.
  const namesTrip = Boolean(lookup.pnr || lookup.key) && !trip.redirectTo;
  const isLasting = !isThere || !namesTrip || isGroupBooking(trip);
  const lastingQuery = isLasting ? query : bookingPageQuery(lookupOf(trip));

  useOnChange([lastingQuery, query], () => {
    if (lastingQuery !== query) navigation.replace({ ...location, search: `?${lastingQuery}` }, location.state);
  });
  useEffect(() => () => void dispatch(resetBookingByPNR()), []);

  return { isThere, load, isLoading: trips.loading.bookingByPNR, hasFailed: trips.error.bookingByPNR };
}

/** The trip's page stays as it is while one of the screens behind it shows. */
function OpenTrip() {
  const { contacts } = useOpenBooking().booking;
  const [typedContact, typeContact] = useState<Partial<ContactEntries>>({});
  const [newInfants, keepInfants] = useState<readonly NewInfant[]>([]);
  useEffect(() => preloadWhenIdle(nextScreens), []);
  return (
    <>
      <KeptPage isHidden={Boolean(useParams()['*'])}>
        <TripPage />
      </KeptPage>
      <Suspense fallback={<Loader />}>
        <Routes>
          <Route index element={null} />
          {Object.entries(screens).map(([path, element]) => (
            <Route key={path} path={path} element={element} />
          ))}
          <Route
            path="addremoveinfant/*"
            element={behindButton('infants', <Infants kept={newInfants} keep={keepInfants} />)}
          />
          {contacts.P && (
            <Route
              path="contactFormModal/*"
              element={
                <IfOffered when={isContactEditable}>
                  <ContactDetails contact={contacts.P} typed={typedContact} onType={typeContact} />
                </IfOffered>
              }
            />
          )}
          <Route path="*" element={<NoMatch />} />
        </Routes>
      </Suspense>
    </>
  );
}

const missing = { title: 'Trip Details', goBack: () => navigation.backTo('/trips') };

/** A trip with all the screens that open from it. */
export default function TripDetails() {
  const { isThere, load, isLoading, hasFailed } = useTripOfAddress();
  return (
    <>
      {isThere && <OpenTrip />}
      {!isThere && !hasFailed && <Page {...missing}>{null}</Page>}
      {!isThere && hasFailed && (
        <BookingNotice {...missing} text="Your trip could not be loaded. It is safe with us.">
          <CButton actionText="Load Again" onPress={load} />
        </BookingNotice>
      )}
      <Loader visible={useLasting(isLoading)} />
    </>
  );
}
