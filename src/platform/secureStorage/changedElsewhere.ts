import { createEmitter } from '@/platform/events/createEmitter';

/** Another of the browser's tabs has changed the secure store. A phone has only one app to change it. */
export const changedElsewhere = createEmitter();
