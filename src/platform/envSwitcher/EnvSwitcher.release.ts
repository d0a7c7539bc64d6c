/*
 * Holds one fixed environment and rejects a request for another.
 */
import type { EnvironmentSwitcher } from './types';

export const EnvSwitcher: EnvironmentSwitcher = {
  envName: 'ru_vizad',
  setEnv: () => Promise.reject(new Error('A release build holds only one environment.')),
};
