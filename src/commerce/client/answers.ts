export function required<T>(record: T | undefined, failure: string): T {
  if (!record) throw new Error(failure);
  return record;
}
