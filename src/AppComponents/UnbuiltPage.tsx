import { StyleSheet, View } from 'react-native';
import { Header } from '#/components/Header';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { name: string; goBack?: () => void; text?: string };

/** Stands in for a part of the app that has no screens yet. */
export const UnbuiltPage = ({ name, goBack = navigation.goBack, text = 'Coming soon' }: Props) => (
  <View role="main" style={styles.page}>
    {safeArea.renderSafeAreaView()}
    <Header headerText={name} isBackButton backButton={{ cb: goBack }} />
    <View style={styles.content}>
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseStyleGuide.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: baseStyleGuide.mediumFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
