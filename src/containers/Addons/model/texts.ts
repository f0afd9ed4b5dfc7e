/** A change to a booked trip has made it cheaper. */
export const refundNotice = {
  heading: 'Booking Updated',
  description:
    'Request for refund has been successfully initiated. The amount will be refunded within 7-10 working days towards same mode of payment or to Travel Agency account for bookings made through Agency.',
  done: 'Done',
} as const;
