import { ErrorItem } from '#/utils/errorItem';

/** Why a tap changes nothing, shown until it is read. The error list keeps the newest item of each status. */
export const refusalOf = (message: { readonly id: string; readonly title: string; readonly description: string }) =>
  new ErrorItem({ ...message, status: 400, action: 'DISMISS', duration: 7000 });
