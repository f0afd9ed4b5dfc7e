import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type OpenBooking, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { editOrder, holdForPayment } from '#/api/payments';
import { navigation } from '#/platform/navigation';
import { clearPartialPaymentState } from '#/sagas/clearPartialPaymentState';
import { noAnswer, noNetwork, refusal } from '#/testing/startTestApp';
import type { StoredPaymentOrder } from '#/types/storage';
import { saleOf } from '#/utils/booking/saleOf';
import { storageUtils } from '#/utils/storageUtils';
import { chooseEmiPlan } from '../model/actions';
import * as benefits from '../model/benefits/actions';
import { prePaymentTexts } from '../model/texts';
import { bookFare, buySeat, freeSeats, isAt, openPayment, pay, SDK, typeCard } from './openPayment';

const card = { cardNumber: '47231345893641', cardPIN: '123456' };
const CARD_WORTH = 1500;
const richCard = { ...card, cardNumber: '47231345893633' };
/** The rest is to be paid by card. */
const cardVoucher = 'TFSV100247';
const voucher = { code: 'TFMV100246', worth: 400 };

async function start(...sale: Parameters<typeof openPayment>) {
  const app = await openPayment(...sale);
  const prePayment = () => {
    const state = app.state().prePayment;
    if (!state?.currentBooking.breakdown) throw new Error('There is no booking');
    return { ...state, currentBooking: state.currentBooking };
  };
  const press = async (...actions: Parameters<typeof app.dispatch>) => {
    act(() => {
      for (const action of actions) app.dispatch(action);
    });
    await waitFor(() => expect(prePayment().pendingBenefits).toBe(0));
  };
  return {
    ...app,
    prePayment,
    due: () => prePayment().currentBooking.breakdown.balanceDue,
    press,
    redeem: async (giftCard: typeof card) => {
      await press(benefits.balanceEnquiryGiftCard(giftCard));
      await press(benefits.addGiftCard(giftCard));
    },
  };
}

it('charges a gift card once although the answer gets lost, and keeps its PIN nowhere', async () => {
  const { due, meet, press, prePayment, redeem, sentTo, state } = await start();
  const before = due();
  meet((path, carryOut) => (path.endsWith('/gc/add') ? carryOut().then(noNetwork) : undefined));
  await redeem(card);
  expect(before - due()).toBe(CARD_WORTH);
  expect(prePayment().giftCard.redeemed).toMatchObject([{ cardNumber: card.cardNumber, paid: CARD_WORTH }]);
  expect(state().app.errorList).toEqual([]);

  await press(benefits.addGiftCard(card));
  expect(sentTo('/gc/add')).toHaveLength(1);
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify([state(), stored])).not.toContain(card.cardPIN);
});

it('counts two benefits that are pressed one right after the other, and orders what they leave', async () => {
  const { due, press, prePayment, sentTo } = await start();
  const before = due();
  await press(benefits.balanceEnquiryGiftCard(card));
  await press(benefits.addGiftCard(card), benefits.applyVoucher(voucher.code));
  expect(before - due()).toBe(CARD_WORTH + voucher.worth);
  expect(sentTo(`/editJuspayOrder/${prePayment().orderId}`).at(-1)).toMatchObject({ amount: due() });
});

it('keeps sight of an order that another tab takes to the bank while its price changes', async () => {
  const { meet, redeem } = await start();
  const order = (await storageUtils.retrieveJuspayOrderId()) as StoredPaymentOrder;
  const goToBank = () => storageUtils.setJuspayOrderId({ ...order, isHandedOver: true, handedOverAt: Date.now() });
  meet((path, carryOut) => (path.includes('/editJuspayOrder/') ? goToBank().then(carryOut) : undefined));
  await redeem(card);
  await waitFor(async () => expect(await storageUtils.retrieveJuspayOrderId()).toMatchObject({ fee: order.fee }));
  expect(await storageUtils.retrieveOrdersAtBank()).toHaveLength(1);
});

it('redeems once what is pressed twice', async () => {
  const { due, press, prePayment } = await start();
  const before = due();
  await press(benefits.applyVoucher(voucher.code), benefits.applyVoucher(voucher.code));
  expect(before - due()).toBe(voucher.worth);
  expect(prePayment().voucherStatus).toMatchObject({ type: 'success' });
});

it('leaves a guest a guest who redeems a voucher, though the club is asked what is left', async () => {
  const { press, state } = await start();
  await press(benefits.applyVoucher(voucher.code));
  await waitFor(() => expect(state().app.loading.tarlaClub).toBe(false));
  expect(state().app).toMatchObject({ isLoggedIn: false, currentUserInfo: {} });
});

it('binds the rest to what a voucher allows, for as long as it is applied', async () => {
  const { due, press, prePayment } = await start();
  const before = due();
  await press(benefits.applyVoucher(cardVoucher));
  expect(prePayment()).toMatchObject({
    voucherRestrictions: { paymentMethodType: 'CARD' },
    voucherStatus: { referenceCode: cardVoucher },
  });
  expect(screen.queryByText('NetBanking')).toBeNull();

  await press(benefits.deleteVoucher(cardVoucher));
  expect(prePayment()).toMatchObject({ voucherRestrictions: null, voucherStatus: { type: '' } });
  expect(due()).toBe(before);
  expect(screen.getByText('NetBanking')).toBeTruthy();
});

it.each([
  ['a voucher rules them out', [benefits.applyVoucher(cardVoucher)], 'emi_ended'],
  [
    'a gift card leaves too little for them',
    [benefits.balanceEnquiryGiftCard(card), benefits.addGiftCard(card)],
    'invalid_emi_bank_selection',
  ],
])('ends instalments, and says so, once %s', async (_, presses, id) => {
  const { dispatch, prePayment, press, state } = await start();
  act(() => void dispatch(chooseEmiPlan({ bankCode: 'HDFC', tenure: 6 })));
  for (const one of presses) await press(one);
  await waitFor(() => expect(prePayment().emiPlan).toEqual({}));
  expect(state().app.errorList).toMatchObject([{ id }]);
});

it('binds the rest to what a promo code allows, which came with it', async () => {
  const { meet, press, prePayment } = await start();
  meet((path) => (path.includes('/getRestrictions/') ? refusal(500) : undefined));
  await press(benefits.applyPromocode('HDFC500'));
  expect(prePayment().promoRestrictions).toMatchObject({ paymentCardIssuer: 'HDFC' });
  expect(screen.queryByText('NetBanking')).toBeNull();
});

it('sends promo codes and vouchers as they are typed, without the blanks around them', async () => {
  const { due, sentTo } = await start();
  const before = due();
  fireEvent.changeText(screen.getByTestId('promocode'), 'no-Such ');
  fireEvent.press(screen.getByTestId('promocode-apply'));
  await screen.findByText('Not Applicable!');
  expect(sentTo('/applyPromocode')).toMatchObject([{ promocode: 'no-Such' }]);

  fireEvent.press(screen.getByTestId('vouchers-link'));
  fireEvent.changeText(screen.getByTestId('voucher-code'), ' tfmv100246 ');
  fireEvent.press(screen.getByTestId('voucher-apply'));
  await waitFor(() => expect(due()).toBe(before - voucher.worth));
  expect(sentTo('/voucher/tfmv100246')).not.toEqual([]);
});

it('leads back at once although a promo code can not be taken off, and locks no other visit', async () => {
  const { go, meet, press } = await start();
  await press(benefits.applyPromocode('FLYNOW'));
  meet((path) => (path.endsWith('/removePromocode/false') ? noAnswer() : undefined));
  fireEvent.press(screen.getByTestId('prepayment-back-btn'));
  await waitFor(() => expect(navigation.location().pathname).not.toBe('/booking/prepayment'), { timeout: 3000 });
  await go('/booking/prepayment');
  await screen.findByText('Pay');
});

it('leaves a code with what it has paid for: the next payment is free of it', async () => {
  const { go, press, redeem, sentTo, state } = await start('ONEWAY', () => bookFare());
  await press(benefits.applyPromocode('HDFC500'));
  expect(screen.queryByText('NetBanking')).toBeNull();
  await redeem(richCard);
  pay();
  await isAt('/booking/confirmation');

  await buySeat(await readOpenBooking());
  await go('/booking/prepayment');
  expect(await screen.findByText('NetBanking')).toBeVisible();
  fireEvent.press(screen.getByTestId('promocode-remove'));
  expect(state().app.errorList.at(-1)).toMatchObject({ id: 'irremovable_promocode' });
  fireEvent.press(screen.getByTestId('prepayment-back-btn'));
  await waitFor(() => expect(navigation.location().pathname).not.toBe('/booking/prepayment'));
  expect(sentTo('/removePromocode')).toEqual([]);
});

it('takes a code for what is bought for a paid trip, until that is paid', async () => {
  const { due, go, press, prePayment } = await start('ONEWAY', buySeat);
  expect(screen.getByText(/^MYTRIP300/)).toBeVisible();
  const { balanceDue, totalAmount } = prePayment().currentBooking.breakdown;
  await press(benefits.applyPromocode('MYTRIP300'));
  expect(prePayment().currentBooking.breakdown).toMatchObject({
    balanceDue: balanceDue - 300,
    totalAmount: totalAmount - 300,
  });

  await go('/');
  await go('/booking/prepayment');
  fireEvent.press(await screen.findByTestId('promocode-remove'));
  await waitFor(() => expect(due()).toBe(balanceDue));

  await press(benefits.applyPromocode('MYTRIP300'));
  typeCard();
  pay();
  await isAt('/booking/confirmation');
  const { breakdown } = await readOpenBooking();
  expect(breakdown).toMatchObject({ balanceDue: 0 });
});

it('waits for Pay where a code leaves nothing due for a cheap seat', async () => {
  const CHEAP = 3;
  const buyCheapSeat = async (booking: OpenBooking) =>
    buySeat(
      booking,
      (await freeSeats(booking)).findIndex(({ group }) => group === CHEAP),
    );
  const { due, go, press } = await start('ONEWAY', buyCheapSeat);
  await press(benefits.applyPromocode('MYTRIP300'));
  expect(due()).toBe(0);
  await go('/');
  await go('/booking/prepayment');
  await screen.findByText('Pay');
  pay();
  await isAt('/booking/confirmation');
});

it('takes a code off a held fare that is still to be paid, also after a reload', async () => {
  const { due, go, press, prePayment } = await start();
  const before = due();
  await press(benefits.applyPromocode('FLYNOW'));
  expect(due()).toBeLessThan(before);
  await go('/');
  act(() => navigation.push('/booking/prepayment', { tripDetailsFlow: true }));
  fireEvent.press(await screen.findByTestId('promocode-remove'));
  await waitFor(() => expect(prePayment().currentBooking.typeOfSale.promotionCode).toBeFalsy());
  expect(due()).toBe(before);
});

it('knows who issued a card although the first look-up gets lost', async () => {
  const { meet, press, prePayment } = await start();
  await press(benefits.applyPromocode('HDFC500'));
  let lookups = 0;
  meet((path) => (path.endsWith('/getCardInfo') && lookups++ === 0 ? noNetwork() : undefined));
  typeCard();
  await waitFor(() => expect(prePayment().typedCard.bank).toBe('HDFC'), { timeout: 5000 });
});

it.each([
  ['fails', () => refusal(500)],
  ['is no answer of the backend', () => new Response('<html>Bad gateway</html>', { status: 502 })],
  ['says nothing', () => new Response('')],
])('asks once who issued a card where the answer %s', async (_, give) => {
  const { meet, sentTo } = await start();
  meet((path) => (path.endsWith('/getCardInfo') ? give() : undefined));
  typeCard();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(sentTo('/getCardInfo')).toHaveLength(1);
});

it('takes no more from a gift card than is due, and then waits for Pay, which needs no bank', async () => {
  const { due, go, redeem, sentTo } = await start();
  await redeem(richCard);
  expect(due()).toBe(0);
  await go('/');
  await go('/booking/prepayment');
  await screen.findByText('Pay');
  expect(sentTo('/makePayment')).toEqual([]);
  pay();
  await isAt('/booking/confirmation');
  expect(sentTo('/createHoldBooking')).toEqual([]);
});

it('books a sale that a gift card has paid for although the answer gets lost, and never calls it failed', async () => {
  const { meet, redeem, state } = await start();
  const order = await storageUtils.retrieveJuspayOrderId();
  await storageUtils.setJuspayOrderId({ ...(order as StoredPaymentOrder), isHandedOver: true }); // never charged
  await redeem(richCard);
  meet((path, carryOut) => (path.endsWith('/makePayment') ? carryOut().then(noNetwork) : undefined));
  pay();
  fireEvent.press(await screen.findByText(prePaymentTexts.prePayment.bookingDetailsModal.actionBtn));
  await isAt('/booking/confirmation');
  expect(state().app.errorList).toEqual([]);
});

it('sends nobody to book again what a gift card may have paid for', async () => {
  const { meet, redeem } = await start('ONEWAY', () => bookFare());
  await redeem(richCard);
  meet((path, carryOut) => (path.endsWith('/makePayment') ? carryOut().then(noNetwork) : undefined));
  pay();
  const again = await screen.findByText(prePaymentTexts.prePayment.bookingDetailsModal.actionBtn);
  await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  fireEvent.press(again);
  expect(await screen.findByText(/look for your ticket in your e-mail/)).toBeVisible();
});

it('lets money that has arrived pay, and leaves the gift card that was redeemed meanwhile', async () => {
  const { charges, prePayment, redeem, sentTo } = await start();
  const { currentBooking, orderId } = prePayment();
  const { balanceDue } = currentBooking.breakdown;
  const order = await storageUtils.retrieveJuspayOrderId();
  const open = await readOpenBooking();
  await holdForPayment(open, orderId ?? '', 'bookingFlow');
  await editOrder(open, { orderId: orderId ?? '', amount: balanceDue, currency: 'INR' });
  await storageUtils.setJuspayOrderId({ ...(order as StoredPaymentOrder), isHandedOver: true });
  await redeem(richCard);
  const payload = { action: 'cardTxn', orderId, clientAuthToken: order.clientAuthToken };
  await fetch(`http://velora.example${SDK}`, { method: 'POST', body: JSON.stringify(payload) });
  pay();
  await isAt('/booking/confirmation');
  expect(await charges()).toEqual([{ charges: 1, recordLocator: 'ONHOLD' }]);
  expect(sentTo('/makePayment')).toMatchObject([{ paymentGateway: { paymentFields: { ORDERID: orderId } } }]);
});

it.each([
  ['/balanceEnquiry', benefits.balanceEnquiryGiftCard(card)],
  [voucher.code, benefits.applyVoucher(voucher.code)],
  ['/applyPromocode', benefits.applyPromocode('FLYNOW')],
  ['/pnrCredit', benefits.getPnrCredit('CANCEL')],
  ['/verifyOtpAndAddLoyaltyPoints', benefits.verifyOtp({ points: 200, otp: '246810' })],
])('says so when %s is refused, and changes nothing', async (address, action) => {
  const { due, meet, press, prePayment, state } = await start();
  const before = due();
  for (const status of [400, 503]) {
    meet((path) => (path.endsWith(address) ? refusal(status, 'Not now') : undefined));
    await press(action);
    const { text } = prePayment().voucherStatus;
    const told = [text, ...state().app.errorList.map(({ description }) => description)].join();
    expect(told).toMatch(status < 500 ? /Not now|PNR/ : 'Something went wrong');
    expect(due()).toBe(before);
  }
});

it('gives back what was redeemed, also while the bank is asked for the rest', async () => {
  const { due, prePayment, redeem, store } = await start();
  const before = due();
  await redeem(card);
  const sale = saleOf(prePayment().currentBooking);
  await storageUtils.setJuspayOrderId({ orderId: 'O1', paymentMethodCode: 'juspay', sale, isHandedOver: true });
  await act(() => store.runSaga(clearPartialPaymentState).toPromise());
  expect((await readOpenBooking()).breakdown.balanceDue).toBe(before);
});
