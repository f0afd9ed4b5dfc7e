import { notice } from '#/utils/errorItem';

const NOT_ALLOWED = 'This change is not allowed';

export const ONE_CORRECTION = 'Only one correction is allowed';

export const titleNotAllowed = notice('dont_allow', NOT_ALLOWED, { title: 'Invalid Change', duration: 4000 });
/** A field was left with it, which takes longer to find than a button just pressed. */
export const nameLeftWrong = notice('dont_allow', NOT_ALLOWED, { title: 'Invalid change', duration: 8000 });
export const nameNotAllowed = notice('dont_allow', NOT_ALLOWED, { title: 'Invalid change', duration: 4000 });
export const titleAndName = notice('dont_allow', ONE_CORRECTION, { title: 'Invalid Change', duration: 4000 });
export const nothingChanged = notice('dont_allow', 'No Valid changes detected', {
  title: 'No changes made',
  duration: 4000,
});
