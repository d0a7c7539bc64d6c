import type { FaultDocument } from '@/commerce/wire/common';
import { responseOf } from '@/platform/http/HttpClient';

/** The backend's fault document, when the failure is an answer that carries one. */
export const faultOf = (error: unknown): FaultDocument['fault'] =>
  responseOf<FaultDocument | null>(error)?.data?.fault;

/** An answer that says nothing about the request: it may well go through in a moment. */
export const isPassingFailure = (status: number): boolean => status === 429 || status >= 500;

/** How data sources other than Commerce Cloud say that they have no such thing. */
export class MissingError extends Error {}

/** Whether the backend answered and turned the request down. An outage says nothing about the request. */
export function isRefusal(error: unknown): boolean {
  if (error instanceof MissingError) return true;
  const status = responseOf(error)?.status;
  return status !== undefined && !isPassingFailure(status) && faultOf(error) !== undefined;
}

/** A change of a bag's line that is gone has an answer of its own, and is no 404. */
const isLineGone = (error: unknown): boolean => faultOf(error)?.type === 'InvalidProductItemIdException';

/** Whether the backend answered that it has no such thing. */
export const isMissing = (error: unknown): boolean =>
  error instanceof MissingError ||
  (isRefusal(error) && (responseOf(error)?.status === 404 || isLineGone(error)));

/** Whether another change to the same thing is still under way. */
export const isConcurrentChange = (error: unknown): boolean =>
  responseOf(error)?.status === 409 && faultOf(error)?.type === 'ConcurrentModificationException';

/** Whether the basket has been ordered or given up. */
export const isBasketGone = (error: unknown): boolean => faultOf(error)?.type === 'BasketNotFoundException';

/** Whether the backend answered that the token is not, or no longer, good. */
export const isTokenRefused = (error: unknown): boolean => responseOf(error)?.status === 401;

/** Whether a thing exists that could not be read: it does not, or nobody can tell, as after an outage or a refused token. */
export const existsDespite = (error: unknown): false | undefined =>
  isMissing(error) || (error instanceof Error && isMissing(error.cause)) ? false : undefined;

export function wrapFailure(cause: unknown): Error {
  return new Error(String(cause), { cause });
}

/** Runs the operation, and fails with a plain error that holds the text of whatever went wrong. */
export async function withPlainFailure<T>(operation: () => Promise<T>): Promise<T> {
  try {
    return await operation();
  } catch (error) {
    throw wrapFailure(error);
  }
}

/** A guest has no account that could be read. */
export class NoMemberError extends Error {}

/** Whether an account could not be read because nobody is signed in, which is no fault. */
export const lacksMember = (error: unknown): boolean =>
  error instanceof Error && error.cause instanceof NoMemberError;

/** The request never reached the service, or the service did not answer: not in time, or only with an outage. */
export class NoAnswerError extends Error {
  constructor(cause: unknown) {
    // Worded alike for a time-out, since the offline toast looks for "network".
    super('Network request failed', { cause });
  }
}

/** The shop has made an order of the bag, which came to nothing. The bag is still there. */
export class OrderFailedError extends Error {}

/** The bag has gone with the order that failed. */
export class BagLostError extends Error {}

/** An order was sent, and there is no telling whether it was placed. */
export class UnsettledOrderError extends Error {
  constructor(cause: unknown) {
    super('The order may have been placed', { cause });
  }
}
