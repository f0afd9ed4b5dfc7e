import type { CheckinSelection } from '#/types/checkin';

/** The address names whose passes show, so that they are there after a reload too. */
export const boardingPassPage = (selections: readonly CheckinSelection[]) =>
  `/checkin/boarding-pass?checkinJourneys=${encodeURIComponent(JSON.stringify(selections))}`;
