import { announceShown } from '@/platform/accessibility/announce';
import { useOnceInView } from '@/platform/navigation/useOnceInView';

/**
 * Has a phone's screen reader say a message when it appears or changes. Browsers do so by themselves for a view with
 * `role="alert"`, which to a phone only says what kind of view it is.
 */
export function useAnnouncement(message: string | undefined, say = announceShown): void {
  useOnceInView(message, () => message && say(message));
}
