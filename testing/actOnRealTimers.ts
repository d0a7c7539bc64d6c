import React from 'react';

type Tick = (...args: unknown[]) => void;

const internals = Reflect.get(React, '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE');

/** None is needed while the testing library waits, when the flag is off, nor in an open `act`, which a second would cut short. */
const needsAct = () => Reflect.get(globalThis, 'IS_REACT_ACT_ENVIRONMENT') && internals.actQueue === null;

const inAct =
  (tick: Tick): Tick =>
  (...args) => {
    if (needsAct()) React.act(() => void tick(...args));
    else tick(...args);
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
