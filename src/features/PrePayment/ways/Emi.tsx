import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { CButton } from '#/components/CButton';
import { ChoiceRow } from '#/components/ChoiceRow';
import { Text } from '#/components/Text';
import { addError } from '#/features/App/model/actions';
import { RUPEE } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import { chooseEmiPlan, choosePaymentMethod } from '../model/actions';
import * as emi from '../model/rules/emi';
import { emiAmountTooLow, emiIncomplete } from '../model/rules/messages';
import { selectPrePayment, selectSale } from '../model/selectors';
import { PictureChoices } from './PictureChoices';

/** Plans instalments with a bank. They are paid with a card of that bank, in the card's own row. */
export function Emi() {
  const dispatch = useDispatch();
  const { emiPlan, typedCard } = useSelector(selectPrePayment);
  const sale = useSelector(selectSale);
  const amount = sale ? emi.emiAmount(sale) : 0;

  const banks = clientConfig.emiOptions.map(({ bankCode, bankName, logo, minimumSpend }) => ({
    id: bankCode,
    text: bankName,
    picture: logo,
    note: amount < minimumSpend ? `Minumum Spend ${RUPEE} ${minimumSpend}` : undefined,
  }));
  const tenures = emi.tenuresOf(emiPlan).map((months) => ({
    id: String(months),
    text: `${months} Months`,
    disabled: emiPlan.bankCode === undefined,
  }));

  const chooseBank = (bankCode: string) =>
    dispatch(
      emi.reachesMinimum(bankCode, amount)
        ? chooseEmiPlan(emi.toggleBank(emiPlan, bankCode))
        : addError(emiAmountTooLow),
    );

  const submit = () => {
    const refusal = emi.isWholePlan(emiPlan) ? emi.emiRefusal(emiPlan, typedCard) : emiIncomplete;
    dispatch(refusal ? addError(refusal) : choosePaymentMethod('credit-debit-cards'));
  };

  return (
    <>
      <Text>Pay with easy installments.</Text>
      <PictureChoices
        label="EMI banks"
        choices={banks}
        chosen={emiPlan.bankCode}
        onChoose={chooseBank}
        testID="emi-bank"
      />
      <View style={styles.tenures}>
        <Text style={styles.heading}>EMI tenures</Text>
        <ChoiceRow
          label="EMI tenures"
          choices={tenures}
          chosen={String(emiPlan.tenure)}
          onChoose={(months) => dispatch(chooseEmiPlan(emi.toggleTenure(emiPlan, Number(months))))}
          testID="emi-tenure"
        />
      </View>
      <View style={styles.end}>
        <Text aria-live="polite" style={styles.instalment}>
          {emi.instalmentText(emiPlan, amount)}
        </Text>
        <CButton actionText="Submit" onPress={submit} testID="emi-submit" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tenures: { gap: 12 },
  heading: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  end: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  instalment: { flex: 1, lineHeight: 20 },
});
