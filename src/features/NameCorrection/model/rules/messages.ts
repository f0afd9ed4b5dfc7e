import { ErrorItem } from '#/utils/errorItem';

const refuse = (title: string, description: string, duration: number) =>
  new ErrorItem({ id: 'dont_allow', status: 400, title, description, action: 'DISMISS', duration });

const NOT_ALLOWED = 'This change is not allowed';

export const ONE_CORRECTION = 'Only one correction is allowed';

export const titleNotAllowed = refuse('Invalid Change', NOT_ALLOWED, 4000);
/** A field was left with it, which takes longer to find than a button just pressed. */
export const nameLeftWrong = refuse('Invalid change', NOT_ALLOWED, 8000);
export const nameNotAllowed = refuse('Invalid change', NOT_ALLOWED, 4000);
export const titleAndName = refuse('Invalid Change', ONE_CORRECTION, 4000);
export const nothingChanged = refuse('No changes made', 'No Valid changes detected', 4000);
