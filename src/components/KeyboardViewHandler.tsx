import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/** Keeps a form above the on-screen keyboard. Only iOS needs it: elsewhere the window itself shrinks. */
export function KeyboardViewHandler({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios'} style={styles.form}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ form: { flex: 1 } });
