import type { Dispatch } from 'redux';
import { endSession, getSessionId } from '@/framework/session/session';

let signIns = 0;
let memberId: string | undefined;

/** To be called at the press. Gives a test of whether another sign-in has begun since, which is the one that counts. */
export function beginSignIn(): () => boolean {
  signIns += 1;
  const own = signIns;
  return () => signIns !== own;
}

/** Tells whether this customer's session is yet to begin, and counts it as begun. */
export function takeUpSession(customerId: string): boolean {
  const isNew = memberId !== customerId;
  memberId = customerId;
  return isNew;
}

export function endMemberSession(): void {
  memberId = undefined;
  endSession();
}

/** Gives a test of whether the member who is signed in now has signed out since. */
export function watchForSignOut(): () => boolean {
  const before = getSessionId();
  return () => getSessionId() !== before;
}

/** A dispatch that goes quiet at the next sign-out, so that a late answer never reaches the next shopper. */
export function untilSignOut(dispatch: Dispatch): Dispatch {
  const hasSignedOut = watchForSignOut();
  return (action) => (hasSignedOut() ? action : dispatch(action));
}
