import chunk from 'lodash/chunk';
import { appLink } from '@/e2e/support/appLink';
import { bottomTabs, button } from '@/e2e/support/locators';
import { type Brand, EMPTY, routeSamples } from '@/e2e/support/routeSamples';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { wordsOn } from '@/e2e/support/wordsOn';
import type { Failure } from '@/sandbox/http/breakages';
import type { LoggedRequest } from '@/sandbox/http/requestLog';

const ROUTES_PER_JOURNEY = 8;
const FAILURES: Failure[] = [{ status: 503 }, 'drop', 'stall'];

/** What screens read, but for who the shopper is and which page a link names. */
const isRead = ({ method, path }: LoggedRequest) =>
  (method === 'GET' || /fetchInbox|einstein/.test(path)) &&
  !/\/(images|slas|content|baskets)|\/customers\/[^/]+$/.test(path);

/** The routes whose sample says what their reads bring. */
const READING =
  /order|address-book|payments|wallet|reviews|pindex|product\/:productId$|Stores-Details|for-you|discover|core|feed|calendar|qmmag|shop\/:category/;
const routesOf = (brand: Brand) =>
  routeSamples(brand).filter(
    ({ pattern }) => READING.test(pattern) && !/summary|review$|not-placed/.test(pattern),
  );

for (const brand of ['qm', 'tamsel'] as const) {
  for (const [part, routes] of chunk(routesOf(brand), ROUTES_PER_JOURNEY).entries()) {
    test(`${brand}: a failed read never looks like an empty answer, and is made up for (${part + 1})`, async ({
      app,
      page,
      sandbox,
    }) => {
      test.slow();
      await app.launch({ brand });
      await signIn(page);
      for (const [index, { pattern, path, shows }] of routes.entries()) {
        await test.step(pattern, async () => {
          const outage = sandbox.breakRequest(isRead, FAILURES[index % FAILURES.length] ?? 'drop', {
            times: Number.POSITIVE_INFINITY,
          });
          await app.launch({ brand });
          await expect(bottomTabs(page)).toBeVisible();
          await app.openLink(appLink(path));
          await page.waitForTimeout(2000);
          expect.soft(await wordsOn(page), `${pattern}, during the outage`).not.toMatch(EMPTY);

          outage.mend();
          const tryAgain = button(page, 'Try again').filter({ visible: true });
          // A slow screen may only now find out that its read has failed, or recover just before the press.
          await expect
            .poll(async () => (await tryAgain.count()) > 0 || shows.test(await wordsOn(page)))
            .toBe(true);
          await tryAgain.evaluateAll((buttons: HTMLElement[]) => buttons.at(-1)?.click());
          await expect.soft.poll(() => wordsOn(page), `${pattern}, after the outage`).toMatch(shows);
        });
      }
    });
  }
}
