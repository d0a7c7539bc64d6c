import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/events/createEmitter';

let endedSessions = 0;
const ends = createEmitter();

/** Names the session of whoever shops. It changes when a member's session ends, and not when a guest signs in. */
export const getSessionId = (): number => endedSessions;

/** Called at the very moment at which a member is a guest, or somebody else, to the eye. */
export function endSession(): void {
  endedSessions += 1;
  ends.emit();
}

export const useSessionId = (): number => useSyncExternalStore(ends.subscribe, getSessionId);
