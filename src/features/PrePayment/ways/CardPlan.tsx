import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { ToggleSwitch } from '#/components/ToggleSwitch';
import { baseStyleGuide } from '#/utils/styleGuide';
import { chooseEmiPlan, choosePaymentMethod } from '../model/actions';
import { isWholePlan } from '../model/rules/emi';
import { selectPrePayment } from '../model/selectors';

/** Above the fields of a card: the instalments that it pays, or the way to plan some. */
export function CardPlan() {
  const dispatch = useDispatch();
  const { emiPlan } = useSelector(selectPrePayment);
  const isPlanned = isWholePlan(emiPlan);
  return (
    <View style={styles.row}>
      <Text style={styles.plan}>
        {isPlanned && `Bank: ${emiPlan.bankCode}   Tenure: ${emiPlan.tenure} Months   Type: STANDARD_EMI`}
      </Text>
      <ToggleSwitch
        label="EMI"
        isOn={isPlanned}
        onToggle={(isOn) => dispatch(isOn ? choosePaymentMethod('emi') : chooseEmiPlan({}))}
        testID="emi-switch"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  plan: { flex: 1, lineHeight: 18, fontSize: baseStyleGuide.smallFontSize },
});
