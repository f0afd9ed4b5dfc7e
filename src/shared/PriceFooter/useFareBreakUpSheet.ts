import { useState } from 'react';
import { useLocation } from 'react-router';
import { navigation } from '#/platform/navigation';
import { useOnOpening } from '#/utils/useOnOpening';

const fareBreakUpHash = '#farebreakup';

/** The sheet has an entry of its own in the history, so the back button closes it. A link to it opens nothing. */
export function useFareBreakUpSheet() {
  const { pathname, search, hash, state } = useLocation();
  const [wasOpened, setWasOpened] = useState(false);

  // After a reload it is closed, and so must its entry be, or the next one takes two steps back.
  useOnOpening(() => {
    if (hash === fareBreakUpHash) navigation.backTo(pathname + search, state);
  });

  const open = () => {
    setWasOpened(true);
    navigation.push({ pathname, search, hash: fareBreakUpHash }, state);
  };
  return { isOpen: wasOpened && hash === fareBreakUpHash, open, close: navigation.goBack };
}
