import { useEffect, useRef } from 'react';

/** The value that the screen's previous render had. */
export function usePrevious<T>(value: T) {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
