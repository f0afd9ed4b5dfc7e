import * as emi from '../model/rules/emi';
import { emiNeedsCreditCard, emiNeedsItsBank } from '../model/rules/messages';

const plan = { bankCode: 'RBL', tenure: 3 };

it('tells what a plan costs', () => {
  expect(emi.instalmentText(plan, 600)).toBe('EMI Amount: ₹ 204 x 3 months | 13% pa | Total Cost: ₹613');
  expect(emi.instalmentText({ bankCode: 'RBL' }, 600)).toBe('EMI Amount: ₹ 0');
});

it('lets go of a choice that is pressed again, and of the tenure with its bank', () => {
  expect(emi.toggleTenure(plan, 3)).toEqual({ bankCode: 'RBL' });
  expect(emi.toggleBank(plan, 'RBL')).toEqual({});
  expect(emi.toggleBank(plan, 'SBI')).toEqual({ bankCode: 'SBI' });
});

it('knows the smallest amount and the tenures of each bank', () => {
  expect([emi.reachesMinimum('AXIS', 2400), emi.reachesMinimum('YES', 2400)]).toEqual([false, true]);
  expect(emi.tenuresOf({ bankCode: 'SBI' })).toEqual([3, 6, 9, 12]);
});

it.each([
  ['its credit card', { bank: 'rbl', card_type: 'CREDIT' }, undefined],
  ['a card that is not known', {}, undefined],
  ['a card of another bank', { bank: 'SBI', card_type: 'CREDIT' }, emiNeedsItsBank],
  ['its debit card', { bank: 'RBL', card_type: 'DEBIT' }, emiNeedsCreditCard],
])('a plan with %s', (_, card, refusal) => expect(emi.emiRefusal(plan, card)).toBe(refusal));
