/*
 * Asks for a PNR in a modal and hands it to the caller. The parent decides visibility and does the
 * lookup; just the typed text is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PnrEntry } from '#/AppComponents/ClaimPnr';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = { visible: boolean; close: () => void; lookUp: (pnr: string) => void };

/** Claims the points of a booking that was made elsewhere. */
export function AddPnrModal({ visible, close, lookUp }: Props) {
  const [pnr, setPnr] = useState('');
  // Empties the field and closes without waiting for the lookup, so its outcome has to be shown
  // elsewhere. Closing the modal without submitting leaves the text as typed.
  const submit = () => {
    // The PNR goes out as entered, with no check here.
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
          <PnrEntry autoFocus pnr={pnr} enter={setPnr} lookUp={submit} />
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  box: { width: '85%', maxWidth: 420, gap: 8, padding: 20, borderRadius: 4, backgroundColor: baseStyleGuide.white },
  title: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
});
