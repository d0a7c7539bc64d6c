import { isAndroid } from '@/foundation/utils/os';

/** How long the tabs get to settle at launch. */
const DEFAULT_DELAY = isAndroid ? 2500 : 500;

/** Runs the callback once, after the given time or, without one, when the tabs have settled. */
export function setDelay(callback: () => void, time?: number): void {
  setTimeout(callback, time || DEFAULT_DELAY);
}
