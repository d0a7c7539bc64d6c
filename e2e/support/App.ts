import { expect, type Page } from '@playwright/test';

export interface Launch {
  brand?: 'qm' | 'tamsel';
  os?: 'ios' | 'android';
  /** The link that the app is opened with. */
  link?: string;
}

/** The app on one phone, driven as its operating system would. */
export class App {
  private launched: Launch = {};

  constructor(
    readonly page: Page,
    readonly origin: string,
  ) {}

  async launch({ brand = 'qm', os = 'ios', link }: Launch = {}) {
    this.launched = { brand, os };
    await this.page.goto(`${this.origin}/app?${new URLSearchParams({ brand, os, ...(link && { link }) })}`);
    await expect(this.page.locator('#root > *').first()).toBeAttached();
  }

  /** Quits the app and starts it again; what it stored stays. */
  restart() {
    return this.launch(this.launched);
  }

  /** Hands a link to the running app. */
  async openLink(url: string) {
    await this.page.evaluate((url) => window.postMessage({ type: 'open-url', url }, location.origin), url);
  }
}
