/*
 * Shows another site in an iframe that fills its parent, with a loading indicator until the frame
 * first reports that it has loaded.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { WebViewProps } from './webViewProps';

export function WebView({ address, title, onLoadEnd }: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  // An iframe reports each document that it loads, so following a link inside it can call
  // `onLoadEnd` again.
  const end = () => {
    setIsLoading(false);
    onLoadEnd?.();
  };
  return (
    <View style={styles.page}>
      {isLoading && <ActivityIndicator style={styles.indicator} />}
      <iframe src={address} title={title} onLoad={end} style={{ flex: 1, border: 0 }} />
    </View>
  );
}

/**
 * The indicator is positioned absolutely, so it takes no room from the iframe and nothing jumps
 * when it goes.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  indicator: { position: 'absolute', top: 40, alignSelf: 'center' },
});
