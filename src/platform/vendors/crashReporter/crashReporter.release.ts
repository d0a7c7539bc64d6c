/*
 * Accepts the crash reporter's setup call and does nothing with it.
 */
import { ignored } from '@/platform/vendors/unlinked';
import type { CrashReporter } from './types';

export const crashReporter: CrashReporter = { init: ignored };
