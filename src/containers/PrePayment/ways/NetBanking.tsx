import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { payThroughBank } from '../gateway/payThroughBank';
import { useWayOfPaying } from '../wayOfPaying';

/** The pages of the traveller's bank. */
export function NetBanking() {
  const [chosen, setChosen] = useState<string>();

  useWayOfPaying(
    'net-banking',
    chosen === undefined
      ? undefined
      : () => ({
          start: (order) => payThroughBank(order, { payment_method_type: 'NB', payment_method: chosen }),
        }),
  );

  return (
    <View role="radiogroup" style={styles.banks}>
      {clientConfig.netbankingList.map(({ bankCode, label, img }) => (
        <RadioButton
          key={bankCode}
          isSelected={bankCode === chosen}
          onSelect={() => setChosen(bankCode)}
          size={18}
          thickness={1}
          color={baseStyleGuide.borderGrey}
          activeColor={baseStyleGuide.secondaryColor}
        >
          <View style={styles.bank}>
            <Image source={{ uri: img }} style={styles.logo} />
            <Text numberOfLines={2}>{label}</Text>
          </View>
        </RadioButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banks: { gap: 16 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 24, height: 24, resizeMode: 'contain' },
});
