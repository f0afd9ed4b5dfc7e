import type { SelectedSsr } from '#/types/addons';
import type { AddonsFlow } from '../types';

/** Whether an add-on was paid for earlier. A change of flights marks those that it takes along. */
export const isPaid = (
  { flow }: AddonsFlow,
  { isAddedInStateRebook, isConfirmed }: Pick<SelectedSsr, 'isAddedInStateRebook' | 'isConfirmed'>,
) => (flow === 'modificationFlow' ? isAddedInStateRebook : isConfirmed) === true;
