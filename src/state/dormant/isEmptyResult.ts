/*
 * Null, 0 and an empty string count as values here.
 */
import type { APIResult } from '@/state/types';

export const isEmptyResult = ({ loading, value, error }: APIResult<unknown>) =>
  !loading && value === undefined && error === undefined;
