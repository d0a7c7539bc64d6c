import type { Browser, CDPSession, Page } from '@playwright/test';
import { App } from '@/e2e/support/App';
import { phoneViewport } from '@/e2e/support/chromium';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { exportedApp } from '@/sandbox/host/appSource';
import { createHost } from '@/sandbox/host/createHost';
import { listen } from '@/sandbox/http/listen';
import type { Readings } from './figures';
import { installStopwatch } from './stopwatch';

export interface Visit {
  app: App;
  page: Page;
  sandbox: Sandbox;
  devTools: CDPSession;
  /** Sets the processor to this visit's speed. What only prepares a measurement runs before it. */
  slowDown(): Promise<unknown>;
}

export type Scenario = (visit: Visit) => Promise<Readings>;

export interface Setup {
  /** The folder of a web export. */
  build: string;
  slowdown: number;
}

/** Runs `scenario` with a shop and a browser profile of its own, so that nothing is cached or warm. */
export async function visit(browser: Browser, { build, slowdown }: Setup, scenario: Scenario) {
  const sandbox = createSandbox();
  const { origin, close } = await listen(createHost(sandbox.listener, exportedApp(build)));
  const context = await browser.newContext({ viewport: phoneViewport });
  try {
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await installStopwatch(page);
    const slowDown = () => devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return await scenario({ app: new App(page, origin), page, sandbox, devTools, slowDown });
  } finally {
    await context.close();
    await close();
  }
}
