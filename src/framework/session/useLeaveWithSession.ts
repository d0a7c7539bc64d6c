import { useEffect } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { onSessionEnd } from './session';

/** For a screen that makes no sense without its shopper: it gives way to the root of its stack. */
export function useLeaveWithSession(componentId: string): void {
  useEffect(
    () => onSessionEnd(() => void Navigation.popToRoot(componentId).catch(recordFailure)),
    [componentId],
  );
}
