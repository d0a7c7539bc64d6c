/*
 * Records the crash reporter's setup call without starting any reporting.
 */
import { recordingSdk } from '@/platform/vendors/recording';
import type { CrashReporter } from './types';

export const crashReporter = recordingSdk<CrashReporter>('crashReporter', { init() {} });
