import { useEffect, useState } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { storage } from '@/platform/storage/storage';

/** A value of the plain store, unknown until it has been read, and a way to write it. A failed write changes nothing. */
export function useStoredText(key: string) {
  const [text, setText] = useState<string>();

  useEffect(() => {
    // A write that came first is newer than what this read brings.
    storage.getItem(key).then((stored) => setText((written) => written ?? stored ?? ''), recordFailure);
  }, [key]);

  const write = (value: string) => storage.setItem(key, value).then(() => setText(value), recordFailure);
  return [text, write] as const;
}
