/*
 * Asks a native module for the bottom inset on Android. Other systems, an absent module, a null
 * answer and a failed call all give 0, so callers need no error handling.
 */
import { NativeModules, Platform } from 'react-native';

interface SystemInsetsModule {
  getBottomInset(): Promise<number | null>;
}

const systemInsets: SystemInsetsModule | undefined = NativeModules.SystemInsetsModule;

/** How much of the window's foot Android's own navigation covers. */
export async function getAndroidBottomInset() {
  if (Platform.OS !== 'android' || !systemInsets) return 0;
  try {
    return (await systemInsets.getBottomInset()) ?? 0;
  } catch (failure) {
    console.log('Failed to get bottom inset:', failure);
    return 0;
  }
}
