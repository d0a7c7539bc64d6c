import { AccessibilityInfo } from 'react-native';

/**
 * Has the screen reader say what has changed, after what it is saying. Android puts each message after the one before by
 * itself; on iOS the next one would cut it off.
 */
export function announce(message: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
}

/** For what is shown with `role="alert"` or in a live region, which a browser says by itself. */
export const announceShown = announce;
