import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PnrEntry } from '#/shared/ClaimPnr';
import { WindowCard } from '#/shared/WindowCard';

type Props = { visible: boolean; close: () => void; lookUp: (pnr: string) => void };

/** Claims the points of a booking that was made elsewhere. */
export function AddPnrModal({ visible, close, lookUp }: Props) {
  const [pnr, setPnr] = useState('');
  const submit = () => {
    lookUp(pnr);
    setPnr('');
    close();
  };
  if (!visible) return null;
  return (
    <WindowCard title="Claim PNR" close={close} style={styles.card}>
      <View style={styles.entry}>
        <PnrEntry autoFocus pnr={pnr} enter={setPnr} lookUp={submit} />
      </View>
    </WindowCard>
  );
}

const styles = StyleSheet.create({ card: { width: '85%', maxWidth: 420 }, entry: { padding: 20, paddingTop: 8 } });
