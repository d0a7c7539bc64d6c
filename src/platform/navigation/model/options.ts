import mergeWith from 'lodash/mergeWith';
import type { Options } from '@/platform/navigation/types';

const OPAQUE_KEYS = new Set(['icon', 'selectedIcon', 'passProps']);

/** Lays each record over the ones before it. Lists, images and props are replaced whole. */
export function combineOptions(...layers: (Options | undefined)[]): Options {
  return mergeWith({}, ...layers, (_below: unknown, above: unknown, key: string) =>
    Array.isArray(above) || OPAQUE_KEYS.has(key) ? above : undefined,
  );
}
