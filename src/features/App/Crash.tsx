import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { reloadPage, restartApp } from '#/platform/restartApp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/** What a fault in a screen leaves on the page, or a screen that a browser could not load. */
export const Crash = () => (
  <View style={styles.page} role="alert">
    <Text role="heading" style={baseStyleSheet.mediumBlackSemiBoldFonts}>
      Something went wrong
    </Text>
    <Text style={styles.description}>This page could not be shown. Your bookings are safe.</Text>
    {reloadPage && (
      <>
        <Text style={styles.description}>Please check your Internet connection and try again.</Text>
        <CButton actionText="Try Again" onPress={reloadPage} />
      </>
    )}
    <CButton actionText="Start Over" buttonType="outline" onPress={restartApp} testID="crash-start-over" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: baseStyleGuide.white },
  description: { paddingHorizontal: 20, textAlign: 'center' },
});
