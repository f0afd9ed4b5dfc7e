import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { copyText } from '#/platform/clipboard';
import type { GameVoucher } from '#/types/game';
import { baseStyleGuide } from '#/utils/styleGuide';
import { GameTitle } from './GameTitle';
import { ResultPage } from './ResultPage';

function WonVoucher({ VoucherNumber = '', Currency, Amount }: GameVoucher) {
  const [notice, setNotice] = useState('');
  const copy = () =>
    copyText(VoucherNumber).then(
      () => setNotice('Voucher code copied'),
      () => setNotice('The code could not be copied. Please select it and copy it yourself.'),
    );
  return (
    <View style={styles.page}>
      <div className="game-picture game-congrats" />
      <View style={styles.content}>
        <GameTitle text="Looks like you're flying high." style={styles.title} />
        <Text style={styles.text}>{`You've won a flight voucher worth ${Currency} ${Amount}.`}</Text>
        <Text selectable style={styles.code}>{`${VoucherNumber} `}</Text>
        <CButton actionText="Copy Voucher Code" onPress={copy} customStyles={styles.button} />
        <Text role="alert" style={styles.text}>
          {notice}
        </Text>
      </View>
    </View>
  );
}

/** Shows the prize, or why there is none. */
export function ThankYou({ voucher }: { voucher: GameVoucher }) {
  if (voucher.VoucherNumber) return <WonVoucher {...voucher} />;
  const reason = voucher.Remarks || 'Something wrong while creating the voucher. Please try later.';
  return <ResultPage heading={`Thank you....   ${reason} `} />;
}

const { white } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: baseStyleGuide.primaryColor },
  content: { alignItems: 'center', gap: 14, paddingHorizontal: 24, paddingBottom: 24 },
  title: { color: white, fontSize: baseStyleGuide.extraLargeFontSize },
  text: { color: white, fontSize: baseStyleGuide.pseudoMediumFontSize, textAlign: 'center' },
  code: {
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderWidth: 2,
    borderStyle: 'dotted',
    borderColor: white,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    color: white,
    fontSize: baseStyleGuide.pseudoLargeFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
    letterSpacing: 2,
  },
  button: { minWidth: 240 },
});
