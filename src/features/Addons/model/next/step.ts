import type { AppSlice } from '#/features/App/model/types';
import { type ErrorItem, notice } from '#/utils/errorItem';
import type { queryParams } from '#/utils/queryParams';
import { type AddonScreen, chooseSeats } from '../rules/gap';
import { withoutAssistedSeat } from '../rules/specialAssistance';
import type { AddonsFlow, LoadedAddons, SubFlow } from '../types';

/** What the traveller is asked before the choices are booked. */
export type Question = 'modification' | 'campaign' | 'seat' | 'seatDespiteAutoCheckin';

/** Where the button that leads on leads to. */
export type NextStep =
  | { readonly type: 'refuse'; readonly reason: ErrorItem; readonly remedy?: AddonScreen }
  | { readonly type: 'ask'; readonly question: Question }
  | ({ readonly type: 'open' } & AddonScreen)
  | { readonly type: 'list' }
  | { readonly type: 'book' };

/** What the traveller has said already, and what the device knows. */
export interface Answers {
  readonly isModificationConfirmed?: boolean;
  readonly isSeatPromptAnswered?: boolean;
  /** 0 while the campaign may still be shown in this booking. */
  readonly campaignCount?: number;
}

export interface Situation {
  readonly addons: LoadedAddons;
  readonly addonsFlow: AddonsFlow;
  readonly app: AppSlice;
  /** The query of the page's address. */
  readonly query: ReturnType<typeof queryParams>;
  readonly answers: Answers;
  readonly now: Date;
}

export const toList: NextStep = { type: 'list' };

export const stop = (id: string, description: string, remedy?: AddonScreen): NextStep => ({
  type: 'refuse',
  remedy,
  reason: notice(id, description, { title: 'Oh hang on!', duration: 7000 }),
});

/** Passengers with special assistance need a seat of their choice. */
export function askForAssistedSeats({ addons, addonsFlow }: Situation, subFlow?: SubFlow) {
  const assisted = withoutAssistedSeat(addons, addonsFlow);
  return assisted.length > 0
    ? stop(
        'visually_impaired_Selection',
        'You have not selected mandatory seat(s) for your special assistance journey(s).',
        chooseSeats(assisted, subFlow),
      )
    : undefined;
}
