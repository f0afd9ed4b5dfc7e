/*
 * Lists the journeys of the open booking that can still be cancelled or moved, and reports the
 * chosen one to the parent through `onChoose`. The same page serves both purposes: `purpose` picks
 * the wording and the tracking event from `looks`. Nothing is changed or fetched here, so the
 * parent does the work and signals it with `isBusy`, which disables the buttons and covers the
 * page.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChevron } from '#/icons';
import { navigation } from '#/platform/navigation';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import { Header } from '#/shared/Trip/Header';
import { Info } from '#/shared/Trip/Info';
import { JourneySummary } from '#/shared/Trip/JourneySummary';
import { Travellers } from '#/shared/Trip/Travellers';
import type { Booking, Journey } from '#/types/booking';
import type { BookingChange } from '#/types/club';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { getReviewBookingDetails } from '#/utils/booking/bookingSummary';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { helplines } from '#/utils/contactUs';
import { notice } from '#/utils/errorItem';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { isSoldElsewhere } from './model/rules/changeGate';
import { isTooLateFor } from './model/rules/changeTime';
import { isWhollyCancelled } from './model/rules/tripState';
import { useOpenBooking } from './useOpenBooking';

/**
 * The keys are the values of `BookingChange`, so one lookup gives all that differs between the two
 * pages. `failure` and `unable` also feed `feeUnknown`, which keeps the notice and the text for an
 * empty list the same.
 */
const looks = {
  CANCELBOOKING: {
    title: 'Cancel Booking',
    rules: 'Cancellation penalty is applicable as per the',
    button: 'Cancel Ticket',
    tooLate: 'It is too late to cancel this flight.',
    event: 'Cancel_Ticket_Clicks',
    failure: 'cancel_failure',
    unable: `Unable to Cancel Booking. Please contact Customer Care\n${helplines}`,
  },
  CHANGEBOOKING: {
    title: 'Modify Booking',
    rules: 'Rescheduling charges are applicable as per the',
    button: 'Modify Itinerary',
    tooLate: 'It is too late to modify this flight.',
    event: 'Modify_Intinery_Clicks',
    failure: 'modify_failure',
    unable: `Unable to Modify Booking. Please contact Customer Care\n${helplines}`,
  },
} as const;

/** Nobody changes a flight without knowing what that costs. */
export const feeUnknown = (purpose: BookingChange) => notice(looks[purpose].failure, looks[purpose].unable);

/**
 * Puts the booking and the fixed route flow into every event sent from here, so callers give only
 * the event and, if they have one, the page name.
 */
export const trackChange = (adobeEvent: string, currentBooking: Booking, pgPgInfoPageName?: string) =>
  trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent,
    pgPgInfoPageName,
    trpBkngRouteFlow: 'MMB',
    currentBooking,
  });

function RulesLink({ text }: { text: string }) {
  const { booking, addressOf } = useOpenBooking();
  const open = () => {
    trackChange('Fare_Rules', booking, 'Modify Booking Page');
    // Path and query go along together, so that the fare rules page can return to exactly this
    // address. With the path alone, whatever the query holds would be lost on the way back.
    const { pathname, search } = navigation.location();
    navigation.push(addressOf('farerules'), { redirectTo: pathname + search });
  };
  return (
    <Touchable onPress={open} hitSlop={8} style={styles.rules}>
      <Text style={styles.rulesText}>{`${text} Fare Rules`}</Text>
      <RightChevron width={7} height={12} fill={baseStyleGuide.boulderApproxColor} />
    </Touchable>
  );
}

type Props = {
  purpose: BookingChange;
  /** The fees are being read, or the change is being made. */
  isBusy: boolean;
  /**
   * Called with the journey whose button was pressed, after the press has been tracked.
   */
  onChoose: (journey: Journey) => void;
};

/** Lets the traveller choose the flight that is to be moved or cancelled. */
export function FlightChoice({ purpose, isBusy, onChoose }: Props) {
  const { booking, addressOf } = useOpenBooking();
  // `event` and `tooLate` belong to each flight's button, the rest to the page as a whole. The
  // title also names the page in the tracking event.
  const { title, rules, button, tooLate, event, unable } = looks[purpose];
  // A journey is offered only while `flightsLeft` answers 'all' for its segments; one with some
  // flights gone is left out as well. If none remains, a card says either that the booking is
  // cancelled or that customer care has to help.
  const journeys = booking.journeys.filter((journey) => flightsLeft(journey.segments) === 'all');

  useOnOpening(() => {
    trackChange('Virtual_Global_Page_Load', booking, `${title} Page`);
  });

  return (
    <Page title={title} goBack={() => navigation.backTo(addressOf())} style={styles.page}>
      {isSoldElsewhere(booking) && (
        <Text role="status" style={styles.accepted}>
          OTP for Modify/Cancel booking verified successfully
        </Text>
      )}
      <PageContent contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <JourneySummary booking={booking} />
          <RulesLink text={rules} />
        </View>
        {journeys.map((journey) => {
          // Judged for each journey on its own, so an outbound flight can be closed while the
          // return flight is still open. A late flight stays in the list with its reason and a
          // disabled button.
          const isTooLate = isTooLateFor(purpose, booking, journey);
          return (
            <View key={journey.journeyKey} style={styles.flight}>
              <View style={styles.card}>
                <Header booking={booking} journey={journey} />
                <Info booking={booking} journey={journey} />
              </View>
              <Travellers
                segmentList={getReviewBookingDetails({ ...booking, journeys: [journey] })}
                travellers={booking.passengers}
              />
              {isTooLate && <Text style={styles.tooLate}>{tooLate}</Text>}
              <CButton
                actionText={button}
                buttonType={isBusy || isTooLate ? 'disabled' : 'default'}
                onPress={() => {
                  // Tracked before `onChoose`, so the event carries the booking as it was when the
                  // button was pressed.
                  trackChange(event, booking);
                  onChoose(journey);
                }}
                customStyles={styles.button}
              />
            </View>
          );
        })}
        {journeys.length === 0 && (
          <View style={styles.card}>
            <Text>{isWhollyCancelled(booking) ? 'This booking has been cancelled.' : unable}</Text>
          </View>
        )}
      </PageContent>
      <BusyCover isBusy={isBusy} />
    </Page>
  );
}

const { defaultPadding, white } = baseStyleGuide;

/**
 * `flight` has no padding of its own: the card, the late text and the button each bring theirs.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  accepted: {
    padding: 12,
    color: baseStyleGuide.success,
    backgroundColor: baseStyleGuide.galleryApproxColor,
    textAlign: 'center',
  },
  content: { gap: 8, paddingBottom: 24 },
  card: { gap: 16, padding: defaultPadding, backgroundColor: white },
  flight: { backgroundColor: white },
  tooLate: { paddingTop: defaultPadding, paddingHorizontal: defaultPadding },
  button: { margin: defaultPadding },
  rules: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  rulesText: { flexShrink: 1, color: baseStyleGuide.sharonRoseApproxColor },
});
