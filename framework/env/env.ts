import { environmentTable } from '@/environments/environmentTable';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { loadEnvironments } from './environmentRegistry';

/** The running environment, and all that this build holds. Changing environment takes a restart. */
export const { env, envs } = loadEnvironments(environmentTable, EnvSwitcher.envName);
