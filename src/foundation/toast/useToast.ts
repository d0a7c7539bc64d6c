/*
 * Closes a toast through the overlay's own component id, after 3000 milliseconds unless the caller
 * says otherwise.
 */
import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { whileInFront } from '@/platform/appState/whileInFront';
import { Navigation } from '@/platform/navigation/Navigation';
import type { NotificationProps } from './types';

const DEFAULT_DURATION = 3000;

/** Dismisses a toast's own overlay when its time is up. */
export function useToast({
  isToast,
  componentId,
  duration = DEFAULT_DURATION,
}: Pick<NotificationProps, 'isToast' | 'componentId' | 'duration'>): void {
  useEffect(() => {
    // Only undefined takes the default, so null gets this far and leaves the toast open without a
    // timer.
    if (!isToast || !componentId || duration === null) return;
    return whileInFront(() => {
      const timer = setTimeout(() => Navigation.dismissOverlay(componentId).catch(logError), duration);
      // Without this, a replaced timer would still dismiss the overlay.
      return () => clearTimeout(timer);
    });
  }, [isToast, componentId, duration]);
}
