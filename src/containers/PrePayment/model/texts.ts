export const prePaymentTexts = {
  headerTitle: { prepayment: 'Payment' },
  prePayment: {
    paymentMethods: 'Payment Methods',
    paymentFailureLabel: 'Something went wrong while processing your payment. Please try again.',
    loadingBooking: 'Fetching your booking',
    loadingPayment: 'Confirming your payment',
    applyingPromo: 'Applying promocode',
    removingPromo: 'Removing promocode',
    loadingSavedCards: 'Loading saved cards',
    loadingJuspay: 'Processing your order',
    redirecting: 'Redirecting',
    removingVoucher: 'Removing Voucher',
    bookingDetailsModal: {
      heading: 'Almost there!',
      description1: 'Your payment is successful.',
      description2: 'Get your booking details for',
      description3: 'journey',
      actionBtn: 'View Details',
    },
  },
} as const;
