import { createQueue } from '@/platform/utils/createQueue';

/** Runs jobs strictly one at a time, first in, first out. A failed job fails only its own caller. */
export const storageQueue = { enqueue: createQueue() };
