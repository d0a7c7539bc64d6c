import { expect, type Page } from '@playwright/test';
import type { VendorCall } from '@/platform/vendors/recording';

declare const simulator: {
  vendorCalls(vendor: string, method?: string): VendorCall[];
  sendVendorEvent(vendor: string, name: string, payload: unknown): void;
  stageVendorAnswer(vendor: string, method: string, answer: unknown): void;
  setAppState(status: 'background' | 'active'): void;
};

export interface Launch {
  brand?: 'qm' | 'tamsel';
  os?: 'ios' | 'android';
  /** The link that the app is opened with. */
  link?: string;
  /** A new installation: onboarding is ahead and no permission is settled. Else a guest who has been here before. */
  firstRun?: boolean;
  /** Plays the four seconds of the For You splash, which are otherwise left out. */
  intro?: boolean;
}

const RETURNING_GUEST = {
  'storage:FTUE': 'true',
  'storage:hideFirstSwipeAnimation': 'true',
  'permission:tracking': 'granted',
  'permission:notifications': 'granted',
};

/** The app on one phone, driven as its operating system would. */
export class App {
  private launched: Launch = {};

  constructor(
    readonly page: Page,
    readonly origin: string,
  ) {}

  async launch({ brand = 'qm', os = 'ios', link, firstRun, intro }: Launch = {}) {
    this.launched = { brand, os, firstRun };
    if (!firstRun) {
      await this.page.addInitScript(
        ({ brand, stored }) => {
          if (window !== window.top || location.origin === 'null') return;
          for (const [key, value] of Object.entries(stored)) localStorage[`${brand}:${key}`] ??= value;
        },
        { brand, stored: RETURNING_GUEST },
      );
    }
    const choices = new URLSearchParams({ brand, os, intro: intro ? 'on' : 'off', ...(link && { link }) });
    await this.page.goto(`${this.origin}/app?${choices}`);
    await expect(this.page.locator('#root > *').first()).toBeAttached();
  }

  /** Quits the app and starts it again; what it stored stays. */
  restart() {
    return this.launch(this.launched);
  }

  /** The shopper looks at another app for a moment. */
  async leaveAndReturn() {
    await this.page.evaluate(() => simulator.setAppState('background'));
    await this.page.evaluate(() => simulator.setAppState('active'));
  }

  /** Hands a link to the running app. */
  async openLink(url: string) {
    await this.page.evaluate((url) => window.postMessage({ type: 'open-url', url }, location.origin), url);
  }

  /** What a vendor's SDK has been sent since the app started. */
  vendorCalls(vendor: string, method?: string) {
    return this.page.evaluate(({ vendor, method }) => simulator.vendorCalls(vendor, method), {
      vendor,
      method,
    });
  }

  /** Sets what a vendor's SDK answers from now on. */
  async stageVendorAnswer(vendor: string, method: string, answer: unknown) {
    await this.page.evaluate((staged) => simulator.stageVendorAnswer(...staged), [
      vendor,
      method,
      answer,
    ] as const);
  }

  /** Plays a vendor's SDK telling the app something. */
  async sendVendorEvent(vendor: string, name: string, payload: unknown) {
    await this.page.evaluate((event) => simulator.sendVendorEvent(...event), [
      vendor,
      name,
      payload,
    ] as const);
  }
}
