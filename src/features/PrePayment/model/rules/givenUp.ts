import { Platform } from 'react-native';
import type { PaymentMethodName } from '#/types/payment';
import { CARD_METHODS } from '../paymentMethodList';

/** Only one of these pays. Benefits stand beside them, and instalments are paid with the card that is typed. */
const PAYS_ALONE: readonly PaymentMethodName[] = ['saved-cards', 'credit-debit-cards', 'net-banking', 'wallet', 'upi'];

/** In browsers, the fields of a card belong to the gateway and have to keep their place. */
const staysInPlace = (name: PaymentMethodName) => Platform.OS === 'web' && CARD_METHODS.includes(name);

/** Opening another way of paying gives up what was entered for this one. */
export const isGivenUp = (name: PaymentMethodName, opened: PaymentMethodName | null) =>
  opened !== null && opened !== name && [name, opened].every((one) => PAYS_ALONE.includes(one)) && !staysInPlace(name);
