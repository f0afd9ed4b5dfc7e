import { setStringAsync } from 'expo-clipboard';

/** Fails when the device refuses. */
export async function copyText(text: string) {
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
}
