import { environmentTable } from '@/environments/environmentTable';
import { buildSettings } from '@/platform/buildSettings/buildSettings';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { loadEnvironments } from './environmentRegistry';

/** The running environment, and all that this build holds. Changing environment takes a restart. */
export const { env, envs } = loadEnvironments(environmentTable(buildSettings), EnvSwitcher.envName);
