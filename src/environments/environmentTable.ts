import { createEnvironment } from './createEnvironment';
import { sandboxSettings, sandboxUpdates, tamselSandboxSettings } from './sandbox';
import type { Settings } from './settings';
import type { BrandPrefix, Environment, EnvironmentTableOfBuild } from './types';

/** The sandbox's environments hide none from the switcher, which is what lets the developer menu show. */
function sandboxEnvironment(brand: BrandPrefix, settings: Settings): Environment {
  const { app } = createEnvironment(`${brand}_dev`, brand, settings);
  return {
    app: { ...app, hiddenEnvs: [] },
    codepush: { ios: sandboxUpdates('ios'), android: sandboxUpdates('android') },
  };
}

export const environmentTable: EnvironmentTableOfBuild = () => ({
  qm_dev: sandboxEnvironment('qm', sandboxSettings),
  tamsel_dev: sandboxEnvironment('tamsel', tamselSandboxSettings),
});
