/*
 * Holds the open dialogs outside React, so that plain code can open one and await its answer.
 * `SystemDialogs` must be mounted for them to appear, and draws them in the order they were
 * opened.
 */
import { Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/events/createEmitter';

interface OpenDialog {
  key: number;
  content: ReactNode;
}

const changes = createEmitter();
let openDialogs: OpenDialog[] = [];
let nextKey = 0;

function setOpenDialogs(dialogs: OpenDialog[]) {
  // Needs a new array each time: `useSyncExternalStore` compares by identity and would miss a
  // change made in place.
  openDialogs = dialogs;
  changes.emit();
}

/** Draws a system dialog in the browser until it calls `close`, and resolves with what it passed. */
export function showDialog<Result = void>(
  render: (close: (result: Result) => void) => ReactNode,
): Promise<Result> {
  return new Promise((resolve) => {
    const key = nextKey++;
    const content = render((result) => {
      // Filters the list as it is now, since other dialogs may have come or gone since this one
      // opened.
      setOpenDialogs(openDialogs.filter((dialog) => dialog.key !== key));
      resolve(result);
    });
    setOpenDialogs([...openDialogs, { key, content }]);
  });
}

export function SystemDialogs() {
  const dialogs = useSyncExternalStore(changes.subscribe, () => openDialogs);
  return dialogs.map(({ key, content }) => <Fragment key={key}>{content}</Fragment>);
}
