import type { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { createEmitter } from '@/platform/events/createEmitter';

/** Tells a screen that is up already that a link has left a flag for it in storage. */
export const linkFlags = createEmitter<AsyncStorageKeys>();

/** What a flag holds until its screen has acted on it. */
export const FLAG_RAISED = 'deeplinked';
