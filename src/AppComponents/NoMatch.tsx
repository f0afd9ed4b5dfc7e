import { StyleSheet, View } from 'react-native';
import { Header } from '#/components/Header';
import { Text } from '#/components/Text';
import { NoMatchIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';

export function NoMatch() {
  return (
    <View style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText="Coming Soon"
        isBackButton
        backButton={{ cb: navigation.goBack, testID: 'notfound-back-btn' }}
      />
      <View style={styles.message}>
        <NoMatchIcon width={60} height={60} viewBox="0 0 43 50" aspectRatio="xMidYMid meet" />
        <Text style={styles.title} numberOfLines={1}>
          You arrived early!
        </Text>
        <Text style={styles.description} numberOfLines={2}>
          We are working on this currently and should be done soon
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: baseStyleGuide.white },
  title: { marginTop: 20, fontSize: baseStyleGuide.extraLargeFontSize },
  description: { width: '58%', minWidth: 220, marginTop: 8, fontSize: 14, opacity: 0.5, textAlign: 'center' },
});
