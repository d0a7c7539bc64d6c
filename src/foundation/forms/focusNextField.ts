import type { Focusable, InputRefs } from './types';

/** Moves the focus to the field after `current`, passing over those that the form does not show. */
export function focusNextField(
  refs: InputRefs<string, Focusable>,
  current: string,
  skip: readonly string[] = [],
): void {
  const names = Object.keys(refs);
  const next = names.slice(names.indexOf(current) + 1).find((name) => !skip.includes(name));
  if (next !== undefined) refs[next]?.current?.focus();
}
