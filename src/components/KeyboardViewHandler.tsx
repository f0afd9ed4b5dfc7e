import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';

/** Keeps a form above a phone's on-screen keyboard, which covers the window's foot. Browsers do so themselves. */
export function KeyboardViewHandler({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={StatusBar.currentHeight ?? 0} style={styles.form}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 } });
