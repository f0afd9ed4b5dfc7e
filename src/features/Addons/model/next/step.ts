import type { AppSlice } from '#/features/App/model/types';
import { type ErrorItem, notice } from '#/utils/errorItem';
import type { queryParams } from '#/utils/queryParams';
import type { AddonsFlow, LoadedAddons, SubFlow } from '../types';

/** What the traveller is asked before the choices are booked. */
export type Question = 'modification' | 'campaign' | 'seat' | 'seatDespiteAutoCheckin';

interface OpenScreen {
  readonly type: 'open';
  /** An empty one is the list. */
  readonly path: '' | 'seatmap' | 'meals';
  readonly subFlow?: SubFlow;
  readonly query?: string;
}

/** Where the button that leads on leads to. */
export type NextStep =
  /** What is missing may be chosen on a screen of its own. */
  | { readonly type: 'refuse'; readonly reason: ErrorItem; readonly remedy?: OpenScreen }
  | { readonly type: 'ask'; readonly question: Question }
  | OpenScreen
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

export const toList: NextStep = { type: 'open', path: '' };

export const stop = (id: string, description: string, remedy?: OpenScreen): NextStep => ({
  type: 'refuse',
  remedy,
  reason: notice(id, description, { title: 'Oh hang on!', duration: 7000 }),
});
