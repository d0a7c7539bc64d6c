/*
 * Holds each brand's app version, which createEnvironment copies into the configuration.
 */
import type { BrandPrefix } from './types';

export const versionControl: Record<BrandPrefix, string> = { qm: '2.15.9', tamsel: '8.1.1' };
