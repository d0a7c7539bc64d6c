import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { once } from 'es-toolkit/function/once';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { type AppSource, bundledApp, exportedApp } from '@/sandbox/host/appSource';
import { createHost } from '@/sandbox/host/createHost';
import { listen } from '@/sandbox/http/listen';
import { App } from './App';

export { expect };

// BUNDLER_URL runs the journeys on a running `expo start` in place of the exported build.
const { BUNDLER_URL, WEB_BUILD = 'dist/web' } = process.env;
const usualBuild = once(() => (BUNDLER_URL ? bundledApp(BUNDLER_URL) : exportedApp(WEB_BUILD)));

let locatorPrototype: Locator | undefined;

/** Waits two frames, and until nothing lies over the control. What lies under a bar is scrolled clear of it. */
const untilPressable = (control: Element, patience: number) =>
  new Promise<void>((done) => {
    const end = performance.now() + patience;
    let frames = 0;
    const look = () => {
      const { left = 0, top = 0, width = 0, height = 0 } = control.getClientRects()[0] ?? {};
      const inFront = document.elementFromPoint(left + width / 2, top + height / 2);
      const isCovered = control.isConnected && inFront && !control.contains(inFront);
      if (frames++ >= 2 && (!isCovered || performance.now() > end)) return done();
      if (frames === 3) control.scrollIntoView({ block: 'center', inline: 'nearest' });
      requestAnimationFrame(look);
    };
    look();
  });

/** The driver waits for a control to stand still in its own page, and not for the modal that slides a web view in. */
async function untilWebViewRests(control: Locator) {
  const page = await (await control.elementHandle())?.ownerFrame();
  if (page?.parentFrame()) await (await page.frameElement()).hover();
}

/**
 * Presses as a finger does. The browser reports a scroll one frame late, and a press is dropped when its page
 * scrolls, so what the driver scrolls into view first comes to rest. And a control under a spinner is waited for:
 * the driver would try other places on the screen for it, which slides open a row that can be swiped.
 */
function pressLikeAFinger(page: Page) {
  if (locatorPrototype) return;
  locatorPrototype = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { click } = locatorPrototype;
  locatorPrototype.click = async function (this: Locator, options) {
    // Whatever fails here, the click itself reports.
    await this.scrollIntoViewIfNeeded({ timeout: options?.timeout })
      .then(() => untilWebViewRests(this))
      .then(() =>
        this.evaluate(untilPressable, options?.force ? 0 : (options?.timeout ?? 10_000), { timeout: 1000 }),
      )
      .catch(() => undefined);
    await click.call(this, options);
  };
}

export interface JourneyOptions {
  /** Milliseconds by which each of the shop's answers comes late. */
  answerDelay: number;
  /** A build of the app other than the usual one. */
  build: AppSource | undefined;
}

interface Fixtures {
  /** This journey's own shop. */
  sandbox: Sandbox & { origin: string };
  app: App;
}

export const test = base.extend<Fixtures & JourneyOptions>({
  answerDelay: [0, { option: true }],
  build: [undefined, { option: true }],

  sandbox: async ({ context, answerDelay, build }, use) => {
    const sandbox = createSandbox({ answerDelay });
    const { origin, close } = await listen(createHost(sandbox.listener, build ?? usualBuild()));
    await use({ ...sandbox, origin });
    // A page that outlives its shop would only report failed requests.
    for (const page of context.pages()) await page.goto('about:blank');
    await close();
  },

  app: async ({ page, context, sandbox }, use) => {
    pressLikeAFinger(page);
    const problems: string[] = [];
    // Uncaught errors and unhandled rejections both arrive here, from the page and from its frames.
    context.on('weberror', (report) =>
      problems.push(`Uncaught: ${report.error().stack || report.error().message}`),
    );
    context.on('request', (request) => {
      const { protocol, origin, href } = new URL(request.url());
      if (protocol.startsWith('http') && origin !== sandbox.origin)
        problems.push(`Left the machine: ${href}`);
    });
    context.on('response', (response) => {
      if (response.request().resourceType() === 'image' && response.status() >= 400)
        problems.push(`No picture: ${response.url()}`);
    });

    await use(new App(page, sandbox.origin));

    expect(problems).toEqual([]);
  },
});
