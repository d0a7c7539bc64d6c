/*
 * Decides whether the developer menu is offered: the native flag must be exactly the text 'true',
 * and the running environment must be a known one that isn't hidden.
 */
import { env, envs } from '@/framework/env/env';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';

/** The names of the build's environments, in the registry's order. */
export const environmentsOtherThan = (hiddenEnvs: readonly string[] = []) =>
  Object.keys(envs).filter((name) => !hiddenEnvs.includes(name));

export const shouldShowDevMenu = (): boolean =>
  NativeConstants.ShowDevMenu === 'true' &&
  environmentsOtherThan(env.app.hiddenEnvs).includes(EnvSwitcher.envName);
