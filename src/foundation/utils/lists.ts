import { chunk } from 'es-toolkit/array/chunk';

/** A list's `keyExtractor` that reads the (dotted) path of each item and falls back to its index. */
export const setKeyExtractor =
  (path: string) =>
  (item: unknown, index: number): string =>
    path.split('.').reduce((value, name) => Object(value)[name], Object(item)) ?? String(index);

export const getElementsByNumberGroup = <T>(list: readonly T[], size: number): T[][] => chunk(list, size);

export const isOdd = (value: number): boolean => value % 2 !== 0;
