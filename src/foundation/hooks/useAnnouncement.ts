import { announceShown } from '@/platform/accessibility/announce';
import { useWhenInView } from '@/platform/navigation/useWhenInView';

/**
 * Has a phone's screen reader say a message when it appears or changes, and as the shopper comes back to it. Browsers do so by
 * themselves for a view with `role="alert"`, which to a phone only says what kind of view it is.
 */
export function useAnnouncement(message: string | undefined): void {
  useWhenInView(message, () => message && announceShown(message));
}
