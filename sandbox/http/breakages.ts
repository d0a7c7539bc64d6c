import type { LoggedRequest } from './requestLog';

/** Text that "METHOD /path?query" contains, a pattern that it matches, or any test of the request. */
export type RequestMatcher = string | RegExp | ((request: LoggedRequest) => boolean);

export type Failure =
  /** The backend refuses without acting. */
  | { status: number; body?: unknown; headers?: Record<string, string> }
  /** The connection drops before the backend hears of the request. */
  | 'drop'
  /** The backend acts, and the connection drops before its answer arrives. */
  | 'lose-answer'
  /** The network sends the request twice, as when its connection breaks, and gives the second answer. */
  | 'repeat'
  /** The backend acts at once, but its answer waits until the breakage is mended. */
  | 'late-answer'
  /** A gateway answers 200 with a page of its own, and the backend hears nothing. */
  | 'not-json'
  /** The request waits until its breakage is mended, then goes through. */
  | 'stall';

export interface BreakageOptions {
  /** How many matching requests to break: one, unless given. `Infinity` breaks them until mended. */
  times?: number;
  /** How many matching requests to let through first. */
  skip?: number;
}

export interface Breakage {
  /** Resolves when the first request has run into it. */
  reached: Promise<void>;
  /** Breaks no more requests, and lets stalled ones go on. */
  mend(): void;
}

function matches(matcher: RequestMatcher, request: LoggedRequest): boolean {
  if (typeof matcher === 'function') return matcher(request);
  const line = `${request.method} ${request.url}`;
  return typeof matcher === 'string' ? line.includes(matcher) : matcher.test(line);
}

function signal() {
  let fire = () => {};
  const fired = new Promise<void>((resolve) => {
    fire = resolve;
  });
  return { fire, fired };
}

export function createBreakages() {
  const traps: ((request: LoggedRequest) => { failure: Failure; mended: Promise<void> } | undefined)[] = [];

  return {
    add(matcher: RequestMatcher, failure: Failure, { times = 1, skip = 0 }: BreakageOptions = {}): Breakage {
      const reached = signal();
      const mended = signal();
      let toSkip = skip;
      let toBreak = times;

      traps.push((request) => {
        if (toBreak <= 0 || !matches(matcher, request) || toSkip-- > 0) return undefined;
        toBreak -= 1;
        reached.fire();
        return { failure, mended: mended.fired };
      });

      return {
        reached: reached.fired,
        mend() {
          toBreak = 0;
          mended.fire();
        },
      };
    },

    /** What is to go wrong with this request, if anything. */
    springOn(request: LoggedRequest) {
      for (const trap of traps) {
        const sprung = trap(request);
        if (sprung) return sprung;
      }
      return undefined;
    },
  };
}
