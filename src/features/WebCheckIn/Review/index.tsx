/*
 * Collects the contact and passport details of the chosen passengers and sends them on. `Review`
 * waits for the booking and the selections, turns away those with nothing to fill in here, and
 * only then mounts the form. The form derives its entries on each render from the booking and from
 * what was typed, which lives in the store. A submit either scrolls to the first incomplete card
 * or hands over the selections and dispatches the update.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Navigate, useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { CountryChoices } from '#/shared/CountryChoice';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { Booking, Passenger } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { checkinSelections, handOverCheckin } from '#/utils/booking/checkinHandover';
import { findJourney } from '#/utils/booking/segments';
import { countryOf } from '#/utils/countryOf';
import { hasMessages } from '#/utils/formMessages';
import { queryParams } from '#/utils/queryParams';
import { storageUtils } from '#/utils/storageUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useOnOpening } from '#/utils/useOnOpening';
import { useShownBooking } from '#/utils/useShownBooking';
import { getCurrentBooking, setContactDetails, updatePrimaryContactDetailsCheckIn } from '../model/actions';
import { boardingPassPage } from '../model/boardingPassPage';
import { missingPassengers } from '../model/rules/missingPassengers';
import { checkEntry, entryKeyOf, passengersOn, type ReviewEntry, reviewEntry } from '../model/rules/reviewForm';
import { selectCheckin } from '../model/selectors';
import { PassengerCard, type PassportOwner } from './PassengerCard';

/** The form of everybody who checks in, journey by journey. */
function useReview(booking: Booking, selections: readonly CheckinSelection[]) {
  const dispatch = useDispatch();
  const { contactDetails } = useSelector(selectCheckin);
  return selections.flatMap((selection) => {
    const journey = findJourney(booking, selection.journeyKey);
    // A selection whose journey isn't in the booking adds no section; flatMap drops the empty
    // list.
    if (!journey) return [];
    const travellers = passengersOn(booking, selection).map((passenger: Passenger) => {
      // Made of the journey and the passenger, so someone who flies out and back has two separate
      // entries.
      const key = entryKeyOf(booking, journey.journeyKey, passenger.passengerKey);
      // Undefined until something on this card was changed.
      const typed = contactDetails[key];
      const entry = reviewEntry(booking, journey.journeyKey, passenger, typed);
      return {
        key,
        passenger,
        entry,
        messages: checkEntry(booking, passenger, entry),
        // Builds on `typed`, not on `entry`, so the store gets the changed fields and not the
        // values filled in from the booking. The merge is shallow: a passport has to arrive whole.
        // `typed` is that of the last render, so fields that change together belong in one call.
        enter: (change: Partial<ReviewEntry>) => dispatch(setContactDetails({ key, entry: { ...typed, ...change } })),
      };
    });
    return { journey, travellers };
  });
}

type FormProps = { booking: Booking; selections: readonly CheckinSelection[] };

function ReviewForm({ booking, selections }: FormProps) {
  const dispatch = useDispatch();
  const { loading } = useSelector(selectCheckin);
  const sections = useReview(booking, selections);
  const travellers = sections.flatMap((section) => section.travellers);
  // Once something was changed or sent, all cards say what they miss.
  const [isChecked, setIsChecked] = useState(false);
  // Keeps the key and not the traveller, whose entry and `enter` would go stale with the next
  // change; the traveller is looked up again on each render.
  const [chosen, setChosen] = useState<{ readonly key: string; readonly owner: PassportOwner }>();
  const choosing = chosen && travellers.find(({ key }) => key === chosen.key);
  const isSaving = useLasting(loading);
  const content = useRef<ScrollView>(null);
  // A ref, because a new position needs no new render. It is filled by the cards' onLayout.
  const cardTops = useRef<Record<string, number>>({});

  /** The button stands below all cards: what is missing may be out of sight. */
  const submit = async () => {
    setIsChecked(true);
    // Travellers are in the order of the page, so this finds the topmost incomplete card. The
    // messages are worked out on every render, even while the cards don't show them yet.
    const incomplete = travellers.find(({ messages }) => hasMessages(messages));
    if (incomplete) {
      content.current?.scrollTo({ y: cardTops.current[incomplete.key] });
      return;
    }
    // Awaited before the update is dispatched, because the add-ons page reads the stored
    // selections when it opens and leaves if it finds none. Should the storing fail, nothing is
    // sent.
    await handOverCheckin(booking, selections);
    dispatch(updatePrimaryContactDetailsCheckIn(selections));
  };

  // Undefined while no nationality is being chosen, and also when the chosen key no longer belongs
  // to a traveller.
  const nationalitySelection = chosen &&
    choosing && {
      current: countryOf(choosing.entry[chosen.owner].nationality),
      // Writes to the passport of the owner that was pressed and copies its other fields, as
      // `enter` would replace the whole passport.
      onChoose: ({ code }: { readonly code: string }) =>
        choosing.enter({ [chosen.owner]: { ...choosing.entry[chosen.owner], nationality: code } }),
    };

  // The keyboard's submit and the button run the same function. The places start at 1 again on
  // each journey, so the same person can be a different number on the next one.
  return (
    <CountryChoices lists={{ nationalitySelection }}>
      <Page title="Contact details" backButtonTestID="review-details-back-btn" style={styles.page}>
        <PageContent ref={content} onSubmit={submit} contentContainerStyle={styles.content}>
          <Text style={styles.note}>
            Boarding pass for each passenger will be sent to the individual email addresses submitted on this page. All
            flights related updates including the disruption messages, if any, will be sent to the e-mail address(es)
            and mobile number(s) shared below. Contact details can be changed later through the Manage Booking tab.
          </Text>
          {sections.flatMap(({ journey, travellers: people }) => [
            <Text key={journey.journeyKey} role="heading" aria-level={2} style={styles.heading}>
              {`Add Contact For : ${journey.designator.destination}`}
            </Text>,
            ...people.map(({ key, passenger, entry, messages, enter }, index) => (
              <PassengerCard
                key={key}
                booking={booking}
                journey={journey}
                passenger={passenger}
                place={index + 1}
                entry={entry}
                messages={isChecked ? messages : {}}
                enter={(change) => {
                  setIsChecked(true);
                  enter(change);
                }}
                onNationality={(owner) => setChosen({ key, owner })}
                onLayout={({ nativeEvent }) => {
                  // Measured from the card's parent, so the cards have to stay directly in the
                  // scrolled content, without a wrapper, for scrollTo to land on them.
                  cardTops.current[key] = nativeEvent.layout.y;
                }}
              />
            )),
          ])}
          <CButton
            actionText="Continue Check-in"
            onPress={submit}
            customStyles={styles.button}
            testID="review-details-continue"
          />
        </PageContent>
        <Loader visible={isSaving} title="Updating contacts" />
      </Page>
    </CountryChoices>
  );
}

/** Who checks in: the address tells, or else what was handed over. */
function useSelections() {
  const { search } = useLocation();
  // Undefined means not read yet; an empty list means that nobody was named or handed over.
  const [selections, setSelections] = useState<readonly CheckinSelection[]>();
  useEffect(() => {
    // A selection in the address wins, and the storage is then not read at all.
    const named = checkinSelections(queryParams(search));
    if (named.length > 0) setSelections(named);
    else void storageUtils.retrieveCheckinParams().then((params) => setSelections(checkinSelections(params)));
  }, [search]);
  return selections;
}

/** The details of those who check in, on the way to their add-ons. */
export default function Review() {
  const dispatch = useDispatch();
  const { currentBooking: booking } = useSelector(selectCheckin);
  const selections = useSelections();
  // This hook and the next stand above the early returns, so that they run on every render.
  useShownBooking(booking);

  useOnOpening(() => {
    // A booking already in the store is used as it is; after a reload, for instance, it has to be
    // fetched.
    if (!booking.journeys) dispatch(getCurrentBooking());
  });

  // An empty list of selections is truthy and passes this line; the check for an own journey then
  // sends it back to the start.
  if (!selections || !booking.journeys) return <Loader title="Updating contacts" />;
  // One journey of this booking is enough; selections for others are skipped when the form is
  // built.
  const isOwn = selections.some(({ journeyKey }) => findJourney(booking, journeyKey));
  // Has to come before the check for a finished check-in: `every` is true for an empty list, which
  // would otherwise lead to the boarding passes.
  if (!isOwn) return <Navigate to="/checkin" replace />;
  // Who steps back after their check-in has nothing to fill in.
  const isDone = selections.every((selection) => missingPassengers(booking, selection).length === 0);
  // Replaces this page in the history, so a step back from the boarding passes doesn't land here
  // and get sent forward again.
  if (isDone) return <Navigate to={boardingPassPage(booking, selections)} replace />;
  // A component of its own, so that its hooks start with a loaded booking and known selections.
  return <ReviewForm booking={booking} selections={selections} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  note: {
    padding: baseStyleGuide.defaultPadding,
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 17,
    backgroundColor: baseStyleGuide.white,
  },
  heading: {
    paddingHorizontal: baseStyleGuide.defaultPadding,
    paddingTop: 12,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  button: { marginHorizontal: baseStyleGuide.defaultPadding, marginTop: 12 },
});
