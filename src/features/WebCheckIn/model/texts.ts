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
    paymentDue: 'Payment is due for this booking.',
  },
  flightDetailsCheckIn: {
    errorMessage: 'Unable to checkin. Please contact customer care for further queries.',
  },
  boardingPassMail: {
    sentToContacts: 'Boarding pass(es) have been sent to the email address(es) provided during web check-in.',
    sent: 'Mail Sent Successfully!',
    failed: 'Mail Sent Failed!',
  },
  bagLabel: {
    bagLabelHeader: 'Mandatory Baggage Label ',
    bagLabelDescription:
      'It is mandatory to attach the Baggage Label on your check-in baggage before dropping it off at the Velora counter. You can either print the Baggage Label or use a hand written Baggage Label as per the attached format on a A5 size sheet (half of A4). Please fill out the details carefully and ensure it is prominently visible on your baggage.',
    bagLabelButtonText: 'Download Bagage Label',
    bagLabelContainerHeader: 'Mandatory Baggage Label',
    bagLabelContainerBody:
      'It is mandatory to carry your printed baggage detail along with the boarding pass. Download here',
  },
  checkinableTrips: { pnrLabel: 'Find PNR', checkInLabel: 'Web Check-in', boardingPassLabel: 'Boarding Pass' },
} as const;
