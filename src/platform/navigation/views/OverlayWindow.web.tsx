/*
 * Portals its children into the document body, inside a fixed full-viewport layer that itself lets
 * pointer events through.
 */
import type { CSSProperties, ReactNode } from 'react';
import { createPortal } from 'react-dom';

// One above the toolkit's own modal layer.
const style: CSSProperties = { position: 'fixed', inset: 0, zIndex: 10000, pointerEvents: 'none' };

export function OverlayWindow({ children }: { children: ReactNode }) {
  return createPortal(<div style={style}>{children}</div>, document.body);
}
