import type { Answer } from '#/api/answer';
import type * as api from '#/api/game';
import type { Booking } from '#/types/booking';
import { createBackend } from '..';
import { book, choices, search, type Visitor, visit } from './visit';

const HOUR = 3_600_000;
const priya = { email: 'priya@example.com', mobile: '919876543210' };

function start() {
  const clock = { now: Date.parse('2024-03-05T06:00:00Z') };
  return { clock, backend: createBackend({ now: () => new Date(clock.now) }) };
}

async function win({ request }: Visitor, offerId: string, player = priya) {
  const { Data } = await request<Answer<typeof api.generateVoucher>>(
    'POST',
    '/api/v1/userGeneratedVoucher/generateVoucher',
    { ...player, offerId },
  );
  return Data?.VoucherRes?.[0] ?? {};
}

const playerNumber = (index: number) => ({ email: `p${index}@example.com`, mobile: `91980000000${index}` });

it('gives each player one prize a day, and the same one when asked again', async () => {
  const { clock, backend } = start();
  const visitor = await visit(backend);
  const won = await win(visitor, 'MEAL150');
  expect(won).toMatchObject({ Amount: 150, VoucherNumber: expect.any(String) });
  expect(await win(await visit(backend), 'MEAL150')).toEqual(won);

  const second = { Remarks: expect.any(String) };
  expect(await win(visitor, 'FLIGHT250')).toEqual(second);
  expect(await win(visitor, 'MEAL150', { ...priya, email: 'other@example.com' })).toEqual(second);
  expect(await win(visitor, 'MEAL150', { ...priya, mobile: '919800000000' })).toEqual(second);

  clock.now += 24 * HOUR;
  expect((await win(visitor, 'MEAL150')).VoucherNumber).not.toBe(won.VoucherNumber);
});

it.each(['NOLUCK', 'HOLIDAY', 'FREEFLIGHT', 'MADEUP'])('gives nothing for %s', async (offerId) => {
  expect(await win(await visit(start().backend), offerId)).toEqual({ Remarks: expect.any(String) });
});

it('lets a voucher pay for one booking, whoever made it, within a day', async () => {
  const { clock, backend } = start();
  const codes = await Promise.all(
    [1, 2].map(async (index) => (await win(await visit(backend), 'FLIGHT250', playerNumber(index))).VoucherNumber),
  );
  const [first, second] = await Promise.all(
    [1, 2].map(async () => {
      const visitor = await visit(backend);
      await book(visitor, choices((await search(visitor)).data).slice(0, 1));
      const due = async () =>
        (await visitor.request<{ data: Booking }>('GET', '/api/v1/booking/getCurrent')).data.breakdown.balanceDue;
      const pay = (code = '') => visitor.request('POST', `/api/v1/booking/payments/voucher/${code}`);
      return { ...visitor, due, pay };
    }),
  );
  if (!first || !second) throw new Error('Two visitors were expected');

  const full = await first.due();
  await first.pay(codes[0]);
  expect(await first.due()).toBe(full - 250);
  expect(await second.pay(codes[0])).toMatchObject({ status: 400 });

  await first.request('POST', '/api/v1/payment/deleteVoucherPayment', { voucherCode: codes[0] });
  await second.pay(codes[0]);
  expect(await second.due()).toBe(full - 250);

  clock.now += 24 * HOUR;
  expect(await first.pay(codes[1])).toMatchObject({ status: 400 });
});
