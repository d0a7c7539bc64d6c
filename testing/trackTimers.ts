type Schedulers = Record<'setTimeout' | 'setInterval', (tick: () => void) => NodeJS.Timeout>;

/**
 * Some of the app's timers rightly last as long as its process: a token's refresh, the steps that follow a sign-in.
 * A test file's app has no process to end with, so the function returned ends its timers, and any it sets later.
 */
export function trackTimers(scope: Schedulers): () => void {
  const timers = new Set<NodeJS.Timeout>();
  let hasEnded = false;

  for (const name of ['setTimeout', 'setInterval'] as const) {
    scope[name] = new Proxy(scope[name], {
      apply(schedule, self, args) {
        const timer: NodeJS.Timeout = Reflect.apply(schedule, self, args);
        if (hasEnded) clearTimeout(timer);
        else timers.add(timer);
        return timer;
      },
    });
  }

  return () => {
    hasEnded = true;
    for (const timer of timers) clearTimeout(timer);
    timers.clear();
  };
}
