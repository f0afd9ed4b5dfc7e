import { StyleSheet, View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';

const { DEFAULT, ...brands } = clientConfig.cardIcons;

/** The cards that are taken here. */
export const CardBrands = () => (
  <View style={styles.brands}>
    {Object.entries(brands).map(([brand, icon]) => (
      <Image key={brand} source={{ uri: icon }} style={styles.brand} alt={brand} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  brands: { flexDirection: 'row', gap: 8 },
  brand: { width: 40, height: 30, resizeMode: 'contain' },
});
