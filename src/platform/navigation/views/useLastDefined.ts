import { useState } from 'react';

/** A screen that has left the tree is still drawn until its navigator lets go of it. */
export function useLastDefined<T extends object>(value: T | undefined): T | undefined {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
