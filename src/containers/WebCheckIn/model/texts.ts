export const webCheckinTexts = {
  flightDetailsScreen: { loadingTitle: 'Fetching trip details' },
  tripDetails: {
    tripDetails: 'Trip Details',
    criticalInfo: 'Web check-in is now mandatory and will close 60 mins prior to departure',
    viewDetails: 'View Details',
    hideDetails: 'Hide Details',
    travellers: 'Travellers',
    seats: 'Seats',
    checkin: 'Check-in',
    boardingPass: 'View Boarding Pass',
    internationalHeading: 'WEB CHECK-IN IS ONLY AVAILABLE FOR DOMESTIC FLIGHTS.',
    farelockHeading: 'WEB CHECK-IN IS UNAVAILABLE FOR FARE LOCK',
    farelockDesc: 'For Fare Lock, webcheck-in is available only after booking is confirmed',
    flightCancel: 'Flight Cancelled',
  },
  flightDetailsCheckIn: {
    errorMessage: 'Unable to checkin. Please contact customer care for further queries.',
  },
  checkedInSucessInfo: {
    message: 'You have checked-in successfully',
    messageDescription:
      'Boarding pass with your auto assigned seat will be emailed to your contact email address 12 hours before your flight departure',
    messageDescriptionOfLessThen12H:
      'Boarding pass with your auto assigned seat will be emailed to your contact email address soon',
  },
  checkinableTrips: { pnrLabel: 'Find PNR', checkInLabel: 'Web Check-in', boardingPassLabel: 'Boarding Pass' },
} as const;
