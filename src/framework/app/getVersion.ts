/*
 * Builds the version text, one part to a line: the configured version, the running update's label
 * if there is one, and the environment, with 'prod' for an empty name.
 */
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getRunningUpdate } from '@/platform/vendors/codePush/getRunningUpdate';
import type { AppConfig } from './types';

export async function getVersion({ version = '' }: Pick<AppConfig, 'version'>): Promise<string> {
  const update = await getRunningUpdate().catch(recordFailure);
  const lines = update ? [version, update.label] : [version];
  return [...lines, `env:${EnvSwitcher.envName || 'prod'}`].join('\n');
}
