import type { ComponentType } from 'react';
import type { PaymentMethodName } from '#/types/payment';
import { NetBanking } from './NetBanking';
import { NewCard } from './NewCard';

/** What stands under each row of the list. A way of paying without an entry gets no row. */
export const ways: Partial<Record<PaymentMethodName, ComponentType>> = {
  'credit-debit-cards': NewCard,
  'net-banking': NetBanking,
};
