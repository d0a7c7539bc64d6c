/*
 * Leaves the update module undefined, so callers must allow for that.
 */
import type { UpdateModule } from './types';

export const CodePush: UpdateModule | undefined = undefined;
