import { type ReactNode, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { selectIsMemberKnown } from './model/selectors';
import type { PageRule } from './pageRules';

type Props = PageRule & { children: ReactNode };

/** Decides once, as soon as it is known who comes: who signs in or out on a page is led on by that. */
export function Guard({ mayEnter, turnAway, children }: Props) {
  const store = useStore<AppState>();
  const isKnown = useSelector(selectIsMemberKnown);
  const [hasEntered, setHasEntered] = useState(false);

  useBeforeDrawing([isKnown], () => {
    if (!isKnown || hasEntered) return;
    if (mayEnter(store.getState())) setHasEntered(true);
    else turnAway();
  });

  return hasEntered ? children : null;
}
