import debounce from 'lodash/debounce';
import { useEffect, useState } from 'react';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * For presses that change something: a burst of them counts once, when it has paused. Should the button go away before
 * then, the change is made at once, since the shopper has asked for it.
 */
export function useDebouncedChange<Args extends unknown[]>(
  change: (...args: Args) => void,
): (...args: Args) => void {
  const latest = useLatest(change);
  const [debounced] = useState(() =>
    debounce((...args: Args) => latest.current(...args), CTA_DEBOUNCE_TIMEOUT),
  );
  useEffect(() => () => void debounced.flush(), [debounced]);
  return debounced;
}
