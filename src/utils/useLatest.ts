import { useEffect, useRef, useState } from 'react';

/**
 * A handler that stays the same while what it does changes with every drawing. Many alike controls that share one are
 * drawn anew only when they change themselves.
 */
export function useLatest<Arguments extends readonly unknown[]>(handler: (...given: Arguments) => void) {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  const [steady] = useState(
    () =>
      (...given: Arguments) =>
        latest.current(...given),
  );
  return steady;
}
