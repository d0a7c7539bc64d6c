import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/events/createEmitter';

/** What is open over the app's own page. The last one opened covers the others. */
let open: symbol[] = [];
const changes = createEmitter();

function change(next: symbol[]) {
  open = next;
  changes.emit();
}

/** Nothing while the app's own page is uncovered. */
export const useTopDialog = () => useSyncExternalStore(changes.subscribe, () => open.at(-1));

/** Counts a modal among the open ones while it shows, and names it. */
export function useDialog(isShown: boolean): symbol {
  const [dialog] = useState(() => Symbol('dialog'));
  useLayoutEffect(() => {
    if (!isShown) return;
    change([...open, dialog]);
    return () => change(open.filter((other) => other !== dialog));
  }, [dialog, isShown]);
  return dialog;
}
