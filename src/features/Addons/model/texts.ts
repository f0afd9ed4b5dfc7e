/** For whoever has changed a booked trip to a cheaper one. */
export const refundNotice =
  'Request for refund has been successfully initiated. The amount will be refunded within 7-10 working days towards same mode of payment or to Travel Agency account for bookings made through Agency.';
