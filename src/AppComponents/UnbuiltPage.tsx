import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '#/components/Header';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { name: string; goBack?: () => void; children?: ReactNode };

/** Stands in for a part of the app that has no screens yet, with what there is to show of it. */
export const UnbuiltPage = ({ name, goBack = navigation.goBack, children }: Props) => (
  <View role="main" style={styles.page}>
    {safeArea.renderSafeAreaView()}
    <Header headerText={name} isBackButton backButton={{ cb: goBack }} />
    {children}
    <View style={styles.notice}>
      <Text style={styles.text}>{children ? 'More is coming soon' : 'Coming soon'}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseStyleGuide.white },
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: baseStyleGuide.defaultPadding },
  text: { fontSize: baseStyleGuide.mediumFontSize, color: baseStyleGuide.doveGrayApproxColor },
});
