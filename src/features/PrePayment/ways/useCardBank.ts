import { useEffect, useState } from 'react';
import { readCardInfo } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import type { CardSummary } from '#/types/payment';
import { askUntilKnown } from './askUntilKnown';

const SERIES = 6;

/** Who issued the card that is being typed, once its first digits tell. */
export function useCardBank(cardNumber: string): CardSummary {
  const series = cardNumber.length < SERIES ? '' : cardNumber.slice(0, SERIES);
  const [card, setCard] = useState<CardSummary>({});

  useEffect(() => {
    if (!series) return;
    return askUntilKnown(
      () => readCardInfo(series, clientConfig.juspayMerchantId),
      ({ bank, brand, type }) => setCard({ bank, card_brand: brand, card_type: type, card_isin: series }),
    );
  }, [series]);

  return card.card_isin === series ? card : { card_isin: series || undefined };
}
