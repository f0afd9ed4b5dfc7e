import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { addError } from '#/features/App/model/actions';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import type { Booking } from '#/types/booking';
import { readAmount } from '#/utils/readEntry';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { getPnrCredit, redeemPnrCredit } from '../model/benefits/actions';
import { invalidPnr } from '../model/benefits/rules/benefitMessages';
import { pendingBenefits } from '../model/benefits/rules/benefits';
import { creditLeft, creditRefusal } from '../model/benefits/rules/credit';
import type { PnrCredit } from '../model/benefits/types';
import { selectPrePayment, selectSale } from '../model/selectors';

/** Finds the credit that a cancelled booking has left. */
function CreditSearch() {
  const dispatch = useDispatch();
  const [pnr, setPnr] = useState('');
  const find = () => dispatch(validations.isPNRValid(pnr) ? getPnrCredit(pnr) : addError(invalidPnr));
  return (
    <View style={styles.row}>
      <Entry title="Enter PNR" style={styles.entry}>
        <EntryInput
          value={pnr}
          onChangeText={setPnr}
          onSubmitEditing={find}
          placeholder="e.g. YHQI5X"
          aria-label="PNR of the cancelled booking"
          isCode
          testID="credit-pnr"
        />
      </Entry>
      <CButton actionText="Retrieve Balance" buttonType="outline" onPress={find} testID="credit-retrieve" />
    </View>
  );
}

const Fact = ({ title, text, isGood }: { title: string; text: string; isGood?: boolean }) => (
  <View style={styles.fact}>
    <Text style={styles.title}>{title}</Text>
    <Text style={[styles.text, isGood && styles.good]}>{text}</Text>
  </View>
);

/** How much of the credit is to be used. */
function CreditAmount({ booking, credit }: { booking: Booking; credit: PnrCredit }) {
  const dispatch = useDispatch();
  const [entry, setEntry] = useState('');
  const redeem = () => {
    const refusal = creditRefusal(entry, booking, credit.balanceInfo);
    dispatch(refusal ? addError(refusal) : redeemPnrCredit(Number(entry)));
  };
  return (
    <View style={styles.row}>
      <Entry title="Enter Amount" style={styles.entry}>
        <EntryInput
          value={entry}
          read={readAmount}
          onChangeText={setEntry}
          onSubmitEditing={entry ? redeem : undefined}
          aria-label="Amount"
          keyboardType="decimal-pad"
          testID="credit-amount"
        />
      </Entry>
      <CButton
        actionText="Redeem Credit"
        buttonType={entry ? 'default' : 'disabled'}
        onPress={redeem}
        testID="credit-redeem"
      />
    </View>
  );
}

function Credit({ booking, credit }: { booking: Booking; credit: PnrCredit }) {
  const { pnr, balanceInfo } = credit;
  return (
    <>
      <Fact title="Credit PNR" text={pnr.toUpperCase()} />
      <Fact title="Available Balance" text={showTotal(booking.currencyCode, creditLeft(balanceInfo))} isGood />
      {balanceInfo.expiryDate && <Fact title="Valid till" text={stringFormatting.camelize(balanceInfo.expiryDate)} />}
    </>
  );
}

function CreditPanel({ booking }: { booking: Booking }) {
  const { pnrCredit } = useSelector(selectPrePayment);
  const [payment] = pendingBenefits(booking, 'CF');
  return (
    <>
      <View style={styles.facts}>
        {pnrCredit && <Credit booking={booking} credit={pnrCredit} />}
        {payment && <Fact title="Redeemed" text={showTotal(booking.currencyCode, payment.amounts.amount)} />}
      </View>
      {!payment && (pnrCredit ? <CreditAmount booking={booking} credit={pnrCredit} /> : <CreditSearch />)}
    </>
  );
}

export function CreditShell() {
  const sale = useSelector(selectSale);
  return (
    <>
      <Text style={styles.hint}>Pay for your future booking using previously cancelled booking</Text>
      {sale && <CreditPanel booking={sale.booking} />}
    </>
  );
}

const styles = StyleSheet.create({
  hint: { lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  entry: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, rowGap: 12 },
  fact: { gap: 4 },
  title: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  text: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  good: { color: baseStyleGuide.success },
});
