import { act } from 'react';

declare const IS_REACT_ACT_ENVIRONMENT: boolean | undefined;

type Tick = (...args: unknown[]) => void;

const inAct =
  (tick: Tick): Tick =>
  (...args) => {
    // The flag is off while the testing library waits, when React expects no `act`.
    if (typeof IS_REACT_ACT_ENVIRONMENT === 'undefined' || !IS_REACT_ACT_ENVIRONMENT) tick(...args);
    else act(() => void tick(...args));
  };

/**
 * A real timer, and so an animation frame, fires at a moment that no test chooses and none can wrap.
 * React still warns of what a test can: an answer that it did not wait for, an event or a store change
 * outside `act`, and fake timers advanced outside it.
 */
export function actOnRealTimers(): void {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const schedule = new Proxy(globalThis[name], {
      apply: (original, self, [tick, ...rest]) => Reflect.apply(original, self, [inAct(tick), ...rest]),
    });
    Object.assign(globalThis, { [name]: schedule });
  }
}
