import { useEffect, useState } from 'react';

const PATIENCE = 300;

/** Whether something goes on for long enough to show it: a loader that only flickers tells nothing. */
export function useLasting(isOn: boolean) {
  const [hasLasted, setHasLasted] = useState(false);

  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(setHasLasted, PATIENCE, true);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isOn]);

  return isOn && hasLasted;
}
