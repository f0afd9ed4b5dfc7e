/*
 * Shows the finished booking as one scrolling page, from the tick and heading down to payment and
 * support, with a check-in dialog and a loader beside the scrolled content. ConfirmationPage takes
 * the current booking, passes it through withFlightsLeft and hands the result down as a prop, so
 * the parts hold no copy of their own. Paid or held is read from info.paidStatus wherever the
 * wording depends on it. Links and the help button push paths behind the confirmation, which the
 * route component answers with its own pages. Mailing the ticket runs through the trips state,
 * whose loading flag drives the loader.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { emailItinerary } from '#/features/Trips/model/actions';
import { selectTrips } from '#/features/Trips/model/selectors';
import { TickWithCircularBg } from '#/icons';
import { navigation } from '#/platform/navigation';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { EmailOrATCTicket } from '#/shared/Trip/EmailOrATCTicket';
import { GstInfo } from '#/shared/Trip/GstInfo';
import { Travellers } from '#/shared/Trip/Travellers';
import type { Booking } from '#/types/booking';
import { summarizeTravellers } from '#/utils/booking/bookingSummary';
import { dummyPaxDetailsHWSF } from '#/utils/booking/fareHold';
import { withFlightsLeft } from '#/utils/booking/flightsLeft';
import { isInsurancePaid } from '#/utils/booking/insurance';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { summarizePassengers } from '../model/rules/passengerSummary';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { Flights } from './Flights';
import { LinkRow } from './LinkRow';
import { trackAdobeEventUtilFunction, trackClickEventOnConfirmationPage } from './tracking';
import { WebCheckInBlock, WebCheckInDialog } from './WebCheckIn';

const texts = bookingPageTexts.bookingConfirmation;
/**
 * Sent with the help and Done events; the email event passes its own page name.
 */
const PAGE_NAME = 'Payment Confirmation Page';

/** Of a fare that is only held: what is left to pay, and until when. */
function Due({ booking: { breakdown, currencyCode, hold } }: { booking: Booking }) {
  // Without an expiry, or with a balance of zero or less, there is nothing to ask for. The test
  // sits here so that Head can render this for paid and held bookings alike.
  if (!hold.expiration || breakdown.balanceDue <= 0) return null;
  // Square brackets keep GMT as literal text in the pattern and Z adds the offset, so the time
  // ends like GMT+05:30.
  const lastDay = dateUtils.format(hold.expiration, 'ddd, DD MMM YYYY HH:mm [GMT]Z');
  return (
    <Text style={[styles.centred, styles.due]}>
      {`To complete your booking, please pay ${showTotal(currencyCode, breakdown.balanceDue)} by ${lastDay}`}
    </Text>
  );
}

/**
 * The lines on the e-ticket and on insurance need a paid booking, while Due decides for itself
 * from expiry and balance. The passenger summary depends on the booking alone, so a trip of two
 * journeys shows two routes with the same summary under both.
 */
function Head({ booking }: { booking: Booking }) {
  const { info, journeys, stationsFullName, contacts } = booking;
  // Anything above zero counts as paid; zero and negative values read as a hold. Facts makes the
  // same test, so a change to one has to be made in the other or the heading and the status would
  // disagree.
  const isPaid = info.paidStatus > 0;
  return (
    <View style={styles.head}>
      <TickWithCircularBg width={48} height={48} />
      <Text role="heading" aria-level={2} style={styles.heading}>
        {isPaid ? 'Tickets have been booked!' : 'Your booking is on hold'}
      </Text>
      <Due booking={booking} />
      {isPaid && <Text style={styles.centred}>Your e-ticket has been sent to {contacts.P?.emailAddress}</Text>}
      {isPaid && isInsurancePaid(booking) && (
        <Text style={styles.centred}>Your travel insurance has been booked too.</Text>
      )}
      {journeys.map(({ journeyKey, designator: { origin, destination } }) => (
        <View key={journeyKey}>
          <Text style={[styles.centred, styles.route]}>
            {`${stationsFullName[origin]} (${origin}) - ${stationsFullName[destination]} (${destination})`}
          </Text>
          <Text style={[styles.centred, styles.label]}>{summarizePassengers(booking)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The PNR status alone passes a color, and the value may be undefined when the booking has nothing
 * to give.
 */
type FactProps = { label: string; value?: string; color?: string };

/**
 * The value stands above its label. At half the width in a wrapping row, the four facts make two
 * lines of two.
 */
const Fact = ({ label, value, color }: FactProps) => (
  <View style={styles.fact}>
    <Text style={[styles.value, { color }]}>{value}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/** When the trip is, its ticket, and whether it is paid. */
function Facts({ booking: { info, journeys, locators } }: { booking: Booking }) {
  // Same rule as in Head; here it settles the status, its color and the payment wording together.
  const isPaid = info.paidStatus > 0;
  // In a narrow window the line breaks between the days only.
  const days = journeys
    .slice(0, 2)
    .map(({ designator }) => dateUtils.format(designator.departure, 'ddd,\u00a0DD\u00a0MMM\u00a0YYYY'));
  // Two journeys give two days joined by a dash, one journey gives its single day, and a third or
  // later journey adds none. The ticket number is the code of the first record locator; with an
  // empty list, or no code on that entry, the numeric locator takes its place.
  return (
    <View style={styles.facts}>
      <Fact label="Date of Travel" value={days.join(' - ')} />
      <Fact
        label="PNR Status"
        value={isPaid ? 'Confirmed' : 'Hold*'}
        color={isPaid ? baseStyleGuide.success : baseStyleGuide.error}
      />
      <Fact label="Ticket Number" value={locators.recordLocators[0]?.recordCode ?? locators.numericRecordLocator} />
      <Fact label="Payment Status" value={isPaid ? 'Paid' : 'Incomplete'} />
    </View>
  );
}

/**
 * The total comes straight from the breakdown. The link's title doubles as the label of its click
 * event, so rewording the text also changes what is tracked.
 */
const Payment = ({ booking: { breakdown, currencyCode } }: { booking: Booking }) => (
  <Section title={texts.paymentDetails}>
    <View style={styles.line}>
      <Text>{texts.totalAmount}</Text>
      <Text style={styles.value}>{showTotal(currencyCode, breakdown.totalAmount)}</Text>
    </View>
    <LinkRow
      title={texts.fareBreakdown}
      to="/booking/confirmation/payment-details"
      onPress={() => trackClickEventOnConfirmationPage(texts.fareBreakdown)}
    />
  </Section>
);

function Support() {
  // The event goes out before the push. The path must end in a key of the pages map in the route
  // component, or no page would show for it.
  const askForHelp = () => {
    trackAdobeEventUtilFunction({ adobeEvent: 'Need_Help_Clicks', pgPgInfoPageName: PAGE_NAME });
    navigation.push('/booking/confirmation/contactus');
  };
  return (
    <Section title="Support">
      <Text style={styles.support}>We are here 24/7 for help with bookings and general questions</Text>
      <CButton buttonType="outline" actionText="Need Help?" onPress={askForHelp} />
    </Section>
  );
}

/**
 * Serves both the Done action and the page's goBack, so leaving either way sends the same two
 * events, labelled as Done, before going back to the root.
 */
function leave() {
  trackClickEventOnConfirmationPage('Done Button');
  trackAdobeEventUtilFunction({ adobeEvent: 'Payment_Confirmation_Done', pgPgInfoPageName: PAGE_NAME });
  navigation.backTo('/');
}

/** The booked trip, with all that its travellers need to know. */
export function ConfirmationPage() {
  const dispatch = useDispatch();
  // Filtered once at the top, so that the parts taking a booking agree on its journeys.
  const booking = withFlightsLeft(useCurrentBooking());
  // The flag belongs to the trips state, which the route component sets up by wrapping this page
  // in FeatureState with tripsReducer. That wrapper has to stay around the page.
  const isSending = useLasting(useSelector(selectTrips).loading.itinerary);
  const { recordLocator, passengers, contacts } = booking;

  // Dispatches the locator alone and waits for nothing; progress comes back through
  // loading.itinerary.
  const sendEmail = () => {
    trackAdobeEventUtilFunction({ adobeEvent: 'Email_Ticket', pgPgInfoPageName: 'Confirmation Page' });
    dispatch(emailItinerary({ recordLocator }));
  };

  // Some parts depend on the booking: travellers are left out when dummyPaxDetailsHWSF holds, GST
  // details need contacts.G, and the payment section yields to isFareBreakupHidden. The bounces
  // prop concerns iOS scroll views, and the test turns it off on that platform.
  return (
    <Page
      title={bookingPageTexts.headerTitle.confirmation}
      isBackButton={false}
      goBack={leave}
      action={{ text: 'Done', cb: leave, testID: 'confirmation-done' }}
      style={styles.page}
    >
      <PageContent bounces={Platform.OS !== 'ios'} contentContainerStyle={styles.content}>
        <Head booking={booking} />
        <EmailOrATCTicket onEmailPress={sendEmail} />
        <WebCheckInBlock booking={booking} />
        <Facts booking={booking} />
        <Flights booking={booking} />
        {!dummyPaxDetailsHWSF(booking) && (
          <Travellers segmentList={summarizeTravellers(booking)} travellers={passengers} />
        )}
        {contacts.G && <GstInfo {...contacts.G} />}
        {!booking.isFareBreakupHidden && <Payment booking={booking} />}
        <Support />
      </PageContent>
      <WebCheckInDialog booking={booking} />
      <Loader visible={isSending} title="Loading ticket" />
    </Page>
  );
}

/**
 * Set below the components that use them, which works because they read these values when they
 * render, after the module has run to its end.
 */
const { baseDarkTextColorWithOpacity, defaultPadding, smallFontSize, white } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  head: { alignItems: 'center', gap: 8, padding: 24, backgroundColor: white },
  heading: { fontSize: baseStyleGuide.largeFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  centred: { maxWidth: '100%', textAlign: 'center' },
  due: { fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.error },
  route: { marginTop: 8, fontWeight: baseStyleGuide.semiBoldFontWeight },
  label: { fontSize: smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, padding: defaultPadding, backgroundColor: white },
  fact: { width: '50%', paddingRight: 8 },
  value: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  support: { marginBottom: 16 },
});
