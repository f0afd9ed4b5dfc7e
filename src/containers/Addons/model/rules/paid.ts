import type { SelectedSsr } from '#/types/addons';
import type { AddonsFlow } from '../types';

/** Whether an earlier payment covers what the booking holds. A change of flights brings it along, and marks it. */
export const isPaid = (
  { flow }: AddonsFlow,
  { isAddedInStateRebook, isConfirmed }: Pick<SelectedSsr, 'isAddedInStateRebook' | 'isConfirmed'>,
) => (flow === 'modificationFlow' ? isAddedInStateRebook : isConfirmed) === true;
