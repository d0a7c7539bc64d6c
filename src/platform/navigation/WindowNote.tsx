import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { createEmitter } from '@/platform/events/createEmitter';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useTree } from '@/platform/navigation/model/store';

const changes = createEmitter<(shown: ReactNode) => ReactNode>();

/**
 * While its screen is in view, draws its child over the whole window, the tab bar's edge included, which the
 * screen itself cannot reach. The child sees none of the screen's contexts.
 */
export function WindowNote({ children }: { children: ReactNode }) {
  const isInView = useIsInView();

  useEffect(() => {
    if (!isInView) return;
    changes.emit(() => children);
    return () => changes.emit((shown) => (shown === children ? null : shown));
  }, [children, isInView]);

  return null;
}

export function WindowNoteHost() {
  const [note, setNote] = useState<ReactNode>(null);
  const isUnderModal = useTree(({ modals }) => modals.length > 0);
  // Before the effects of the first screen, which may be drawn together with this.
  useLayoutEffect(() => changes.subscribe(setNote), []);
  return isUnderModal ? null : note;
}
