import type { CSSProperties, ReactNode } from 'react';
import { createPortal } from 'react-dom';

const layer: CSSProperties = { position: 'fixed', inset: 0, zIndex: 10000, pointerEvents: 'none' };

/** Stands beside the app in the page: within the app, dialogs would cover it. */
export function Portal({ children }: { children: ReactNode }) {
  return createPortal(<div style={layer}>{children}</div>, document.body);
}
