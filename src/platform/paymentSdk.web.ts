// The web pays through the gateway's card form, which the payment page loads.
export const terminatePaymentSdk = () => {};
