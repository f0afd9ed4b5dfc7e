import type { ExchangeRate } from '#/types/exchangeRate';
import type { LivePromocode, NewOrderRecord, OrderRecord, SavedCard } from '#/types/payment';
import { needed, readableOf, record } from './reading';

/** An order pays without a rate for rupees too: only points and gift cards need one. */
const ORDER = { order_id: needed<string>, status: needed<string>, currencyConversionData: {} };

export const readOrderRecord = record<OrderRecord>(ORDER);

export const readNewOrder = record<NewOrderRecord>(ORDER);

export const readRate = record<ExchangeRate>({ exchangeRate: needed });

export const readFeeAnswer = record<{ readonly data: { readonly feeAmount: number } }>({ data: { feeAmount: 0 } });

export const readPromocodes = readableOf(record<LivePromocode>({ promocode: needed, description: '' }));

export const readIssuer = record<{ readonly bank?: string; readonly brand?: string; readonly type?: string }>({});

export const readCards = record<{ readonly customer_id: string; readonly cards: readonly SavedCard[] }>({
  customer_id: '',
  cards: readableOf(
    record<SavedCard>({
      card_issuer: '',
      card_number: needed,
      card_exp_month: '',
      card_exp_year: '',
      name_on_card: '',
      card_token: needed,
    }),
  ),
});
