/*
 * Runs a tap on a seat as a small state machine. The rules return actions and a next step; the
 * actions are dispatched at once, and the step is kept in openTap until the traveller answers or a
 * fare arrives. Then the same tap is run again with that step marked as settled, or is finished by
 * another rule. Selection and add-ons are read at the moment of each decision, not taken from the
 * last render.
 */
import { useContext, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import type { Place } from '#/types/addons';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { useOnChange } from '#/utils/useOnChange';
import type { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddonsFlow } from '../AddonsContext';
import { TOGGLE_TARLA_MAX_SSR_SEGMENT } from '../model/constants';
import { placeOf } from '../model/paxStrip';
import { type EmptySeatKind, keepSeatsEmpty } from '../model/rules/seats/emptySeats';
import { replaceSeat, type SeatTapStep, seatTap } from '../model/rules/seats/seatTap';
import { selectLoadedAddons } from '../model/selectors';
import type { LoadedAddons } from '../model/types';

const NEXT_PASSENGER_DELAY = 100;
const TOOLTIP_DURATION = 6000;

const trackUpgrade = () =>
  trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent: 'Flight_Upgrade', pgPgInfoPageName: 'Add-ons Page' });

/** A tap that waits for an answer, a choice or a price. */
interface OpenTap {
  readonly designator: string;
  readonly step: SeatTapStep;
  /**
   * Steps already dealt with for this tap. They go back into seatTap on the next run, so the list
   * has to grow with each answer and not start afresh.
   */
  readonly settled: readonly SeatTapStep[];
}

/** The seat just taken, and by whom. */
export interface TakenSeat extends Place {
  readonly designator: string;
}

/** Carries a tap on a seat through, with all that is asked in between. */
export function useSeatTap(strip: ReturnType<typeof usePaxStrip>) {
  const store = useStore<AppState>();
  const addonsFlow = useAddonsFlow();
  const { isDesktop } = useContext(ScreenDimsContext);
  const [openTap, setOpenTap] = useState<OpenTap>();
  const [takenSeat, setTakenSeat] = useState<TakenSeat>();

  // Each taken seat is a new object, so even the same seat taken twice clears the old timer and
  // gets its full six seconds.
  useEffect(() => {
    const timer = setTimeout(setTakenSeat, TOOLTIP_DURATION, undefined);
    return () => clearTimeout(timer);
  }, [takenSeat]);

  /** Asks a rule about the passenger who is selected at this moment. */
  const decide = (rule: (addons: LoadedAddons, place: Place) => void) => {
    // Does nothing if nobody is selected or the add-ons are not loaded.
    const selected = strip.readSelected();
    const addons = selectLoadedAddons(store.getState());
    if (selected && addons) rule(addons, placeOf(selected));
  };
  const close = () => setOpenTap(undefined);
  const moveOn = () => {
    close();
    strip.moveSelectionToNextPassenger(NEXT_PASSENGER_DELAY);
  };

  const tapSeat = (designator: string, settled: readonly SeatTapStep[] = []) =>
    decide((addons, place) => {
      const { actions, next } = seatTap(addons, addonsFlow, place, designator, store.getState().app, settled);
      // These go out before the selection can move on, since the rule worked them out for the
      // passenger selected now.
      actions.forEach(store.dispatch);
      const isUpgrade = actions.some(({ type }) => type === TOGGLE_TARLA_MAX_SSR_SEGMENT);
      // Compares with the add-ons as read before the dispatches: a segment that was already
      // upgraded is not tracked a second time.
      if (isUpgrade && !isDesktop && !addons.tarlaMaxAddonSegments.includes(place.segmentKey)) trackUpgrade();

      // An offer of empty seats comes after the seat is taken, so the tooltip shows although the
      // tap is still open.
      const isTaken = next === 'moveOn' || next === 'offerEmptySeats';
      if (isTaken) setTakenSeat({ ...place, designator });
      // Without a next step, openTap becomes undefined and any open dialog closes.
      if (next === 'moveOn') moveOn();
      else setOpenTap(next && { designator, step: next, settled });
    });

  const isFareLoading = useSelector(({ addons }: AppState) => addons.loading.emptySeatFare);

  // Watches both values, as the fare may finish loading before or after the tap starts to wait.
  // The tap then runs again with awaitSeatFare added to its settled steps.
  useOnChange([openTap, isFareLoading], () => {
    if (openTap?.step === 'awaitSeatFare' && !isFareLoading) {
      tapSeat(openTap.designator, [...openTap.settled, openTap.step]);
    }
  });

  return {
    step: openTap?.step,
    takenSeat,
    // Passes on the designator alone, so that a further argument from a caller cannot end up as
    // settled steps.
    tapSeat: (designator: string) => tapSeat(designator),
    cancel: close,
    /** "Yes" to a question. */
    confirm: () => {
      // This answer sends the tap through the rules again, which may lead to a further step. The
      // other questions replace the seat directly and close.
      if (openTap?.step === 'leaveTarlaMax') return tapSeat(openTap.designator, [...openTap.settled, openTap.step]);
      decide((addons, place) =>
        replaceSeat(addons, addonsFlow, place, openTap?.designator ?? '').forEach(store.dispatch),
      );
      close();
    },
    keepEmpty: (kind: EmptySeatKind) => {
      // Has to come before moveOn, because decide reads whoever is selected at that time.
      decide((addons, place) => keepSeatsEmpty(addons, addonsFlow, place, kind).forEach(store.dispatch));
      moveOn();
    },
    skipOffer: moveOn,
  };
}
