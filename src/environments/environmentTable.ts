import { createEnvironment } from './createEnvironment';
import { sandboxSettings } from './sandbox';
import type { EnvironmentTableOfBuild } from './types';

export const environmentTable: EnvironmentTableOfBuild = () => ({
  qm_dev: createEnvironment('qm_dev', 'qm', sandboxSettings),
  tamsel_dev: createEnvironment('tamsel_dev', 'tamsel', sandboxSettings),
});
