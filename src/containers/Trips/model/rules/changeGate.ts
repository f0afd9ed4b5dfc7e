import type { Booking } from '#/types/booking';
import { feesOf } from '#/utils/booking/charges';
import { OWN_ORGANIZATIONS } from '#/utils/booking/classification';

/** Only the airline's own people may move or cancel its flights. */
export const isRestricted = ({ passengers }: Booking) => feesOf(passengers).some(({ code }) => code === 'PARF');

/** Not by the airline itself, or nobody knows by whom: who changes a flight needs a code first. */
export function isSoldElsewhere({ payments: [payment] }: Booking) {
  const seller = payment?.sourcePointOfSale?.organizationCode;
  return seller === undefined || !OWN_ORGANIZATIONS.includes(seller);
}
