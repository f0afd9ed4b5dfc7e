/*
 * Gathers the app's version and the device's details once, when the module loads, as headers for
 * requests. Whatever the platform does not know becomes an empty string.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelId, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

const build = nativeBuildVersion ?? '';

/**
 * iOS sends its build as `buildNumber` along with the model's id; elsewhere it goes out as
 * `appVersionCode`.
 */
const buildHeaders: Readonly<Record<string, string>> =
  Platform.OS === 'ios' ? { buildNumber: build, deviceId: modelId ?? '' } : { appVersionCode: build };

/** How the app names its device to the backend. */
export const requestHeaders: Readonly<Record<string, string>> = {
  os: Platform.OS,
  appVersionName: nativeApplicationVersion ?? '',
  deviceModel: modelName ?? '',
  osVersion: osVersion ?? '',
  ...buildHeaders,
};

export const appVersion = nativeApplicationVersion ?? '';
