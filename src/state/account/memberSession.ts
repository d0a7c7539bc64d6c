import { endSession } from '@/framework/session/session';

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
