/*
 * Combines navigation options from several sources into a new object and leaves the sources
 * unchanged.
 */
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { Options } from '@/platform/navigation/types';

/**
 * An image source can itself be a plain object, and merging two would mix their fields.
 */
const OPAQUE_KEYS = new Set(['icon', 'selectedIcon', 'passProps']);

const isGroup = (value: unknown): value is object => isPlainObject(value);

function layOver(below: object, above: object): object {
  const combined: Record<string, unknown> = { ...below };
  for (const [key, value] of Object.entries(above)) {
    const covered = combined[key];
    const isMerged = !OPAQUE_KEYS.has(key) && isGroup(covered) && isGroup(value);
    // Undefined keeps the value below, while false or an empty text replaces it. `{ visible: true,
    // height: 40 }` under `{ visible: false }` gives `{ visible: false, height: 40 }`.
    if (value !== undefined) combined[key] = isMerged ? layOver(covered, value) : value;
  }
  return combined;
}

/** Lays each record over the ones before it. Lists, images and props are replaced whole. */
export const combineOptions = (...layers: (Options | undefined)[]): Options =>
  layers.reduce<Options>((below, above = {}) => layOver(below, above), {});
