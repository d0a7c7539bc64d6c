import { chunk } from 'es-toolkit/array/chunk';

export const getElementsByNumberGroup = <T>(list: readonly T[], size: number): T[][] => chunk(list, size);

export const isOdd = (value: number): boolean => value % 2 !== 0;
