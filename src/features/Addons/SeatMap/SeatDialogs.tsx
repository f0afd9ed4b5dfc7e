/*
 * Turns the current step of a seat tap into the dialog that belongs to it: a question to confirm,
 * the offer of empty seats, or the loader before that offer. It decides nothing itself, as the
 * answers go straight back to the tap's own callbacks. EmptySeatOffer is rendered at every step
 * and merely hidden, which is how an agreement to the terms lasts from one offer to the next.
 */
import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import type { AppState } from '#/features/App/model/appState';
import type { Place } from '#/types/addons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { emptySeatOffer, emptySeatPrice } from '../model/rules/seats/emptySeats';
import type { LoadedAddons } from '../model/types';
import { EmptySeatOffer } from './EmptySeatOffer';
import { QUESTIONS } from './texts';
import type { useSeatTap } from './useSeatTap';

type Props = { addons: LoadedAddons; place: Place; tap: ReturnType<typeof useSeatTap> };

/** What a tap on a seat may ask, offer or wait for. */
export function SeatDialogs({ addons, place, tap: { step, ...tap } }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const metaInfo = useSelector(({ app }: AppState) => app.metaInfo);
  // Naming the three steps narrows the type, so that QUESTIONS can be indexed by it. Any other
  // step gives undefined, which hides the modal and leaves its texts empty.
  const question =
    step === 'leaveTarlaMax' || step === 'leaveCombo' || step === 'giveUpEmptySeats' ? QUESTIONS[step] : undefined;
  const { halfRow, isRowEmpty } = emptySeatOffer(addons, place);

  return (
    <>
      <ConfirmationModal
        visible={question !== undefined}
        title={question?.title ?? ''}
        description={question?.description ?? ''}
        primaryButtonText={question?.yes ?? ''}
        onPrimaryButtonPress={tap.confirm}
        secondaryButtonText="Cancel"
        onSecondaryButtonPress={tap.cancel}
        isDesktop={isDesktop}
      />
      <EmptySeatOffer
        visible={step === 'offerEmptySeats'}
        isLoading={step === 'awaitSeatFare'}
        halfRow={halfRow}
        isRowEmpty={isRowEmpty}
        price={emptySeatPrice(addons, place, metaInfo)}
        currencyCode={addons.currentBooking.currencyCode}
        onContinue={tap.keepEmpty}
        onSkip={tap.skipOffer}
      />
    </>
  );
}
