import { File, Paths } from 'expo-file-system';
import { printAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';

/** Hands the document to the device, which asks where to keep or open it. */
export async function savePdf(content: ArrayBuffer, fileName: string) {
  const file = new File(Paths.cache, fileName);
  file.write(new Uint8Array(content));
  await shareAsync(file.uri, { mimeType: 'application/pdf' });
}

export const showPrintable = (html: string) => printAsync({ html });
