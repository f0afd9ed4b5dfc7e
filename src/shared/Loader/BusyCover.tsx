import { useLasting } from '#/utils/useLasting';
import { Loader } from '.';

/** Covers a page, and leaves it as it is, while something goes on for long enough to be noticed. */
export const BusyCover = ({ isBusy, title }: { isBusy: boolean; title?: string }) => (
  <Loader visible={useLasting(isBusy)} title={title} />
);
