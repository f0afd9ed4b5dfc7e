import { type EffectCallback, useEffect, useEffectEvent, useLayoutEffect } from 'react';

/** Does something when its component first shows and whenever a value changes; what it returns ends that. */
export function useOnChange(values: readonly unknown[], run: EffectCallback) {
  const runLatest = useEffectEvent(run);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  useEffect(() => runLatest(), values);
}

/** The same before the page is drawn: nobody sees what was there without it. */
export function useBeforeDrawing(values: readonly unknown[], run: EffectCallback) {
  const runLatest = useEffectEvent(run);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  useLayoutEffect(() => runLatest(), values);
}
