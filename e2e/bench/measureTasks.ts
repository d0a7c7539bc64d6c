import type { Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  dur?: number;
}

/** The milliseconds of every task that the page ran during `action`. */
export async function measureTasks(page: Page, action: () => Promise<unknown>): Promise<number[]> {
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
    .map(({ dur = 0 }) => dur / 1000);
}
