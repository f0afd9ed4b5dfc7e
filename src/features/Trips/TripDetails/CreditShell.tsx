import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { CreditShellIcon } from '#/icons';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { selectTrips } from '../model/selectors';

/** What is left of a cancelled booking. */
export function CreditShell() {
  const { amount, currencyCode } = useSelector(selectTrips).pnrCredit;
  if (amount === undefined) return null;
  return (
    <View style={styles.box}>
      <CreditShellIcon width={24} height={24} />
      <View>
        <Text style={styles.title}>Credit Shell</Text>
        <Text>{`Your balance is ${showTotal(currencyCode, amount)}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
});
