import chunk from 'lodash/chunk';
import get from 'lodash/get';

/** A list's `keyExtractor` that reads the (dotted) path of each item and falls back to its index. */
export const setKeyExtractor =
  (path: string) =>
  (item: unknown, index: number): string =>
    get(item, path) ?? String(index);

export const getElementsByNumberGroup = <T>(list: readonly T[], size: number): T[][] => chunk(list, size);

export const isOdd = (value: number): boolean => value % 2 !== 0;
