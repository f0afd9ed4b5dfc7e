/** What travellers read for a journey's flight type. */
export const FLIGHT_TYPE: Readonly<Record<number, string>> = { 1: 'Direct', 2: 'Via', 4: 'Stop' };

/** The same where the search answers with names in place of numbers. */
export const GRAPH_QL_FLIGHT_TYPE: Readonly<Record<string, string>> = {
  NonStop: 'Direct',
  Direct: 'Direct',
  Through: 'Via',
  Connect: 'Stop',
};
