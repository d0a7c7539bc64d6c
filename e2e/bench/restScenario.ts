import { bottomTabs, button } from '@/e2e/support/locators';
import { openShopTab } from '@/e2e/support/shop';
import { signIn } from '@/e2e/support/signIn';
import { tracePage } from './measureTasks';
import type { Scenario } from './visit';

/** Enough for a tab to load and for its motion to start, or to end. */
const STAY_MS = 3000;
/** Longer than two turns of the slowest carousel. */
const REST_MS = 15_000;

/** On each brand a member looks at every tab, and leaves the phone on the shop's, where nothing moves. */
export const rest: Scenario = async ({ app, page, sandbox }) => {
  const sum = { restingDrawing: 0, restingRequests: 0, restingTimers: 0 };
  for (const brand of ['qm', 'tamsel'] as const) {
    await app.launch({ brand });
    await signIn(page);
    await bottomTabs(page).waitFor();
    for (const tab of await bottomTabs(page).getByRole('tab').all()) {
      await tab.click();
      await page.waitForTimeout(STAY_MS);
    }
    await openShopTab(page);
    await button(page, 'Women').waitFor();
    await page.waitForTimeout(STAY_MS);

    const requestsBefore = sandbox.requests.length;
    const events = await tracePage(page, () => page.waitForTimeout(REST_MS));
    const count = (...names: string[]) => events.filter(({ name }) => names.includes(name)).length;
    sum.restingDrawing += count('FireAnimationFrame', 'UpdateLayoutTree', 'Layout', 'Paint');
    sum.restingRequests += sandbox.requests.length - requestsBefore;
    sum.restingTimers += count('TimerFire');
  }
  return sum;
};
