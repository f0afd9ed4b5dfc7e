import { Platform } from 'react-native';
import { useLasting } from '#/utils/useLasting';
import { Loader, LoaderIOS } from '.';

/** Covers a page, and leaves it as it is, while something goes on for long enough to be noticed. */
export function BusyCover({ isBusy, title }: { isBusy: boolean; title?: string }) {
  const isLasting = useLasting(isBusy);
  if (!isLasting) return null;
  return Platform.OS === 'ios' ? <LoaderIOS title={title} /> : <Loader title={title} />;
}
