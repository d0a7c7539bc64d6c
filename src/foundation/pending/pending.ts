import type { PropsWithChildren, ReactNode } from 'react';

/** The features that other code already calls into and that are not built yet. */
export type PendingFeature = 'developerTools';

class NotAvailableError extends Error {
  constructor(readonly feature: PendingFeature) {
    super(`The feature "${feature}" is not available`);
    this.name = 'NotAvailableError';
  }
}

/** Stands in for a component: it draws nothing. */
export function pendingComponent<Props extends object = object>(
  feature: PendingFeature,
): (props: Props) => null {
  return Object.assign(() => null, { displayName: `Pending(${feature})` });
}

/** Stands in for a component that goes around others: it draws only them. */
export function pendingWrapper<Props extends object = object>(
  feature: PendingFeature,
): (props: PropsWithChildren<Props>) => ReactNode {
  return Object.assign(({ children }: PropsWithChildren) => children, { displayName: `Pending(${feature})` });
}

/** Stands in for a call whose outcome matters: it always rejects. */
export function pendingCall(feature: PendingFeature): (...args: unknown[]) => Promise<never> {
  return () => Promise.reject(new NotAvailableError(feature));
}

/** Stands in for a call whose outcome nobody reads: it does nothing. */
export function pendingEffect(_feature: PendingFeature): (...args: unknown[]) => void {
  return () => undefined;
}
