export const flightStatusTexts = {
  title: 'Flight Status',
  /** Stands before every flight number. */
  carrier: 'ZV - ',
  detailSelector: { departure: 'Departure Date' },
  search: {
    sourceInvitation: 'Select Origin',
    destinationInvitation: 'Select Destination',
    flightNumber: 'Flight No.',
    flightNumberInvitation: 'Enter flight number',
    searchFlights: 'Search Flights',
  },
  detailRow: {
    scheduleTime: 'Scheduled Time',
    estimatedTime: 'Estimated Time',
    actualTime: 'Actual Time',
    terminalInfo: 'Terminal -',
  },
  results: {
    noFlightsHeader: 'Sorry. There are no flights available.',
    failed: 'We could not look up the flights.',
    tryAgain: 'Try again',
  },
  card: { flight: 'Flight' },
} as const;
