import { createContext, useCallback, useContext, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { doNothing } from '@/foundation/utils/noop';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

/** Scrolls the nearest `FormScrollView` to a view: a submit button may be a screenful away from what is wrong. */
export const RevealContext = createContext<(view: View | null) => void>(doNothing);

/** A reference for a view, and the function that scrolls to it. */
export function useReveal() {
  const reveal = useContext(RevealContext);
  const view = useRef<View>(null);
  return [view, useCallback(() => reveal(view.current), [reveal])] as const;
}

/** A reference for a field, which comes into view when an attempt to submit leaves it with an error. */
export function useRevealOnRefusal(hasError: boolean, endedSubmits = 0) {
  const [field, reveal] = useReveal();
  const revealError = useEffectEvent(() => hasError && reveal());
  // A field that comes back has told of the earlier ones.
  const [toldSubmits] = useState(endedSubmits);
  useEffect(() => {
    if (endedSubmits > toldSubmits) revealError();
  }, [endedSubmits, toldSubmits]);
  return field;
}
