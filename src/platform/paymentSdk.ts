// What the web has a counterpart for.
export {
  initiatePaymentSdk,
  passBackToSdk,
  terminatePaymentSdk,
  warmUpPaymentSdk,
  whenEnded,
} from './paymentSdkOnPhones';
