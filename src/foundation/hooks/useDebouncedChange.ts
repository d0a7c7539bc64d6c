import { debounce } from 'es-toolkit/function/debounce';
import { useState } from 'react';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useLatest } from '@/platform/utils/useLatest';
import { useSettledOnLeave } from './useSettledOnLeave';

/** For presses that change something: a burst of them counts once, when it has paused. */
export function useDebouncedChange<Args extends unknown[]>(
  change: (...args: Args) => void,
): (...args: Args) => void {
  const latest = useLatest(change);
  const [debounced] = useState(() =>
    debounce((...args: Args) => latest.current(...args), CTA_DEBOUNCE_TIMEOUT),
  );
  useSettledOnLeave(debounced);
  return debounced;
}
