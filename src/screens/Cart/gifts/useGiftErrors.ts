import { useEffect, useState } from 'react';
import { setCartErrorMessage } from '@/state/cart/notices';
import { useAppDispatch } from '@/state/hooks';
import { EMPTY_MESSAGE, type MessageField } from './giftMessage';

/** One line's entries in the bag's error record, which holds checkout back. They leave with the line. */
export function useGiftErrors() {
  const dispatch = useAppDispatch();
  const [failingFields] = useState(() => new Set<MessageField>());

  useEffect(
    () => () => {
      for (const field of failingFields) setCartErrorMessage(dispatch, { [field]: '' });
    },
    [dispatch, failingFields],
  );

  return {
    recordError(field: MessageField, error: string) {
      if (error) failingFields.add(field);
      else failingFields.delete(field);
      setCartErrorMessage(dispatch, { [field]: error });
    },
    clearErrors() {
      failingFields.clear();
      setCartErrorMessage(dispatch, EMPTY_MESSAGE);
    },
  };
}
