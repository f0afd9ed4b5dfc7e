/** The flow in which the pages of a booking are opened; the settings name what each of them leaves out. */
export type TripFlow = 'bookingFlow' | 'tripDetailsFlow' | 'webCheckInFlow' | 'modificationFlow';
