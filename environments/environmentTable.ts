/*
 * Gives both brands a development environment, built from the same sandbox settings and keyed by
 * its name.
 */
import { createEnvironment } from './createEnvironment';
import { sandboxSettings } from './sandbox';
import type { EnvironmentTable } from './types';

export const environmentTable: EnvironmentTable = {
  qm_dev: createEnvironment('qm_dev', 'qm', sandboxSettings),
  tamsel_dev: createEnvironment('tamsel_dev', 'tamsel', sandboxSettings),
};
