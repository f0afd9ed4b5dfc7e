import type { ComponentType } from 'react';
import type { PaymentMethodName } from '#/types/payment';
import { CreditShell } from '../benefits/CreditShell';
import { GiftCards } from '../benefits/GiftCards';
import { Emi } from './Emi';
import { Hold } from './Hold';
import { NetBanking } from './NetBanking';
import { NewCard } from './NewCard';
import { PayLater } from './PayLater';
import { SavedCards } from './SavedCards';
import { Upi } from './Upi';
import { Wallets } from './Wallets';

/** What stands under each row of the list. A way of paying without an entry gets no row. */
export const ways: Partial<Record<PaymentMethodName, ComponentType>> = {
  'saved-cards': SavedCards,
  'credit-debit-cards': NewCard,
  'net-banking': NetBanking,
  wallet: Wallets,
  upi: Upi,
  paylater: PayLater,
  emi: Emi,
  'credit-shell': CreditShell,
  'gift-card': GiftCards,
  hold: Hold,
};
