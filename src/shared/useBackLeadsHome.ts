import { useBlocker } from 'react-router';
import { navigation } from '#/platform/navigation';
import { useOnChange } from '#/utils/useOnChange';

const HOME = '/';

export const goHome = () => navigation.backTo(HOME);

/**
 * The pages before this one belong to something that is over, the bank's among them: the browser's Back leads home too.
 * A page with pages of its own tells which ones are over.
 */
export function useBackLeadsHome(isOver = (path: string) => path !== HOME) {
  // The way home may itself be a step back.
  const { state, reset } = useBlocker(
    ({ historyAction, nextLocation }) => historyAction === 'POP' && isOver(nextLocation.pathname),
  );

  useOnChange([state], () => {
    if (state !== 'blocked') return;
    reset();
    // The history must have been put right before the next navigation.
    setTimeout(goHome, 100);
  });
}
