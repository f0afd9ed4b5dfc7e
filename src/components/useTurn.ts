import { createContext, useContext, useState } from 'react';
import { Platform } from 'react-native';
import { useOnChange } from '#/utils/useOnChange';

/** What opens each dialog that wants to stand over the same window, the one that shows first. */
export const TurnsContext = createContext<(() => void)[]>([]);

/** iOS needs a moment to close a dialog. */
const TIME_TO_CLOSE = 50;

/** iOS shows one dialog over a window, and forgets another one that opens meanwhile: that one waits for its turn. */
export function useTurn(wantsToOpen: boolean) {
  const turns = useContext(TurnsContext);
  const [hasTurn, setHasTurn] = useState(false);

  useOnChange([wantsToOpen], () => {
    if (!wantsToOpen || Platform.OS !== 'ios') return;
    const open = () => setHasTurn(true);
    turns.push(open);
    if (turns[0] === open) open();
    return () => {
      setHasTurn(false);
      const leave = () => {
        const isFirst = turns[0] === open;
        turns.splice(turns.indexOf(open), 1);
        if (isFirst) turns[0]?.();
      };
      if (turns[0] === open) setTimeout(leave, TIME_TO_CLOSE);
      else leave();
    };
  });

  return wantsToOpen && (hasTurn || Platform.OS !== 'ios');
}
