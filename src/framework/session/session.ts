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

/** Calls `listener` at each end of a member's session, before any screen has started afresh. */
export const onSessionEnd = ends.subscribe;

export const useSessionId = (): number => useSyncExternalStore(ends.subscribe, getSessionId);

/** What the member had asked for is not done, and not told, once another shops. */
export class SignedOutError extends Error {}

/** Whether a failure is nobody's any more. */
export const hasSignedOut = (error: unknown): boolean =>
  error instanceof SignedOutError || (error instanceof Error && error.cause instanceof SignedOutError);

/** Gives a check that throws once the session of whoever shops now has ended. */
export function holdSession(): () => void {
  const held = endedSessions;
  return () => {
    if (endedSessions !== held) throw new SignedOutError('The member has signed out');
  };
}

/** Gives the answer, or the failure, to the shopper who asked: when their session has ended meanwhile, it is nobody's. */
export const withinSession = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  answer.finally(holdSession());
