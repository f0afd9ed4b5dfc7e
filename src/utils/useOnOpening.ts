import type { EffectCallback } from 'react';
import { useOnChange } from './useOnChange';

/** Does something once, when its component first shows; what it returns is done when that closes. */
export const useOnOpening = (start: EffectCallback) => useOnChange([], start);
