export const bookingPageTexts = {
  bookingPage: { loadingTitle: 'Fetching your booking' },
  passengerInfoScreen: {
    contactSectionTitle: 'Contact Details',
    contactSectionInfo: 'Your ticket and flight info will be sent here',
    contactEmailTitle: 'Email',
    contactMobileTitle: 'Mobile Number',
    countryCodeTitle: 'Country Code',
    selectTravellersTitle: 'Passenger Information',
    loadingTitle: 'Updating contact details',
    mobileErrorMsg: 'Please enter a valid mobile number',
    emailErrorMsg: 'Enter a valid email address',
  },
  editPassenger: {
    title: 'Title',
    firstName: 'First Name, as per Govt. approved photo-ID',
    lastName: 'Last Name, as per Govt. approved photo-ID',
    loadingTitle: 'Updating passenger details',
  },
  headerTitle: {
    booking: 'Travellers',
    editTraveller: 'Edit Traveller',
    countrySelection: 'Select Country',
    confirmation: 'Confirmation',
  },
};
