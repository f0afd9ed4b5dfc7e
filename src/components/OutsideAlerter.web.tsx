/*
 * While `visible` is set, tells `onClickHandler` when the user leaves the wrapped view: `true` for
 * a press or focus outside it, `false` for Escape. One effect does the work: it lifts the view
 * above what follows and listens on the document. Its cleanup undoes both and may give the focus
 * back.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { arrowKeys } from '#/platform/arrowKeys';
import type { OutsideAlerterProps } from './outsideAlerterProps';

/** Views stack their children on their own: those around an open panel must come before what follows them. */
function raiseAbove(element: HTMLElement) {
  const raised: HTMLElement[] = [];
  for (let view: HTMLElement | null = element; view; view = view.parentElement) {
    // The walk goes on up to the root, past views whose z-index is something other than 0; those
    // keep their own.
    if (getComputedStyle(view).zIndex !== '0') continue;
    view.style.zIndex = '1';
    raised.push(view);
  }
  return () => {
    for (const view of raised) view.style.zIndex = '';
  };
}

export function OutsideAlerter({
  children,
  visible = false,
  onClickHandler,
  hasOwnKeys,
  wrapperStyles,
  testID,
}: OutsideAlerterProps) {
  const root = useRef<View & HTMLElement>(null);
  // Calls the handler of the latest render, so the effect depends on `visible` alone and a new
  // handler doesn't set the listeners up again.
  const close = useEffectEvent((isOutside: boolean) => onClickHandler?.(isOutside));

  useEffect(() => {
    const element = root.current;
    if (!visible || !element) return;
    const closeFromOutside = ({ target }: Event) => {
      if (target instanceof Node && !element.contains(target)) close(true);
    };
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // A dialog around the panel stays open: it would close once the key is released.
      document.addEventListener('keyup', (release) => release.stopPropagation(), { capture: true, once: true });
      close(false);
    };

    const lower = raiseAbove(element);
    const listening = new AbortController();
    // Capturing hears events before handlers in the page can stop them; the one signal removes all
    // three listeners.
    const options = { capture: true, signal: listening.signal };
    document.addEventListener('pointerdown', closeFromOutside, options);
    document.addEventListener('focusin', closeFromOutside, options);
    document.addEventListener('keydown', closeOnEscape, options);
    return () => {
      listening.abort();
      lower();
      // The focus falls to the body when the focused element is gone. Had the user moved it
      // elsewhere, it stays there.
      const hasLostFocus = document.activeElement === document.body;
      if (hasLostFocus) element.querySelector<HTMLElement>('[aria-expanded]')?.focus();
    };
  }, [visible]);

  return (
    <View ref={root} {...(hasOwnKeys ? undefined : arrowKeys())} style={wrapperStyles} testID={testID}>
      {children}
    </View>
  );
}
