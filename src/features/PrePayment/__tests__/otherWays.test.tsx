import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { standInSdk } from '#/platform/paymentSdkStandIn';
import { noNetwork } from '#/testing/startTestApp';
import { getSavedCards } from '../model/actions';
import { isAt, openPayment, pay, SDK, typeCard } from './openPayment';

const tap = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));
const openRow = (name: string) => tap(`payment-method-${name}`);

const paidOnce = [{ charges: 1, recordLocator: 'ONHOLD' }];

async function expectPaidWith({ sentTo, charges }: Awaited<ReturnType<typeof openPayment>>, request: object) {
  pay();
  await isAt('/booking/confirmation');
  expect(sentTo(SDK).at(-1)).toMatchObject(request);
  expect(await charges()).toEqual(paidOnce);
}

it.each([
  ['a bank', 'net-banking', 'bank-NB_SBI', { action: 'nbTxn', paymentMethod: 'NB_SBI' }],
  ['a wallet', 'wallet', 'wallet-PHONEPE', { action: 'walletTxn', paymentMethod: 'PHONEPE' }],
  ['an app on the phone', 'upi', 'upi-GPay', { action: 'upiTxn', payWithApp: 'com.example.gpay' }],
])('pays with %s, once one is chosen', async (_, row, choice, request) => {
  const app = await openPayment();
  await openRow(row);
  pay();
  await tap(choice);
  await expectPaidWith(app, request);
  expect(app.sentTo(SDK).filter((sent) => !(sent as { getAvailableApps?: boolean }).getAvailableApps)).toHaveLength(1);
});

it('forgets a typed card and a chosen bank once another way of paying is opened, but not for a gift card', async () => {
  await openPayment();
  typeCard();
  await openRow('gift-card');
  await openRow('credit-debit-cards');
  expect(screen.getByTestId('new-card-cvv')).toHaveProp('value', '123');
  await openRow('net-banking');
  await tap('bank-NB_SBI');
  await openRow('credit-debit-cards');
  expect(screen.getByTestId('new-card-cvv')).toHaveProp('value', '');
  expect(screen.getByTestId('new-card-cardNumber')).toHaveProp('value', '');
  await openRow('net-banking');
  expect(screen.getByTestId('bank-NB_SBI')).not.toBeChecked();
});

it('finds the apps on the phone although the payment SDK is late', async () => {
  jest.spyOn(standInSdk, 'isInitialised').mockResolvedValueOnce(false);
  await openPayment();
  await openRow('upi');
  await screen.findByTestId('upi-GPay', undefined, { timeout: 5000 });
});

it('asks a UPI address for the money that exists, and says of another one that it does not', async () => {
  const app = await openPayment();
  await openRow('upi');
  await tap('upi-UPI Collect');
  fireEvent.changeText(screen.getByTestId('upi-vpa'), 'nobody@bank');
  fireEvent.press(screen.getByText('Verify VPA'));
  await screen.findByText('Failed to verify VPA!');
  fireEvent.changeText(screen.getByTestId('upi-vpa'), 'priya@bank');
  expect(screen.queryByText('Failed to verify VPA!')).toBeNull();
  app.meet((path) => (path.endsWith('/checkUserVPA') ? noNetwork() : undefined));
  fireEvent.press(screen.getByText('Verify VPA'));
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ title: 'Network Error' }]));
  expect(screen.queryByText('Failed to verify VPA!')).toBeNull();
  app.meet(() => undefined);
  fireEvent.press(screen.getByText('Verify VPA'));
  await screen.findByText('Verified!');
  await expectPaidWith(app, { action: 'upiTxn', custVpa: 'priya@bank' });
});

it('pays with a saved card and its code of four digits, which the store never sees', async () => {
  const app = await openPayment();
  act(() => void app.store.dispatch(getSavedCards('9876543210')));
  await openRow('saved-cards');
  await tap('saved-card-saved-amex');
  pay();
  await waitFor(() => expect(app.state().app.errorList[0]).toMatchObject({ id: 'invalid_cvv' }));
  fireEvent.changeText(screen.getByTestId('saved-card-cvv-saved-amex'), '47215');
  expect(JSON.stringify(app.state())).not.toContain('4721');
  await expectPaidWith(app, { action: 'cardTxn', cardToken: 'saved-amex', cardSecurityCode: '4721' });
});
