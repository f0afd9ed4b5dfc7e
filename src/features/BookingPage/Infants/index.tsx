/*
 * Lets the infants of the booking be filled in one at a time and saves them together. The forms
 * come from a selector on the store, and each change writes the full list back. Saving checks all
 * of them against the booking: the first faulty one opens with a notice, otherwise the list is
 * committed, or the page is left if the store has no list to commit. Which row is open and whether
 * messages show is state of the page.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Navigate } from 'react-router';
import { PageContent } from '#/components/PageContent';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { CountryChoices } from '#/shared/CountryChoice';
import { InfantRow } from '#/shared/InfantRow';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { isHeldWithNames } from '#/utils/booking/fareHold';
import { countryOf } from '#/utils/countryOf';
import type { ErrorItem } from '#/utils/errorItem';
import { hasMessages } from '#/utils/formMessages';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { commitInfantList, updateInfantList } from '../model/actions';
import { checkInfant, selectHasUnsavedInfants, selectInfantForms } from '../model/rules/infantForms';
import { infantMissing } from '../model/rules/messages';
import { selectLoading } from '../model/selectors';
import { backToTravellers } from '../model/steps';
import { bookingPageTexts } from '../model/texts';
import type { InfantForm } from '../model/types';
import { UnsavedBanner } from '../UnsavedNote';
import { useCurrentBooking } from '../useCurrentBooking';
import { InfantFields } from './InfantFields';

/** The infants of the booking, of whom one at a time is open. */
export default function Infants() {
  const dispatch = useDispatch();
  // The handlers read the store directly, so they work on its state at the moment they run and not
  // on that of the last render.
  const store = useStore<AppState>();
  const infants = useSelector(selectInfantForms);
  const isBusy = useLasting(useSelector(selectLoading).commitInfants);
  const booking = useCurrentBooking();
  // On such a booking the rows get no toggle, so only saving can move the opening to another
  // infant.
  const isHeld = isHeldWithNames(booking);
  // Asked once at mount, so that typing on this page doesn't bring the banner up.
  const [wasUnsaved] = useState(() => selectHasUnsavedInfants(store.getState()));
  // The value -1 means that all rows are closed; infants[-1] is then undefined, and so is open.
  const [openIndex, setOpenIndex] = useState(0);
  // Turns true at the first save and stays so. From then on messages are worked out anew at each
  // render, so they follow the typing.
  const [areChecked, setAreChecked] = useState(false);
  // Kept in a ref because nothing on screen depends on it; the next save needs it to take the old
  // notice away.
  const lastNotice = useRef<ErrorItem>(undefined);
  const open = infants[openIndex];

  const enter = (index: number, entries: Partial<InfantForm>) => {
    // Replaces the infant at this place and passes the others on unchanged, since the update takes
    // the complete list.
    const list = selectInfantForms(store.getState());
    dispatch(updateInfantList(list.map((infant, place) => (place === index ? { ...infant, ...entries } : infant))));
  };

  /** The open infant is looked at first; one that lacks something opens. */
  const save = () => {
    const { infantList } = store.getState().booking;
    const messages = selectInfantForms(store.getState()).map((infant) => checkInfant(booking, infant));
    // With infant 1 open and faults at 0 and 2, the order tried is 1, 0, 1, 2 and the answer is 0.
    // Were 1 faulty too, it would stay open. When all rows are closed, the leading -1 finds no
    // messages and falls back to an empty object.
    const faulty = [openIndex, ...messages.keys()].find((index) => hasMessages(messages[index] ?? {}));
    setAreChecked(true);
    if (lastNotice.current) dispatch(deleteErrorItem(lastNotice.current));
    // Compared with undefined because 0, the first infant, is a valid answer and would fail a
    // plain truth test.
    if (faulty !== undefined) {
      setOpenIndex(faulty);
      lastNotice.current = infantMissing(faulty, messages[faulty] ?? {});
      dispatch(addError(lastNotice.current));
    } else if (infantList) dispatch(commitInfantList());
    else backToTravellers();
  };

  // Belongs to the open infant alone; with all rows closed there is no list to offer.
  const nationalitySelection = open && {
    current: countryOf(open.nationality),
    onChoose: ({ code }: { code: string }) => enter(openIndex, { nationality: code }),
  };
  // Stands after the hooks, which must run in the same order at each render.
  if (infants.length === 0) return <Navigate to="/booking" replace />;
  return (
    <CountryChoices lists={{ nationalitySelection }}>
      <Page
        title={bookingPageTexts.headerTitle.infants}
        goBack={backToTravellers}
        action={{ text: bookingPageTexts.editPassenger.done, cb: save, testID: 'infants-done' }}
        style={styles.page}
      >
        <PageContent onSubmit={save} contentContainerStyle={styles.infants}>
          {wasUnsaved && <UnsavedBanner />}
          {infants.map((infant, index) => {
            const title = `Infant ${index + 1}`;
            return (
              <InfantRow
                key={title}
                title={title}
                isOpen={index === openIndex}
                toggle={isHeld ? undefined : () => setOpenIndex(index === openIndex ? -1 : index)}
              >
                <InfantFields
                  infants={infants}
                  infant={infant}
                  messages={areChecked ? checkInfant(booking, infant) : {}}
                  enter={(entries) => enter(index, entries)}
                />
              </InfantRow>
            );
          })}
        </PageContent>
        <Loader visible={isBusy} title={bookingPageTexts.editPassenger.loadingTitle} />
      </Page>
    </CountryChoices>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  infants: { gap: 8, paddingBottom: 24 },
});
