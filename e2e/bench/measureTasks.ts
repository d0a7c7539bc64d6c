import type { Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
}

/** All that the page's thread did during `action`. */
export async function tracePage(page: Page, action: () => Promise<unknown>): Promise<TraceEvent[]> {
  const browser = page.context().browser();
  await browser?.startTracing(page, {
    categories: ['disabled-by-default-devtools.timeline', 'devtools.timeline'],
  });
  // The trace holds every thread of the browser; this mark tells which is the page's.
  await page.evaluate(() => console.timeStamp());
  await action();
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser?.stopTracing()));
  const mark = traceEvents.find(({ name }) => name === 'TimeStamp');
  if (!mark) throw new Error('The page is not in the trace');
  return traceEvents.filter(({ pid, tid, ts }) => pid === mark.pid && tid === mark.tid && ts > mark.ts);
}

/** The milliseconds of the longest task that the page ran during `action`. */
export async function longestTask(page: Page, action: () => Promise<unknown>) {
  const tasks = (await tracePage(page, action)).filter(({ name }) => name === 'RunTask');
  return Math.max(...tasks.map(({ dur = 0 }) => dur / 1000));
}
