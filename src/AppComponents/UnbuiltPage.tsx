import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Names a part of the app that has no screens yet. */
export const UnbuiltPage = ({ name }: { name: string }) => (
  <View style={styles.page}>
    <Text role="heading" style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: baseStyleGuide.white },
  name: { fontSize: baseStyleGuide.extraLargeFontSize },
});
