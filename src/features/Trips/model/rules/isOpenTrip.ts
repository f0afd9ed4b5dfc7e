import type { BookingLookup } from '#/types/bookingLookup';
import type { TripsState } from '../types';

/** Whether the open trip is the one that an address names; an address that names none means it too. */
export function isOpenTrip(
  { key, pnr }: BookingLookup,
  { bookingByPNR: { recordLocator, locators }, recordKey }: Pick<TripsState, 'bookingByPNR' | 'recordKey'>,
) {
  if (key) return key === recordKey;
  const tickets = locators?.recordLocators.map(({ recordCode }) => recordCode) ?? [];
  return !pnr || [recordLocator, locators?.numericRecordLocator, ...tickets].includes(pnr.toUpperCase());
}
