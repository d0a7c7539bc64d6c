import { useCallback, useEffect, useRef } from 'react';
import { AUTOCLOSE_ADD_TO_CART_MODAL_TIMEOUT } from '@/foundation/constants/timing';
import { useLatest } from '@/platform/utils/useLatest';

/** Calls `close` a while after each opening. Gives the function that keeps this opening from closing. */
export function useAutoClose(isOpen: boolean, close: () => void): () => void {
  const latestClose = useLatest(close);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const clearTimer = useCallback(() => clearTimeout(timer.current), []);

  useEffect(() => {
    if (!isOpen) return;
    timer.current = setTimeout(() => latestClose.current(), AUTOCLOSE_ADD_TO_CART_MODAL_TIMEOUT);
    return clearTimer;
  }, [isOpen, latestClose, clearTimer]);

  return clearTimer;
}
