import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';

/** Another site inside the app; it fills its parent and tells that it loads. */
export const WebView = ({ address, title, onLoadEnd }: WebViewProps) => (
  <NativeWebView
    source={{ uri: address }}
    startInLoadingState
    scalesPageToFit
    onLoadEnd={onLoadEnd}
    accessibilityLabel={title}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
