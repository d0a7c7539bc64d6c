import type { Failure } from '@/sandbox/http/breakages';
import { holdTheClock } from './settle';

const FAILURES: Record<string, Failure> = {
  'a dropped connection': 'drop',
  'a lost answer': 'lose-answer',
  'a proxy’s answer': { status: 200, body: { error: 'Blocked' } },
  'a server error': { status: 500 },
};

/** Runs the tests once for each way in which a request can break. */
export function underEachFailure(...defineTests: ((failure: Failure) => void)[]): void {
  beforeAll(holdTheClock);
  describe.each(Object.entries(FAILURES))('under %s', (_name, failure) => {
    for (const define of defineTests) define(failure);
  });
}

/** Runs the tests, which are of what is paid, while the network sends a request twice. */
export function underRepeats(...defineTests: ((failure: Failure) => void)[]): void {
  beforeAll(holdTheClock);
  describe('under a repeated request', () => {
    for (const define of defineTests) define('repeat');
  });
}
