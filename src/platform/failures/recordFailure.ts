import { exposeControls } from '@/platform/simulator/exposeControls';

export interface Failure {
  id: number;
  time: Date;
  error: unknown;
}

const MAX_FAILURES = 50;

const failures: Failure[] = [];
let count = 0;

/**
 * Where an error ends that nobody is told of: `request.catch(recordFailure)`. The developer menu shows the latest.
 * A release records nothing.
 */
export function recordFailure(error: unknown): undefined {
  // One error can pass several catches on its way up.
  if (error instanceof Error && failures.some((failure) => failure.error === error)) return;
  failures.unshift({ id: ++count, time: new Date(), error });
  if (failures.length > MAX_FAILURES) failures.pop();
}

/** The newest first. */
export const recentFailures = (): readonly Failure[] => failures;

exposeControls({ recentFailures });
