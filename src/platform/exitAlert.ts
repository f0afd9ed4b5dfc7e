import { Alert, BackHandler } from 'react-native';

/** Stands between Android's back button and the end of the app. */
export const exitAlert = () =>
  Alert.alert('Confirm exit', 'Do you want to quit the app?', [
    { text: 'CANCEL', style: 'cancel' },
    { text: 'OK', onPress: () => BackHandler.exitApp() },
  ]);
