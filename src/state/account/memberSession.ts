import { endSession } from '@/framework/session/session';
import { latestCounts } from '@/platform/utils/latestCounts';

/** To be called at the press. Tells whether another sign-in has begun since. */
export const beginSignIn = latestCounts();

let memberId: string | undefined;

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
