import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { addError, deleteErrorItem } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { deviceStorage } from '#/platform/deviceStorage';
import { navigation } from '#/platform/navigation';
import { REFUSED } from '#/utils/errorItem';
import { queryParams } from '#/utils/queryParams';
import { CAMPAIGN_PROMPTS } from '#/utils/storageKeys';
import { useAddonsFlow } from '../AddonsContext';
import { syncAddonsWithBooking } from '../model/actions';
import { amountToPay } from '../model/chosenPrices';
import type { Answers, NextStep, Question } from '../model/next/step';
import { selectLoadedAddons } from '../model/selectors';
import { findAddonRoute } from '../routes';
import { useAddonScreens } from '../useAddonScreens';

async function readCampaignCount() {
  const stored = await deviceStorage.getItem(CAMPAIGN_PROMPTS).catch(() => null);
  return stored ? Number(stored) : undefined;
}

/** Carries out what the screen's button leads to: a reason to stay, a question, another screen, or the booking. */
export function useNextStep() {
  const store = useStore<AppState>();
  const { listPath, flow, checkinJourneys } = useAddonsFlow();
  const openScreen = useAddonScreens();
  const [question, setQuestion] = useState<Question | null>(null);
  const answers = useRef<Answers>({});
  const isDeciding = useRef(false);

  const carryOut = async (step: NextStep) => {
    switch (step.type) {
      case 'refuse':
        store.dispatch(addError(step.reason));
        if (step.remedy) openScreen(step.remedy);
        break;
      case 'open':
        openScreen(step);
        break;
      case 'list':
        navigation.backTo(listPath);
        break;
      case 'ask':
        if (step.question === 'campaign') await deviceStorage.setItem(CAMPAIGN_PROMPTS, '1').catch(() => undefined);
        setQuestion(step.question);
        break;
      case 'book': {
        const addons = selectLoadedAddons(store.getState());
        if (!addons) break;
        const { isModificationConfirmed: addChangeFlightComment } = answers.current;
        const ssrAmountToPay = amountToPay(addons);
        store.dispatch(syncAddonsWithBooking({ flow, checkinJourneys, ssrAmountToPay, addChangeFlightComment }));
      }
    }
  };

  /** Takes no second press until the first one is carried out. */
  const goOn = async () => {
    if (isDeciding.current) return;
    isDeciding.current = true;
    try {
      const campaignCount = await readCampaignCount();
      const state = store.getState();
      const addons = selectLoadedAddons(state);
      // Whatever was missing is there by now, or is told again.
      for (const item of state.app.errorList) if (item.status === REFUSED) store.dispatch(deleteErrorItem(item));
      if (addons && !addons.loading.booking) {
        const { pathname, search } = navigation.location();
        const { decide } = findAddonRoute(listPath, pathname).next;
        const step = decide({
          addons,
          app: state.app,
          addonsFlow: { flow, checkinJourneys },
          query: queryParams(search),
          answers: { ...answers.current, campaignCount },
          now: new Date(),
        });
        await carryOut(step);
      }
    } finally {
      isDeciding.current = false;
    }
  };

  return {
    question,
    goOn: () => {
      answers.current = {};
      void goOn();
    },
    close: () => setQuestion(null),
    /** Closes the question and goes on with what the traveller has said. */
    answer: (given: Answers) => {
      setQuestion(null);
      answers.current = { ...answers.current, ...given };
      void goOn();
    },
  };
}
