import { clientConfig } from '#/clientConfig';
import type { CardSummary } from '#/types/payment';
import { RUPEE } from '#/utils/currency';
import { groupThousands } from '#/utils/stringFormatting';
import type { EmiPlan, Sale } from '../types';
import { emiNeedsCreditCard, emiNeedsItsBank } from './messages';

const banks = clientConfig.emiOptions;
const TENURES = [3, 6, 9, 12, 18, 24];

const bankOf = ({ bankCode }: EmiPlan) => banks.find((bank) => bank.bankCode === bankCode);

/** What the instalments add up to, before the bank's interest. */
export const emiAmount = ({ booking, fee = 0 }: Sale) => booking.breakdown.balanceDue + fee;

/** Pressed again, the chosen bank is given up. */
export const toggleBank = (plan: EmiPlan, bankCode: string): EmiPlan =>
  plan.bankCode === bankCode ? {} : { bankCode };

export const toggleTenure = ({ bankCode, tenure }: EmiPlan, months: number): EmiPlan =>
  tenure === months ? { bankCode } : { bankCode, tenure: months };

/** Each bank asks for a smallest amount. */
export const reachesMinimum = (bankCode: string, amount: number) =>
  banks.some((bank) => bank.bankCode === bankCode && amount >= bank.minimumSpend);

/** In months; all that any bank gives while none is chosen. */
export const tenuresOf = (plan: EmiPlan) => bankOf(plan)?.tenures ?? TENURES;

/** Both choices made. */
export const isWholePlan = (plan: EmiPlan): plan is Required<EmiPlan> =>
  plan.bankCode !== undefined && plan.tenure !== undefined;

/** What is paid each month, at a yearly interest in per cent. */
function monthlyInstalment(amount: number, interest: number, months: number) {
  const rate = interest / 100 / 12;
  return Math.round(((amount * rate) / (1 - (1 + rate) ** -months)) * 100) / 100;
}

const rupees = (amount: number) => groupThousands(String(Math.round(amount)));

export function instalmentText(plan: EmiPlan, amount: number) {
  const { tenure = 0 } = plan;
  const interest = bankOf(plan)?.interestRates[tenure];
  if (!interest || amount <= 0) return `EMI Amount: ${RUPEE} 0`;
  const instalment = monthlyInstalment(amount, interest, tenure);
  const total = rupees(instalment * tenure);
  return `EMI Amount: ${RUPEE} ${rupees(instalment)} x ${tenure} months | ${interest}% pa | Total Cost: ${RUPEE}${total}`;
}

/** Instalments are the bank's own, for its credit cards. A card that is not known yet is judged by the gateway. */
export function emiRefusal(plan: EmiPlan, { bank, card_type }: CardSummary) {
  if (!isWholePlan(plan) || !bank || !card_type) return undefined;
  if (bank.toLowerCase() !== bankOf(plan)?.bankName.toLowerCase()) return emiNeedsItsBank;
  return card_type === 'CREDIT' ? undefined : emiNeedsCreditCard;
}
