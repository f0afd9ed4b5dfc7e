import type { MetaInfo } from '#/types/config';
import type { TripFlow } from '#/types/flow';

/** The keys of the add-ons that the settings leave out in a flow. */
export const disabledAddonsOf = ({ disabledAddons }: Partial<Pick<MetaInfo, 'disabledAddons'>>, flow: TripFlow) => [
  ...(disabledAddons?.global ?? []),
  ...(disabledAddons?.[flow] ?? []),
];
