import { isEmpty } from '@/platform/utils/isEmpty';

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Counts non-enumerable properties too, so a list is never empty. */
export const isEmptyObj = (object: object): boolean => Object.getOwnPropertyNames(object).length === 0;

/** Keeps the texts, lists and objects that have content. Numbers and booleans are dropped as well. */
export function removeEmptyKeys<T extends object>(object: T): Partial<T> {
  const kept: Partial<T> = { ...object };
  for (const key in kept) {
    if (isEmpty(kept[key])) delete kept[key];
  }
  return kept;
}

const isBlank = (value: unknown): boolean =>
  value === '' ||
  value === null ||
  value === undefined ||
  (isObject(value) && Object.keys(value).length === 0);

/** Whether this is an object with nothing filled in. Zero and false count as filled in. */
export const isObjectKeysEmpty = (value: unknown): boolean =>
  isObject(value) && Object.values(value).every(isBlank);
