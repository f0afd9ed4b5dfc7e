// The web pays through the gateway's card form, which the payment page loads.
export const initiatePaymentSdk = (_account: object, _customerId: string) => {};
export const passBackToSdk = () => false;
export const terminatePaymentSdk = () => {};

/** A browser leaves for the bank: the page that comes back asks for itself. */
export const whenEnded = (_orderId: string) => new Promise<never>(() => undefined);
