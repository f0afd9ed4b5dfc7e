import { type EffectCallback, useEffect, useEffectEvent } from 'react';

/** Does something once, when its component first shows; what it returns is done when that closes. */
export function useOnOpening(start: EffectCallback) {
  const open = useEffectEvent(start);
  useEffect(() => open(), []);
}
