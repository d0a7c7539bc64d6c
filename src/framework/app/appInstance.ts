import type { QVAppBeta } from './QVAppBeta';

let fulfil: (app: QVAppBeta | undefined) => void;

/**
 * The app once its whole start-up chain has run, or nothing when a step failed. It never rejects.
 * A start-up step must not wait for it.
 */
export const appInstancePromise = new Promise<QVAppBeta | undefined>((resolve) => {
  fulfil = resolve;
});

/** For the entry alone. */
export function provideAppInstance(app: QVAppBeta | undefined): void {
  fulfil(app);
}
