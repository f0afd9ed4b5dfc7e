import { pictureOf } from './pictures';

const amazonPay = { label: 'Amazon Pay', value: 'AMAZONPAY', img: pictureOf('amazon') };
const paytm = { label: 'Paytm', value: 'PAYTM', img: pictureOf('paytm') };
const phonePe = { label: 'PhonePe', value: 'PHONEPE', img: pictureOf('phonepe') };

export const walletsList = [amazonPay, phonePe];
export const testWalletsList = [amazonPay, paytm, phonePe];

export const upiProviders = [
  {
    id: 'phonePe',
    label: 'PhonePe UPI',
    icon: pictureOf('phonepe'),
    pspBanks: [
      { name: 'Yes Bank', handle: '@ybl' },
      { name: 'ICICI Bank', handle: '@ibl' },
      { name: 'Axis Bank', handle: '@axl' },
    ],
  },
  {
    id: 'gPay',
    label: 'GPay',
    icon: pictureOf('gpay'),
    pspBanks: [
      { name: 'Axis Bank', handle: '@okaxis' },
      { name: 'ICICI', handle: '@okicici' },
      { name: 'State Bank of India', handle: '@oksbi' },
    ],
  },
  {
    id: 'amazonPay',
    label: 'Amazon Pay UPI',
    icon: pictureOf('amazon'),
    pspBanks: [{ name: 'Axis Bank', handle: '@apl' }],
  },
  { id: 'others', label: 'Others', icon: pictureOf('upi'), pspBanks: [] },
];

export const upiIcons: Readonly<Record<string, string>> & { readonly DEFAULT: string } = {
  AIRTEL: pictureOf('airtel'),
  PHONEPE: pictureOf('phonepe'),
  GPAY: pictureOf('gpay'),
  PAYTM: pictureOf('paytm'),
  AMAZON: pictureOf('amazon'),
  CRED: pictureOf('cred'),
  DEFAULT: pictureOf('upi'),
};

export const upiOptionsList = [
  {
    type: 'scanQR',
    label: 'Scan QR Code',
    formId: 'payment_form_upi_qr',
    submitButtonId: 'upi-pay-button-qr',
    paymentTxnType: 'UPI_PAY',
  },
  {
    type: 'selectUpiApp',
    label: 'Select UPI App',
    formId: 'payment_form_upi',
    submitButtonId: 'upi-pay-button',
    paymentTxnType: 'UPI_COLLECT',
  },
];
