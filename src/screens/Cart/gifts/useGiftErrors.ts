/*
 * Records the message errors of one cart line in the bag's shared error record and takes them out
 * again, on request or when the component is unmounted. A local set remembers which fields failed,
 * so only those entries are cleared.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/utils/useLatest';
import { setCartErrorMessage } from '@/state/cart/notices';
import { useAppDispatch } from '@/state/hooks';
import type { MessageField } from './giftMessage';

/** One line's entries in the bag's error record, which holds checkout back. They leave with the line. */
export function useGiftErrors(itemId: string) {
  const dispatch = useAppDispatch();
  // Created once and changed in place, so adding a field causes no render.
  const [failingFields] = useState(() => new Set<MessageField>());

  function recordError(field: MessageField, error: string) {
    if (error) failingFields.add(field);
    else failingFields.delete(field);
    // The key joins line and field, as in "42 c_sender", so equal fields of two lines do not
    // overwrite each other. An empty error clears the entry.
    setCartErrorMessage(dispatch, { [`${itemId} ${field}`]: error });
  }

  function clearErrors() {
    // Each call deletes the field from the set being walked, which JavaScript sets allow.
    for (const field of failingFields) recordError(field, '');
  }

  // The ref gives the cleanup the latest function while the effect itself runs its cleanup only on
  // unmount, not on each render.
  const clearLatest = useLatest(clearErrors);
  useEffect(() => () => clearLatest.current(), [clearLatest]);

  return { recordError, clearErrors };
}
