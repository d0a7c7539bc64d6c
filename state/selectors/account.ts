/*
 * Reads the signed-in customer from the state, where no account gives null, an undefined id and
 * false.
 */
import type { AppState } from '@/state/types';

export const getAccount = (state: AppState) => state.account.data?.value ?? null;

export const getCustomerId = (state: AppState) => getAccount(state)?.customerId;

export const getIsEmployee = (state: AppState) => Boolean(getAccount(state)?.c_activeEmployee);
