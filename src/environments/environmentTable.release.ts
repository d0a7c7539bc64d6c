/*
 * Builds the single release environment from the build's settings, and throws when a required one
 * is missing.
 */
import { createEnvironment } from './createEnvironment';
import { readSettings } from './settings';
import type { EnvironmentTableOfBuild } from './types';

export const environmentTable: EnvironmentTableOfBuild = (buildSettings) => ({
  ru_vizad: createEnvironment('ru_vizad', 'qm', readSettings(buildSettings)),
});
