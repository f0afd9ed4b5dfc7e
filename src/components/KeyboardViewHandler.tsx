import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/** On Android, the keyboard's last event leaves a strip as high as the bars at the foot of the window. */
function useKeyboard() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const events = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => {
      for (const event of events) event.remove();
    };
  }, []);
  return isOpen;
}

/** Keeps what fills a phone's window above its on-screen keyboard. Browsers do so themselves. */
export function KeyboardViewHandler({ children }: { children: ReactNode }) {
  const isOpen = useKeyboard();
  return (
    <KeyboardAvoidingView behavior="padding" enabled={isOpen || Platform.OS === 'ios'} style={styles.window}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
