import type { Locator, Page } from '@playwright/test';

/** An element that is in the page once the real content is, even while a loader covers it. */
export interface Content {
  selector: string;
  text?: string;
}

/** In the page as `stopwatch`. */
export interface Stopwatch {
  lastPress: number;
  /** The time of the first frame that holds `content`. Rejects when none does for a minute. */
  drawn(content: Content): Promise<number>;
}

declare const stopwatch: Stopwatch;

/** Call before the launch. All times are the page's own, so the driver's delays are not in them. */
export function installStopwatch(page: Page) {
  return page.addInitScript(() => {
    const watch: Stopwatch = {
      lastPress: 0,
      async drawn({ selector, text = '' }) {
        const deadline = performance.now() + 60_000;
        do {
          if (performance.now() > deadline) throw new Error(`Never drawn: ${selector} ${text}`);
          await new Promise(requestAnimationFrame);
        } while (![...document.querySelectorAll(selector)].some((found) => found.textContent.includes(text)));
        // A task that is queued in a frame runs once that frame has been laid out and painted.
        await new Promise((resolve) => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = resolve;
          port2.postMessage(null);
        });
        return performance.now();
      },
    };
    addEventListener('pointerup', ({ timeStamp }) => Object.assign(watch, { lastPress: timeStamp }), true);
    Object.assign(window, { stopwatch: watch });
  });
}

/** Milliseconds from the finger leaving `button` to the first frame that holds `content`. */
export async function timePress(button: Locator, content: Content) {
  const page = button.page();
  // A trial waits for loaders and entrances, which would otherwise run beside the stopwatch.
  await button.click({ trial: true });
  const [elapsed] = await Promise.all([
    page.evaluate(async (content) => (await stopwatch.drawn(content)) - stopwatch.lastPress, content),
    button.click(),
  ]);
  return elapsed;
}

declare const launchTime: Promise<number>;

/** Milliseconds from asking for the page to the first frame that holds `content`, with `tab` pressed as soon as it shows. */
export async function timeLaunch(page: Page, launch: () => Promise<void>, tab: Content, content: Content) {
  await page.addInitScript(
    ({ tab, content }) => {
      const launchTime = new Promise(requestAnimationFrame).then(async () => {
        await stopwatch.drawn(tab);
        document.querySelector<HTMLElement>(tab.selector)?.click();
        return stopwatch.drawn(content);
      });
      Object.assign(window, { launchTime });
    },
    { tab, content },
  );
  await launch();
  return page.evaluate(() => launchTime);
}
