/*
 * Lets the traveller correct the names of a booking and sends the corrections off. The page owns
 * the entries, one for each passenger key; every PassengerName gets its own entry and hands back a
 * whole new one. The rules turn booking and entries into kinds of correction, from which both the
 * number of names to pay for and the obstacles to sending are derived. Continue then dispatches
 * either an error or the update.
 */
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useLocation } from 'react-router';
import { PageContent } from '#/components/PageContent';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { Page } from '#/shared/Page';
import type { Booking } from '#/types/booking';
import { MetaInfoContext } from '#/utils/appContexts';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { FeeBar } from './FeeBar';
import { updatePassengerDetails } from './model/actions';
import { correctionsOf, nameCorrectionFee } from './model/rules/corrections';
import { nameNotAllowed, nothingChanged, titleAndName } from './model/rules/messages';
import type { NameEntries, NameEntry } from './model/types';
import { PassengerName } from './PassengerName';
import { Terms } from './Terms';

type Props = { booking: Booking; tripPage: string };

/** What keeps the corrections from being sent: the first thing that is wrong. */
function findObstacle(booking: Booking, entries: NameEntries) {
  const corrections = correctionsOf(booking, entries).map(({ correction }) => correction);
  // A refused correction outranks the lack of changes. If several are wrong, the first in the list
  // decides the message: none, both, refused gives titleAndName.
  const wrong = corrections.find((correction) => correction === 'refused' || correction === 'both');
  if (wrong) return wrong === 'both' ? titleAndName : nameNotAllowed;
  // An empty list counts as nothing changed too, since every is true for it. One title or name
  // among the rest is enough to go on.
  return corrections.every((correction) => correction === 'none') ? nothingChanged : undefined;
}

export function NamesPage({ booking, tripPage }: Props) {
  const dispatch = useDispatch();
  const { nameCorrection: terms } = useContext(MetaInfoContext);
  // Entries handed over in the location's state are taken up again, but only on the first render;
  // a later change of that state is not noticed.
  const [entries, setEntries] = useState<NameEntries>(useLocation().state?.entries ?? EMPTY);
  const fee = terms && nameCorrectionFee(booking, terms);
  const correctedNames = correctionsOf(booking, entries).filter(({ correction }) => correction === 'name');

  // The entry replaces the passenger's former one, so the caller must include the parts that stay.
  // An edit also takes back the message that nothing was changed.
  const change = (key: string, entry: NameEntry) => {
    dispatch(deleteErrorItem(nothingChanged));
    setEntries((others) => ({ ...others, [key]: entry }));
  };
  const proceed = () => {
    const obstacle = findObstacle(booking, entries);
    dispatch(obstacle ? addError(obstacle) : updatePassengerDetails(entries));
  };

  return (
    <Page
      title="Name Correction"
      goBack={() => navigation.backTo(tripPage)}
      backButtonTestID="namecorrection-back-btn"
      style={styles.page}
    >
      <PageContent contentContainerStyle={styles.content}>
        {terms && <Terms terms={terms} fee={fee ?? 0} />}
        {Object.entries(booking.passengers).map(([key, passenger]) => (
          <PassengerName
            key={key}
            booking={booking}
            passenger={passenger}
            entry={entries[key]}
            setEntry={(entry) => change(key, entry)}
          />
        ))}
      </PageContent>
      <FeeBar fee={fee} count={correctedNames.length} isForeign={booking.currencyCode !== 'INR'} onContinue={proceed} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
});
