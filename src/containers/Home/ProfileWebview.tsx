/*
 * Shows a web page inside the app, below a header with a back button. Address and heading travel
 * in the router's location state and not in the URL, so a navigation that passes webviewUrl and
 * header has to lead here.
 */
import { StyleSheet, View } from 'react-native';
import { Navigate, useLocation } from 'react-router';
import { Header } from '#/components/Header';
import { navigation } from '#/platform/navigation';
import { WebView } from '#/platform/WebView';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';

/** A page of the loyalty club. Whoever opens it names it in the navigation state. */
export default function ProfileWebview() {
  const { state } = useLocation();
  // Covers an opening without that state. Replacing the entry keeps a step back from landing here
  // and being sent away again.
  if (!state?.webviewUrl) return <Navigate to="/" replace />;
  return (
    <View style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText={state.header}
        isBackButton
        backButton={{ cb: navigation.goBack, testID: 'notfound-back-btn' }}
      />
      <WebView address={state.webviewUrl} title={state.header} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: baseStyleGuide.white } });
