import { ErrorItem } from '#/utils/errorItem';

const REFUSED = 400;

/** Why a tap changes nothing, shown until it is read. The error list keeps the newest item of each status. */
export const refusalOf = (message: { readonly id: string; readonly title: string; readonly description: string }) =>
  new ErrorItem({ ...message, status: REFUSED, action: 'DISMISS', duration: 7000 });

export const isRefusalItem = ({ status }: ErrorItem) => status === REFUSED;
