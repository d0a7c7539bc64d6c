import { isValidElement } from 'react';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !isValidElement(value);

function mergeValue(fallback: unknown, given: unknown): unknown {
  if (Array.isArray(fallback)) return fallback.concat(given);
  if (!isRecord(fallback)) return given;
  // A number is a registered style.
  if (typeof given === 'number' || Array.isArray(given)) return [fallback, given];
  return typeof given === 'object' ? { ...fallback, ...given } : fallback;
}

/** Lays `props` over `defaults`, so that a caller's styles add to the default ones in place of replacing them. */
export function mergeProps<Props extends object>(defaults: Partial<Props> | undefined, props: Props): Props {
  if (!defaults) return props;
  const fallbacks = new Map(Object.entries(defaults));
  const merged = Object.entries(props).map(([name, given]) => [name, mergeValue(fallbacks.get(name), given)]);
  return { ...defaults, ...Object.fromEntries(merged) };
}
