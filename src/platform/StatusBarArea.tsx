import { StatusBar } from 'react-native';
import { SafeAreaView } from './SafeAreaView';

/** Empty space as high as the status bar and any notch, under light status bar text. */
export function StatusBarArea() {
  return (
    <>
      <StatusBar barStyle="light-content" />
      <SafeAreaView edges={['top']} />
    </>
  );
}
