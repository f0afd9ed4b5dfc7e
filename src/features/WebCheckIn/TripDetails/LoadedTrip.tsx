/*
 * Puts the loaded booking together as a page: notes, payment due, journeys, the bar with its two
 * buttons, and the windows that open over it. Ticks live in the store, while what is open and
 * which group traveller was chosen are local state. Check-in runs from ticks to the terms window,
 * then through the handover to the review page. Boarding passes go through a picker that uses the
 * same ticks.
 */
import { Suspense, useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { lazyPart } from '#/components/lazyScreen';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { Loader } from '#/shared/Loader';
import { SelectGroupPax } from '#/shared/SelectGroupPax';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { MetaInfoContext } from '#/utils/appContexts';
import { checkinReview, handOverCheckin } from '#/utils/booking/checkinHandover';
import { isGroupBooking } from '#/utils/booking/productClasses';
import { passengerSegmentsOf } from '#/utils/booking/segments';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { setSelectedPassengerKeys, setSelectedPassengerKeysJourneyLevel } from '../model/actions';
import { isCheckinOffered, type JourneyRows, journeyRows } from '../model/rules/journeyRows';
import { isAnyPicked, selectionOf, tickPassenger } from '../model/rules/picks';
import { selectCheckin } from '../model/selectors';
import { webCheckinTexts } from '../model/texts';
import { BoardingPassPicker } from './BoardingPassPicker';
import { CriticalInfo } from './CriticalInfo';
import { Journey } from './Journey';

/**
 * Loaded on first use, so the terms window must stay inside a `Suspense` boundary.
 */
const TnCModal = lazyPart(() => import('../Declarations'));

const { boardingPass, checkin, paymentDue } = webCheckinTexts.tripDetails;

const page = { trpBkngRouteFlow: 'Web Check-in', pgPgInfoPageName: 'Web Check-in: Trip Details page' };

/** The first journey is open at first. A third one has no place here. */
const FIRST_OPEN: readonly boolean[] = [true, false];

/** Those who travel as a group don't see each other. */
const onlyPassenger = (row: JourneyRows, passengerKey?: string): JourneyRows => ({
  ...row,
  passengers: row.passengers.filter(({ paxKey }) => paxKey === passengerKey),
});

/** Who travels, and who of them checks in. */
export function LoadedTrip({ booking, goBack }: { booking: Booking; goBack: () => void }) {
  // The store itself is taken, not just `dispatch`, because `checkIn` has to read the state at the
  // moment it runs.
  const store = useStore<AppState>();
  const metaInfo = useContext(MetaInfoContext);
  const { selectedPassengerKeysJourneyLevel: picks } = useSelector(selectCheckin);
  // Toggling flips the entry at the journey's index and leaves the others: from [true, false],
  // index 0 gives [false, false] and index 1 gives [true, true]. Index 2 matches no entry, so a
  // third journey stays closed.
  const [openJourneys, setOpenJourneys] = useState(FIRST_OPEN);
  // Undefined until a group traveller has been chosen. Until then no passenger key matches, the
  // rows of a group are empty of passengers, and the selection window lies over the page.
  const [groupPassenger, setGroupPassenger] = useState<string>();
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [areTermsOpen, setTermsOpen] = useState(false);
  const isGroup = isGroupBooking(booking);
  // The filter comes before anything else uses the rows, so the journeys, the offer of check-in
  // and the picker all see the same travellers.
  const rows = journeyRows(booking, metaInfo).map((row) => (isGroup ? onlyPassenger(row, groupPassenger) : row));
  // This looks at the whole booking and not at the filtered rows, so in a group the button can
  // appear because of another traveller's pass.
  const hasAnyPass = passengerSegmentsOf(booking).some(({ liftStatus }) => liftStatus === 1);
  const isOffered = isCheckinOffered(booking, rows);

  // The page load is tracked just for bookings that can be checked in; others open without an
  // event.
  useOnOpening(() => {
    if (!booking.flags.isCheckinable) return;
    const adobeEvent = 'Virtual_Global_Page_Load';
    trackAdobeEvent.updateDigitalDataWithParams({ ...page, adobeEvent, currentBooking: booking });
  });

  // One tick can amount to several actions, which are dispatched in the order `tickPassenger`
  // gives them.
  const tick = ({ journey }: JourneyRows, paxKey: string) => {
    for (const action of tickPassenger(journey, paxKey)) store.dispatch(action);
  };
  // Pressing check-in doesn't check anybody in yet: it records the click and opens the terms,
  // whose window calls `checkIn`.
  const showTerms = () => {
    trackAdobeEvent.updateDigitalDataWithParams({ ...page, adobeEvent: 'Check_In_clicks', currentBooking: booking });
    setTermsOpen(true);
  };
  // The ticks are read from the store here instead of from `picks`, which belongs to the render
  // that created this function. The review page is pushed after the handover has resolved, since
  // its result is what the page address is built from.
  const checkIn = async () => {
    const { selectedPassengerKeysJourneyLevel: ticked } = selectCheckin(store.getState());
    navigation.push(checkinReview(await handOverCheckin(booking, selectionOf(booking, ticked))));
  };
  /** The window for boarding passes has ticks of its own. */
  const showPicker = (isOpen: boolean) => {
    // Both resets run on opening and on closing. Ticks made for check-in therefore don't show up
    // in the picker, and those made in the picker can't enable the check-in button afterwards. The
    // price is that opening the picker drops the check-in ticks.
    store.dispatch(setSelectedPassengerKeys({ isReset: true }));
    store.dispatch(setSelectedPassengerKeysJourneyLevel({ isReset: true }));
    setPickerOpen(isOpen);
  };

  // With a balance due, the payment text appears and the boarding pass button is drawn as
  // disabled. The bar is left out when neither button has a reason to show.
  return (
    <>
      <PageContent contentContainerStyle={styles.blocks}>
        <CriticalInfo booking={booking} />
        {booking.breakdown.balanceDue > 0 && <Text style={styles.due}>{paymentDue}</Text>}
        {rows.map((row, index) => (
          <Journey
            key={row.journey.journeyKey}
            booking={booking}
            row={row}
            isReturn={index > 0}
            isOpen={openJourneys[index] ?? false}
            toggle={() => setOpenJourneys(openJourneys.map((isOpen, place) => isOpen !== (place === index)))}
            picked={picks[row.journey.journeyKey] ?? []}
            tick={tick}
          />
        ))}
      </PageContent>
      {(hasAnyPass || isOffered) && (
        <SafeAreaView edges={['bottom']} style={styles.bar}>
          <Centred style={styles.buttons}>
            {hasAnyPass && (
              <CButton
                actionText={boardingPass}
                buttonType={booking.breakdown.balanceDue > 0 ? 'disabled' : 'outline'}
                onPress={() => showPicker(true)}
                testID="trip-details-boarding-pass"
              />
            )}
            {isOffered && (
              <CButton
                actionText={checkin}
                buttonType={isAnyPicked(picks) ? 'default' : 'disabled'}
                onPress={showTerms}
                testID="trip-details-check-in"
              />
            )}
          </Centred>
        </SafeAreaView>
      )}
      {areTermsOpen && (
        <Suspense fallback={<Loader />}>
          <TnCModal booking={booking} close={() => setTermsOpen(false)} navigateFromTnCModal={checkIn} />
        </Suspense>
      )}
      {isPickerOpen && <BoardingPassPicker booking={booking} rows={rows} close={() => showPicker(false)} />}
      {isGroup && !groupPassenger && (
        <SelectGroupPax currentBooking={booking} onSubmit={setGroupPassenger} goBack={goBack} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  due: { paddingHorizontal: baseStyleGuide.defaultPadding, paddingVertical: 8, color: baseStyleGuide.error },
  bar: { backgroundColor: baseStyleGuide.white, borderTopWidth: 1, borderTopColor: baseStyleGuide.borderColor },
  buttons: { gap: 8, padding: baseStyleGuide.defaultPadding },
});
