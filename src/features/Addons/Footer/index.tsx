import { useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { FareBreakUpFooter } from '#/shared/PriceFooter';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { chosenPrices } from '../model/chosenPrices';
import type { SubFlow } from '../model/types';
import { findAddonRoute } from '../routes';
import { useAddonScreens } from '../useAddonScreens';
import { useAutoCheckIn } from '../useAutoCheckIn';
import { ModifyBooking } from './ModifyBooking';
import { CampaignPrompt, SeatPrompt } from './Prompts';
import { useNextStep } from './useNextStep';

/** What the trip costs with all that is chosen, and the way on. */
export function AddonsFooter() {
  const addons = useAddons();
  const { flow, listPath } = useAddonsFlow();
  const { path, next } = findAddonRoute(listPath, useLocation().pathname);
  const { question, goOn, answer, close } = useNextStep();
  const switchAutoCheckIn = useAutoCheckIn();
  const openScreen = useAddonScreens();
  const { currentBooking } = addons;

  const openSeatMap = (subFlow: SubFlow) => {
    close();
    openScreen({ path: 'seatmap', subFlow });
  };
  return (
    <>
      <FareBreakUpFooter
        currentBooking={currentBooking}
        choices={chosenPrices(addons)}
        flow={flow}
        currentUserInfo={useSelector(selectCurrentUserInfo)}
        currencyConversionDataToINR={addons.currencyConversionDataToINR}
        actionText={next.text}
        actionSubText={next.subText}
        navigateTo={() => {
          if (path === 'seatmap') switchAutoCheckIn(false);
          goOn();
        }}
      />
      <ModifyBooking
        isOpen={question === 'modification'}
        onClose={close}
        onCancel={() => navigation.replace(tripDetailsOf(currentBooking))}
        onConfirm={() => answer({ isModificationConfirmed: true })}
      />
      <CampaignPrompt
        isOpen={question === 'campaign'}
        onClose={close}
        onChoose={() => openSeatMap('tarlaMax')}
        onSkip={() => answer({})}
      />
      <SeatPrompt
        isOpen={question === 'seat' || question === 'seatDespiteAutoCheckin'}
        isAutoCheckIn={question === 'seatDespiteAutoCheckin'}
        onClose={close}
        onChoose={() => {
          switchAutoCheckIn(false);
          openSeatMap('chooseSeats');
        }}
        onSkip={() => {
          switchAutoCheckIn(true);
          answer({ isSeatPromptAnswered: true });
        }}
      />
    </>
  );
}
