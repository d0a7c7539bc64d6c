import { useEffect } from 'react';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { onSessionEnd } from './session';

/** For a screen that makes no sense without its shopper or its opener, and leaves instead of starting afresh. */
export function useOnSessionEnd(leave: () => unknown): void {
  const onEnd = useEffectEvent(() => void leave());
  useEffect(() => onSessionEnd(onEnd), []);
}
