import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { SubmitContext } from '#/components/SubmitContext';
import { Text } from '#/components/Text';
import type { PaymentMethod, PaymentMethodName } from '#/types/payment';
import { MethodRow } from './MethodRow';
import { choosePaymentMethod } from './model/actions';
import { CARD_METHODS } from './model/paymentMethodList';
import { isGivenUp } from './model/rules/givenUp';
import { selectPrePayment } from './model/selectors';
import { prePaymentTexts } from './model/texts';
import { ForeignCurrencyDeclaration } from './sections/ForeignCurrencyDeclaration';
import { ways } from './ways';
import { CardPlan } from './ways/CardPlan';
import { useEndOfPlan } from './ways/useEndOfPlan';

type Props = {
  methods: readonly PaymentMethod[];
  /** Says why there are none. */
  notice?: string;
  /** What has to be declared before a card is charged. */
  declaration?: ComponentProps<typeof ForeignCurrencyDeclaration>;
  /** Missing until the open way of paying is ready. */
  pay?: () => void;
};

/** They have buttons of their own, and only reduce what is left to pay. */
const BENEFITS: readonly PaymentMethodName[] = ['credit-shell', 'gift-card'];

/** The ways of paying, one open at a time. */
export function PaymentMethods({ methods, notice, declaration, pay }: Props) {
  const dispatch = useDispatch();
  const { selectedPaymentMethod } = useSelector(selectPrePayment);
  const hasPlans = methods.some(({ name }) => name === 'emi');
  useEndOfPlan(hasPlans);

  return (
    <Section title={prePaymentTexts.prePayment.paymentMethods}>
      {notice && <Text>{notice}</Text>}
      {methods.map((method) => {
        const { name } = method;
        const Panel = ways[name];
        const isOpen = name === selectedPaymentMethod;
        return (
          <MethodRow
            key={name}
            method={method}
            isOpen={isOpen}
            isGivenUp={isGivenUp(name, selectedPaymentMethod)}
            onPress={() => dispatch(choosePaymentMethod(isOpen && name !== 'hold' ? null : name))}
          >
            {name === 'credit-debit-cards' && hasPlans && <CardPlan />}
            {Panel && (
              <SubmitContext value={BENEFITS.includes(name) ? undefined : pay}>
                <Panel />
              </SubmitContext>
            )}
            {declaration && CARD_METHODS.includes(name) && <ForeignCurrencyDeclaration {...declaration} />}
          </MethodRow>
        );
      })}
    </Section>
  );
}
