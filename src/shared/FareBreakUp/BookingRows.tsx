import type { FareBreakUpData } from '#/utils/fareBreakUp';
import { PriceRow } from './PriceRow';

type Props = { breakUp: Pick<FareBreakUpData, 'bookingRows'>; currencyCode: string };

/** What a booking costs beside its flights. */
export const BookingRows = ({ breakUp, currencyCode }: Props) =>
  breakUp.bookingRows.map(({ id, title, value }) => (
    <PriceRow key={id} title={title} value={value} currencyCode={currencyCode} />
  ));
