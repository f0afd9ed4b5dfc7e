import type { CardSummary, SavedCard } from '#/types/payment';

interface SampleCard extends Required<CardSummary> {
  readonly isRefused?: boolean;
}

/** What the gateway knows of some cards, by their first six digits; the README lists their numbers. */
export const sampleCards: readonly SampleCard[] = [
  { card_isin: '411111', bank: 'HDFC', card_brand: 'VISA', card_type: 'CREDIT' },
  { card_isin: '555555', bank: 'SBI', card_brand: 'MASTERCARD', card_type: 'DEBIT' },
  { card_isin: '378282', bank: 'ICICI Bank', card_brand: 'AMEX', card_type: 'CREDIT' },
  { card_isin: '400000', bank: 'Axis Bank', card_brand: 'VISA', card_type: 'DEBIT', isRefused: true },
];

/** What members keep at the gateway, by the last ten digits of their mobile number. */
export const savedCards: Readonly<Record<string, readonly SavedCard[]>> = {
  '9876543210': [
    {
      card_issuer: 'HDFC',
      bank: 'HDFC',
      card_type: 'CREDIT',
      card_brand: 'VISA',
      card_isin: '411111',
      card_number: 'XXXX-XXXX-XXXX-1111',
      card_exp_month: '08',
      card_exp_year: '2031',
      name_on_card: 'Priya Sharma',
      card_token: 'saved-visa',
    },
    {
      card_issuer: 'ICICI Bank',
      bank: 'ICICI Bank',
      card_type: 'CREDIT',
      card_brand: 'AMEX',
      card_isin: '378282',
      card_number: 'XXXX-XXXXXXX-0005',
      card_exp_month: '03',
      card_exp_year: '2030',
      name_on_card: 'Priya Sharma',
      card_token: 'saved-amex',
    },
  ],
};
