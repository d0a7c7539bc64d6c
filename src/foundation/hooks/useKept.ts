import { useState } from 'react';

/** The last value that was there. So an answer stays on show while the next one is on its way, or after that failed. */
export function useKept<Value>(value: Value | undefined): Value | undefined {
  const [kept, setKept] = useState(value);
  if (value !== undefined && value !== kept) setKept(value);
  return value === undefined ? kept : value;
}
