import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CountryField } from './CountryField';
import { Text } from './Text';

/** The country of a mobile number, on one line with the `CInput` that takes the number. */
export const CountryCode = (props: ComponentProps<typeof CountryField>) => (
  <View style={styles.country}>
    <Text style={styles.label}>Country Code</Text>
    <CountryField {...props} />
  </View>
);

const styles = StyleSheet.create({
  country: { paddingTop: 15 },
  label: { marginBottom: 6, fontSize: 12, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5) },
});
