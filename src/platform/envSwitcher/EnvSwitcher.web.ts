/*
 * Takes the environment from the brand in the launch options, and changes it by rewriting the
 * page's address without a reload.
 */
import { launchOptions } from '@/platform/simulator/launchOptions';
import type { EnvironmentSwitcher } from './types';

export const EnvSwitcher: EnvironmentSwitcher = {
  envName: `${launchOptions.brand}_dev`,
  async setEnv(name) {
    const address = new URL(window.location.href);
    // "tamsel_dev" becomes the brand "tamsel", the reverse of how envName is built.
    address.searchParams.set('brand', name.replace(/_dev$/, ''));
    window.history.replaceState(null, '', address);
  },
};
