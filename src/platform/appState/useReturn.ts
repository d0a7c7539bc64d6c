import { useEffect } from 'react';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { onReturn } from './onReturn';

/** Calls back whenever the shopper, having left the app, is there again. */
export function useReturn(listener: () => void): void {
  const follow = useEffectEvent(listener);
  useEffect(() => onReturn(() => follow()), []);
}
