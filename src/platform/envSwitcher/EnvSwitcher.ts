import * as SecureStore from 'expo-secure-store';
import type { EnvironmentSwitcher } from './types';

const KEY = 'envName';
const builtFor = process.env.EXPO_PUBLIC_BRAND === 'tamsel' ? 'tamsel_dev' : 'qm_dev';

export const EnvSwitcher: EnvironmentSwitcher = {
  // The name is needed while modules load, and the secure store is the one that can be read at once.
  envName: SecureStore.getItem(KEY) ?? builtFor,
  setEnv: (name) => SecureStore.setItemAsync(KEY, name),
};
