import { chance } from './chance';

/** Eight digits, under which a booking is found too. */
export const ticketNumberOf = (recordLocator: string) =>
  String(10_000_000 + Math.floor(90_000_000 * chance(`ticket ${recordLocator}`)));
