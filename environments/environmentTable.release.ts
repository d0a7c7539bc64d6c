import { createEnvironment } from './createEnvironment';
import { readSettings } from './settings';
import type { EnvironmentTable } from './types';

// app.config.ts gathers the build's settings into this one variable, which the bundler writes into the code.
const settings = readSettings(JSON.parse(process.env.EXPO_PUBLIC_RELEASE_SETTINGS ?? '{}'));

export const environmentTable: EnvironmentTable = {
  ru_vizad: createEnvironment('ru_vizad', 'qm', settings),
};
