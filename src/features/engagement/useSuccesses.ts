import { type UseQueryOptions, type UseQueryResult, useQueries } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';

const successesOf = <Answer>(reads: UseQueryResult<Answer>[]): Answer[] | undefined =>
  reads.every(({ isFetched }) => isFetched) ? compact(reads.map(({ data }) => data)) : undefined;

/** The answers that could be had, once all have been asked for. One that failed joins them when the connection returns. */
export const useSuccesses = <Answer>(queries: UseQueryOptions<Answer>[]) =>
  useQueries({ queries, combine: successesOf<Answer> });
