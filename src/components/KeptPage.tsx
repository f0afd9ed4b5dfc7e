import { Activity, type ReactNode, useContext } from 'react';
import { ReactReduxContext } from 'react-redux';
import { HiddenPageContext } from '#/utils/HiddenPageContext';

type Props = { isHidden: boolean; children: ReactNode };

/**
 * A page that stays as it is while another one shows in its place. Hidden, it draws no dialog and hears nothing of the
 * store: it reads it anew whenever it comes back.
 */
export function KeptPage({ isHidden, children }: Props) {
  const store = useContext(ReactReduxContext);
  // A new object makes the selectors below read the store again.
  const reopenedStore = store && { ...store, isHidden };
  return (
    <Activity mode={isHidden ? 'hidden' : 'visible'}>
      <HiddenPageContext value={isHidden}>
        <ReactReduxContext value={reopenedStore}>{children}</ReactReduxContext>
      </HiddenPageContext>
    </Activity>
  );
}
