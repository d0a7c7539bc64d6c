import { useEffect } from 'react';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';

/** For a page that asks to sign in: a member whose account could not be read at launch is none to ask. */
export function useResumedSession(): void {
  const store = useAppStore();
  const isInView = useIsInView();

  useEffect(() => {
    if (isInView) void resumeMemberSession(store);
  }, [isInView, store]);
}
