export const guestUserTexts = {
  guestLogin: {
    errorMessage: 'Unable to fetch your booking. Please check the inputs \n you have provided and try again.',
    cancelledBooking: 'This booking has been cancelled.',
  },
} as const;
