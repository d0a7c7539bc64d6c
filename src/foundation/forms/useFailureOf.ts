import { useState } from 'react';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * Why something that the shopper has typed or chosen was not taken, and the function that says so. The message goes as
 * soon as they type or choose something else.
 */
export function useFailureOf(subject: unknown) {
  const latest = useLatest(subject);
  const [failure, setFailure] = useState({ subject, message: '' });
  const tell = (message: string) => setFailure({ subject: latest.current, message });
  return [failure.subject === subject ? failure.message : '', tell] as const;
}
