import type { Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  dur?: number;
  tdur?: number;
}

/** In milliseconds. */
export interface Task {
  elapsed: number;
  /** Which a busy machine does not stretch. */
  processorTime: number;
}

/** Every task that the page ran during `action`. */
export async function measureTasks(page: Page, action: () => Promise<unknown>): Promise<Task[]> {
  const browser = page.context().browser();
  await browser?.startTracing(page, {
    categories: ['disabled-by-default-devtools.timeline', 'devtools.timeline'],
  });
  // The trace holds every thread of the browser; this frame tells which is the page's.
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await action();
  const trace: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser?.stopTracing()));
  const pageThread = trace.traceEvents.find(({ name }) => name === 'FireAnimationFrame');
  return trace.traceEvents
    .filter(({ name, pid, tid }) => name === 'RunTask' && pid === pageThread?.pid && tid === pageThread.tid)
    .map(({ dur = 0, tdur = 0 }) => ({ elapsed: dur / 1000, processorTime: tdur / 1000 }));
}
