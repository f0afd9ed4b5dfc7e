import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KeyboardViewHandler } from './KeyboardViewHandler';

/**
 * Around all that one of the phone's windows holds: the app itself, or a dialog, which has a window of its own. It ends
 * above the keyboard, and on iOS it tells the views inside where the notch and the home bar are.
 */
export function PhoneWindow({ children }: { children: ReactNode }) {
  const content = <KeyboardViewHandler>{children}</KeyboardViewHandler>;
  // On Android the app stands between the bars; told of them again, its views would leave their room twice.
  return Platform.OS === 'ios' ? (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>{content}</SafeAreaProvider>
  ) : (
    content
  );
}
