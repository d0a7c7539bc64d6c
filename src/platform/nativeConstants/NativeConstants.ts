/*
 * Switches the developer menu on and supplies a fixed token.
 */
import type { BuildConstants } from './types';

export const NativeConstants: BuildConstants = {
  ShowDevMenu: 'true',
  AppCenterToken: 'sandbox-update-token',
};
