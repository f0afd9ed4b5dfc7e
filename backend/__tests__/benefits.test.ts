import type { Booking } from '#/types/booking';
import type { NewOrderRecord } from '#/types/payment';
import type { UserInfo } from '#/types/user';
import { createBackend } from '..';
import { approve, book, choices, readBankPage, search, visit } from './visit';

const cardNumber = '47231345893641';
const cardPIN = '123456';

const member = { username: '919876543210', password: btoa('Velora@123') };

async function start() {
  const backend = createBackend({ now: () => new Date('2024-03-05T06:00:00Z') });
  const visitor = await visit(backend);
  await visitor.signIn(member);
  const { data: found } = await search(visitor);
  await book(visitor, choices(found).slice(0, 1));
  const { request } = visitor;
  const due = async () =>
    (await request<{ data: Booking }>('GET', '/api/v1/booking/getCurrent')).data.breakdown.balanceDue;
  /** What is left on the gift card, of the credit and in the wallet, and how many vouchers are unused. */
  const balances = async () => {
    const card = await request<{ data: { Amount: number } }>('POST', '/api/v1/gc/balanceEnquiry', {
      cardNumber,
      cardPIN,
    });
    const credit = await request<{ data: { amount: number } }>(
      'POST',
      '/api/v2/payment/pnrCredit?recordLocator=CANCEL',
      { method: 'GET', bookingCurrency: 'INR' },
    );
    const { data: member } = await request<{ data: UserInfo }>('GET', '/api/v1/profile/currentUserInfo');
    const { clubWalletInfo, clubUserInfo } = member.clubInfo ?? {};
    const unused = clubUserInfo?.Vouchers?.filter(({ Status }) => !Status).length;
    return [card.data.Amount, credit.data.amount, clubWalletInfo?.AvailableLoyaltyPoints, unused];
  };
  return { ...visitor, backend, due, balances };
}

type Visit = Awaited<ReturnType<typeof start>>;

async function redeemAll({ request }: Visit) {
  const otpInfo = { userId: '919876543210', otp: '246810' };
  await request('POST', '/api/v1/gc/add', { cardNumber, cardPIN, amount: 1000 });
  const payload = { recordLocator: 'CANCEL', amount: '500.00' };
  await request('POST', '/api/v2/payment/pnrCredit', { method: 'POST', payload });
  await request('POST', '/api/v1/booking/payments/voucher/TFMV100246');
  await request('POST', '/api/v1/otp/generate', { smsType: 'REDEMPTION', userId: otpInfo.userId });
  const loyalty = { amount: 100, loyaltyPointsApplied: 200 };
  await request('POST', '/api/v1/payment/verifyOtpAndAddLoyaltyPoints', { otpInfo, loyalty });
}

it('takes benefits from their balances, and gives back what is not booked', async () => {
  const visitor = await start();
  const [before, full] = [await visitor.due(), await visitor.balances()];
  await redeemAll(visitor);
  expect(await visitor.balances()).toEqual([500, 2000, 4050, (full[3] ?? 0) - 1]);
  expect(await visitor.due()).toBeCloseTo(before - 2000);

  await visitor.request('DELETE', '/api/v1/payment/resetPartialPaymentState');
  expect(await visitor.balances()).toEqual(full);
  expect(await visitor.due()).toBe(before);
});

const reset = ({ request }: Visit) => request('DELETE', '/api/v1/payment/resetPartialPaymentState');

const openTrip = ({ request }: Visit, pnr: string) =>
  request('GET', `/api/v1/booking/retrieveBookingByPNR?recordLocator=${pnr}&lastName=Sharma`);

const bookAnother = async (visitor: Visit) => {
  const { data: found } = await search(visitor);
  await book(visitor, choices(found).slice(1, 2));
};

/** Redeems all kinds of benefits for a held fare, and presses Pay for the rest. */
async function askBank(visitor: Visit) {
  const { request, due } = visitor;
  await openTrip(visitor, 'ONHOLD');
  await redeemAll(visitor);
  const order = { amount: await due(), currency: 'INR', return_url: 'http://velora.example/' };
  const { order_id: orderId } = await request<NewOrderRecord>('POST', '/api/v1/payment/createJuspayOrder', order);
  await request('POST', '/api/v1/payment/createHoldBooking', { orderId });
  await request('POST', `/api/v1/payment/editJuspayOrder/${orderId}`, order);
  return orderId;
}

const charges = async ({ request }: Visit, orderId: string) => {
  const lines = await request<{ charges: number }[]>('GET', `/payment-gateway/statement?order_id=${orderId}`);
  return lines.map((line) => line.charges);
};

it.each<[string, (visitor: Visit) => Promise<unknown>]>([
  ['goes back to the add-ons', reset],
  ['opens the trip anew', (visitor) => openTrip(visitor, 'ONHOLD')],
  ['opens another trip', (visitor) => openTrip(visitor, 'RETURN')],
  ['chooses another flight', bookAnother],
  ['logs out', (visitor) => visitor.signOut().then(() => visitor.signIn(member))],
])('gives back what whoever %s has redeemed, and takes it again when the bank approves', async (_, leave) => {
  const visitor = await start();
  const full = await visitor.balances();
  const orderId = await askBank(visitor);
  const drained = await visitor.balances();
  await leave(visitor);
  expect(await visitor.balances()).toEqual(full);

  expect(await approve(visitor.backend, orderId)).toContain('CHARGED');
  for (const again of [reset, leave]) await again(visitor);
  expect(await visitor.balances()).toEqual(drained);
  await openTrip(visitor, 'ONHOLD');
  await visitor.request('POST', '/api/v2/payment/makePayment', {
    paymentGateway: { paymentFields: { ORDERID: orderId } },
  });
  expect([await visitor.due(), await visitor.balances()]).toEqual([0, drained]);
  expect(await charges(visitor, orderId)).toEqual([1]);
});

it('takes neither money nor benefits when some of them are spent before the bank approves', async () => {
  const visitor = await start();
  const orderId = await askBank(visitor);
  await bookAnother(visitor);
  await visitor.request('POST', '/api/v1/gc/add', { cardNumber, cardPIN, amount: 1500 });
  const left = await visitor.balances();
  expect(await approve(visitor.backend, orderId)).not.toContain('CHARGED');
  expect(await visitor.balances()).toEqual(left);
  expect(await charges(visitor, orderId)).toEqual([0]);
});

it('takes no money for less than the booking costs, nor once that is left', async () => {
  const visitor = await start();
  const order = { amount: await visitor.due(), currency: 'INR', return_url: 'http://velora.example/' };
  const { order_id: orderId } = await visitor.request<NewOrderRecord>(
    'POST',
    '/api/v1/payment/createJuspayOrder',
    order,
  );
  await visitor.request('POST', '/api/v1/payment/createHoldBooking', { orderId });
  await bookAnother(visitor);
  expect(await approve(visitor.backend, orderId)).not.toContain('CHARGED');

  const { order_id: cheap } = await visitor.request<NewOrderRecord>('POST', '/api/v1/payment/createJuspayOrder', {
    ...order,
    amount: 1,
  });
  await visitor.request('POST', '/api/v1/payment/createHoldBooking', { orderId: cheap });
  expect(await approve(visitor.backend, cheap)).not.toContain('CHARGED');
});

it('asks again when the amount has changed since the bank has shown it', async () => {
  const visitor = await start();
  const orderId = await askBank(visitor);
  const shown = await readBankPage(visitor.backend, orderId);
  await reset(visitor);
  await visitor.request('POST', '/api/v1/payment/createHoldBooking', { orderId });
  const amount = await visitor.due();
  await visitor.request('POST', `/api/v1/payment/editJuspayOrder/${orderId}`, { amount, currency: 'INR' });
  expect(await approve(visitor.backend, orderId, shown)).toMatch(/^bank/);
  expect(await charges(visitor, orderId)).toEqual([0]);
  expect(await approve(visitor.backend, orderId)).toContain('CHARGED');
});

it.each([
  ['LKR', 0.29],
  ['BDT', 0.71],
])('leaves nothing due in %s when a gift card in rupees is worth the bill', async (currencyCode, rupees) => {
  const visitor = await start();
  const { data: found } = await search(visitor, { currency: currencyCode });
  for (const keys of choices(found).slice(0, 8)) {
    await book(visitor, [keys], 0, { currencyCode });
    const amount = Math.round((await visitor.due()) * rupees * 100) / 100;
    await visitor.request('POST', '/api/v1/gc/add', { cardNumber: '47231345893633', cardPIN, amount });
    expect(await visitor.due()).toBe(0);
  }
});

it('gives no more than there is, and a code only once', async () => {
  const { request, due } = await start();
  const before = await due();
  const add = (amount: number) => request('POST', '/api/v1/gc/add', { cardNumber, cardPIN, amount });
  expect(await add(1500.01)).toMatchObject({ status: 400 });
  await request('POST', '/api/v1/promocode/applyPromocode', { promocode: 'FLYNOW' });
  const travellers = 3;
  expect(await due()).toBeCloseTo(before - 300 * travellers);
  expect(await request('POST', '/api/v1/promocode/applyPromocode', { promocode: 'FLYNOW' })).toMatchObject({
    status: 400,
  });
  await request('DELETE', '/api/v1/promocode/removePromocode/false');
  expect(await due()).toBe(before);
});

it.each([
  ['a trip that is paid', 'ONEWAY', 1, 400],
  ['a held fare', 'ONHOLD', 3, undefined],
])('names the promo codes that %s takes, and no others', async (_, pnr, count, status) => {
  const { request } = await start();
  await request('GET', `/api/v1/booking/retrieveBookingByPNR?recordLocator=${pnr}&lastName=Sharma`);
  expect(await request('GET', '/api/v1/promocode/fetchLivePromocodes/false')).toHaveLength(count);
  const answer = await request<{ status?: number }>('POST', '/api/v1/promocode/applyPromocode', {
    promocode: 'FLYNOW',
  });
  expect(answer.status).toBe(status);
});
