import { createEnvironment } from './createEnvironment';
import { sandboxSettings, sandboxUpdates } from './sandbox';
import type { BrandPrefix, Environment, EnvironmentTableOfBuild } from './types';

/** It hides no environment, which is what lets the developer menu show. */
function sandboxEnvironment(brand: BrandPrefix): Environment {
  const { app } = createEnvironment(`${brand}_dev`, brand, sandboxSettings);
  return {
    app: { ...app, hiddenEnvs: [] },
    codepush: { ios: sandboxUpdates('ios'), android: sandboxUpdates('android') },
  };
}

export const environmentTable: EnvironmentTableOfBuild = () => ({
  qm_dev: sandboxEnvironment('qm'),
  tamsel_dev: sandboxEnvironment('tamsel'),
});
