import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { codePicture } from '#/api/checkin';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';

/** The code that is read at the gate. */
export function PassCode({ qrCodeData, owner }: { qrCodeData: string; owner: string }) {
  const [attempt, setAttempt] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) {
    return (
      <View style={[styles.code, styles.missing]}>
        <Text style={styles.text}>The code could not be loaded.</Text>
        <Touchable
          hitSlop={8}
          onPress={() => {
            setAttempt(attempt + 1);
            setHasFailed(false);
          }}
        >
          <Text style={styles.again}>Try again</Text>
        </Touchable>
      </View>
    );
  }
  return (
    <Image
      key={attempt}
      source={{ uri: codePicture(qrCodeData) }}
      onError={() => setHasFailed(true)}
      alt={`Boarding pass code of ${owner}`}
      style={styles.code}
    />
  );
}

const styles = StyleSheet.create({
  code: { width: 149, height: 150, backgroundColor: baseStyleGuide.white },
  missing: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 8 },
  text: { fontSize: baseStyleGuide.smallFontSize, textAlign: 'center' },
  again: { color: baseStyleGuide.sharonRoseApproxColor, textDecorationLine: 'underline' },
});
