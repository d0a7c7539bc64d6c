/*
 * Resolves at the first change that finds the phase "closed", then stops listening.
 */
import type { SheetSession } from './types';

export const whenClosed = ({ subscribe, getState }: SheetSession) =>
  new Promise<void>((resolve) => {
    const unsubscribe = subscribe(() => {
      if (getState().phase !== 'closed') return;
      unsubscribe();
      resolve();
    });
  });
