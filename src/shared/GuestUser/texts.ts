/**
 * Holds the wording of the guest screen: `memberLogin` for the sign-in prompt, `guestLogin` and
 * `validations` for the retrieval form. `as const` makes the texts read-only and gives them
 * literal types.
 */
export const guestUserTexts = {
  memberLogin: {
    title: 'Have an account?',
    description: 'View your upcoming trips, cancel or modify your booking, pre-book meals and web check-in',
    actionBtn: 'Login',
  },
  guestLogin: {
    description: 'Use your email or name to get your booking details',
    options: { emailLabel: 'Using Email', nameLabel: 'Using Name' },
    inputs: { pnrLabel: 'Enter PNR / Ticket Number', emailLabel: 'Email', lastNameLabel: 'Last Name' },
    actionBtn: 'Fetch Booking',
    hi: 'Hi',
  },
  validations: {
    email: 'Invalid email address',
    pnr: 'Invalid PNR or Ticket Number',
    lname: 'Invalid last name',
  },
} as const;
