/** An item's own `key`, else its `id`, when it has one. */
export function itemKey(item: unknown): string | undefined {
  if (typeof item !== 'object' || item === null) return undefined;
  const key = ('key' in item ? item.key : undefined) ?? ('id' in item ? item.id : undefined);
  return key == null ? undefined : String(key);
}
