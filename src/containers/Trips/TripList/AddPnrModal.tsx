import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { clubProfilePage } from '#/containers/Profile/model/texts';
import { InfoLineIcon } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';

type Props = { visible: boolean; close: () => void; lookUp: (pnr: string) => void };

/** Asks for the booking whose points a member claims. */
export function AddPnrModal({ visible, close, lookUp }: Props) {
  const [pnr, setPnr] = useState('');
  const isValid = validations.isPNRValid(pnr);
  const submit = () => {
    if (!isValid) return;
    lookUp(pnr);
    setPnr('');
    close();
  };
  return (
    <CustomModal visible={visible} title="Claim PNR" onClose={close}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={styles.box}>
          <Text role="heading" aria-level={2} style={styles.title}>
            Claim PNR
          </Text>
          <CInput
            isTextInput
            autoFocus
            title="Enter PNR"
            content={pnr}
            onInputChange={setPnr}
            onSubmitEditing={submit}
            toUpperCase
            maxLength={6}
            autoComplete="off"
            keyboardType={Platform.OS === 'android' ? 'visible-password' : 'default'}
          />
          <CButton
            actionText={clubProfilePage.claimPointsBtn}
            buttonType={isValid ? 'default' : 'disabled'}
            onPress={submit}
          />
          <View style={styles.info}>
            <InfoLineIcon width={14} height={14} />
            <Text style={styles.infoText}>{clubProfilePage.claimPointsInfo}</Text>
          </View>
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '85%',
    maxWidth: 420,
    gap: baseStyleGuide.defaultPadding,
    padding: 20,
    borderRadius: 4,
    backgroundColor: baseStyleGuide.white,
  },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  info: { flexDirection: 'row', gap: 8 },
  infoText: { flex: 1, fontSize: 12, lineHeight: 18, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
