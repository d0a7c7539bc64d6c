import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import type { AppConfig } from './types';

export function getVersion({ version = '' }: Pick<AppConfig, 'version'>): string {
  return `${version}\nenv:${EnvSwitcher.envName || 'prod'}`;
}
