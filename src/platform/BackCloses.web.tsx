import { useEffect, useEffectEvent } from 'react';
import { useLocation } from 'react-router';
import { openDialogs, rememberPage } from './openDialogs';

/** Inside a dialog, or whatever else covers its page: has the browser's back button close it. */
export function BackCloses({ onBack }: { onBack: () => void }) {
  const location = useLocation();
  const goBack = useEffectEvent(onBack);

  useEffect(() => rememberPage(location), [location]);

  useEffect(() => {
    const close = () => goBack();
    openDialogs.push(close);
    return () => {
      openDialogs.splice(openDialogs.indexOf(close), 1);
    };
  }, []);

  return null;
}
