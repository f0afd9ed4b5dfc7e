import { useState } from 'react';

type Reports = { readonly onFocus?: () => void; readonly onBlur?: () => void };

/** Whether a field has the focus; the handlers keep track of it, then report it. */
export function useFocus({ onFocus, onBlur }: Reports) {
  const [isFocused, setIsFocused] = useState(false);
  const follow = (hasFocus: boolean, report?: () => void) => () => {
    setIsFocused(hasFocus);
    report?.();
  };
  return { isFocused, focusHandlers: { onFocus: follow(true, onFocus), onBlur: follow(false, onBlur) } };
}
