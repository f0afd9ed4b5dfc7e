import { useEffect, useState } from 'react';
import { readCardInfo } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import type { CardSummary } from '#/types/payment';
import { isUnanswered } from '#/utils/errorItem';
import { askUntilKnown } from './askUntilKnown';

const SERIES = 6;

/** Only a lost connection has to be made up for. A backend that has no answer would have none in two seconds either. */
async function findIssuer(series: string): Promise<CardSummary | undefined> {
  try {
    const { bank, brand, type } = await readCardInfo(series, clientConfig.juspayMerchantId);
    return { bank, card_brand: brand, card_type: type, card_isin: series };
  } catch (failure) {
    const isAnswered = !isUnanswered(failure) || failure instanceof SyntaxError;
    return isAnswered ? {} : undefined;
  }
}

/** Who issued the card that is being typed, once its first digits tell. Until that is known, each further digit asks. */
export function useCardBank(cardNumber: string): CardSummary {
  const series = cardNumber.length < SERIES ? '' : cardNumber.slice(0, SERIES);
  const [card, setCard] = useState<CardSummary>({});
  const isKnown = card.card_isin === series;
  const unknown = series && !isKnown ? cardNumber : '';

  useEffect(() => {
    if (unknown) return askUntilKnown(() => findIssuer(unknown.slice(0, SERIES)), setCard);
  }, [unknown]);

  return isKnown ? card : { card_isin: series || undefined };
}
