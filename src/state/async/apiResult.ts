/*
 * Builds the states that a slice keeps for one request. The four makers start afresh, so an old
 * value or error does not survive them.
 */
import type { APIResult } from '@/state/types';
import type { StoreAction } from './types';

export const emptyAPIResult = () => ({ loading: false });

export const loadingAPIResult = () => ({ loading: true });

export const successAPIResult = <Value>(value: Value): APIResult<Value> => ({ loading: false, value });

export const errorAPIResult = (error: unknown) => ({ loading: false, error });

/**
 * Gives a copy without the error; the value and the loading flag stay.
 */
export const clearErrorResult = <Result extends { error?: unknown }>({ error: _, ...rest }: Result) => rest;

/** Null counts as a value. */
export const isSuccessAction = ({ value }: StoreAction) => value !== undefined;
