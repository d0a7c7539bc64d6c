import { useSyncExternalStore } from 'react';

const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)');

function subscribe(onChange: () => void) {
  reducedMotion.addEventListener('change', onChange);
  return () => reducedMotion.removeEventListener('change', onChange);
}

export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => reducedMotion.matches);

/** A browser doesn't tell. */
export const useScreenReader = (): boolean => false;

/** A browser's own search looks through the whole page. */
export const useReadsAhead = (): boolean => true;
