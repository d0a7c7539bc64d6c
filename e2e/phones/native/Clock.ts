import { setImmediate as nextTurn } from 'node:timers/promises';

interface Timer {
  run: () => void;
  at: number;
  every?: number;
}

/** Work that React has put off. It gives what is left to do, when there is more. */
type Task = (didTimeout: boolean) => unknown;

/** The phone's time. It passes only in `advance`, and stands still while real work, such as a request, is done. */
export class Clock {
  /** Milliseconds since the launch. */
  elapsed = 0;
  private readonly launchedAt = Date.now();
  private readonly timers = new Map<number, Timer>();
  private readonly work = new Set<Promise<unknown>>();
  private lastId = 0;

  constructor(private readonly onUncaught: (error: unknown) => void) {}

  readonly now = () => this.launchedAt + this.elapsed;

  readonly later = (run: () => void, ms = 0, every?: number): number => {
    this.timers.set(++this.lastId, { run, at: this.elapsed + Math.max(0, Number(ms) || 0), every });
    return this.lastId;
  };

  readonly cancel = (id: number) => void this.timers.delete(id);

  /** Runs the app's code as the phone would: what it throws is reported, and life goes on. */
  readonly guard = (run: () => void) => {
    try {
      run();
    } catch (error) {
      this.onUncaught(error);
    }
  };

  /** Holds the time until `promise` has settled. */
  waitFor<T>(promise: Promise<T>): Promise<T> {
    const settled: Promise<unknown> = Promise.allSettled([promise]).then(() => this.work.delete(settled));
    this.work.add(settled);
    return promise;
  }

  async advance(ms: number) {
    const end = this.elapsed + ms;
    for (;;) {
      await nextTurn();
      if (this.work.size > 0) await Promise.all(this.work);
      else if (!this.runNextTimer(end)) break;
    }
    this.elapsed = end;
  }

  private runNextTimer(end: number): boolean {
    const [due] = [...this.timers].filter(([, { at }]) => at <= end).sort(([, a], [, b]) => a.at - b.at);
    if (!due) return false;
    const [id, timer] = due;
    this.elapsed = Math.max(this.elapsed, timer.at);
    if (timer.every) timer.at += timer.every;
    else this.timers.delete(id);
    this.guard(timer.run);
    return true;
  }

  /** React's tasks, each of which is one of the script's own, as on a phone. */
  private readonly scheduler = {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_scheduleCallback: (_priority: number, task: Task) => this.later(() => this.runTask(task)),
    unstable_cancelCallback: this.cancel,
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => this.elapsed,
  };

  private runTask(task: Task) {
    const rest = task(false);
    if (typeof rest === 'function') this.later(() => this.runTask(rest as Task));
  }

  /** The timer functions that React Native's runtime installs. */
  globals() {
    type Callback = (...args: unknown[]) => void;
    return {
      setTimeout: (run: Callback, ms?: number, ...args: unknown[]) => this.later(() => run(...args), ms),
      setInterval: (run: Callback, ms = 1) => this.later(run, ms, Math.max(1, ms)),
      requestAnimationFrame: (run: Callback) => this.later(() => run(this.elapsed), 16),
      clearTimeout: this.cancel,
      clearInterval: this.cancel,
      cancelAnimationFrame: this.cancel,
      nativePerformanceNow: () => this.elapsed,
      nativeRuntimeScheduler: this.scheduler,
    };
  }
}
