/*
 * Opens every sample route of both brands, as a guest and as a member, and checks its words, its
 * accessibility and the way out of it. The routes are cut into journeys that share one launch, and
 * visit handles one route at a time. Each visit ends with the bottom tabs in view and no way back
 * left, which is the state the next one starts from.
 */
import { chunk } from 'es-toolkit/array/chunk';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { bottomTabs, button } from '@/e2e/support/locators';
import { answerPrompt } from '@/e2e/support/prompts';
import { EMPTY, routeSamples, SLIPS } from '@/e2e/support/routeSamples';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { wordsOn } from '@/e2e/support/wordsOn';

const ROUTES_PER_JOURNEY = 14;

async function visit(app: App, { pattern, path, shows, back }: ReturnType<typeof routeSamples>[number]) {
  const { page } = app;
  const read = () => wordsOn(page);
  const wayBack = page.getByRole('button', { name: back, exact: true }).last();
  // "tabs" and "itself" are no button names but mark routes that show the bottom tabs; any other
  // value names the button that leads back.
  const isPushed = back !== 'tabs' && back !== 'itself';

  await app.openLink(appLink(path));
  if (path === 'scan') await answerPrompt(page, /camera/i);
  if (back === 'itself') await expect.poll(() => app.vendorCalls('arCamera')).toHaveLength(1);
  await expect(isPushed ? wayBack : bottomTabs(page)).toBeVisible();
  // What is still on its way must not pass for nothing.
  expect.soft(await read(), `${pattern}, at first`).not.toMatch(EMPTY);
  await expect.poll(read).toMatch(shows);
  // Both kinds of loading sign must be gone before the words and the accessibility are judged, so
  // that the finished screen is what counts.
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  await expect(page.locator('[aria-busy=true]:visible, [data-testid=global-loader]:visible')).toHaveCount(0);

  expect.soft(await read(), pattern).not.toMatch(SLIPS);
  await expectAccessible(page, pattern);

  if (isPushed) await wayBack.click();
  // Neither the route's own button nor a plain Back may remain, so one press must have led all the
  // way out.
  await expect(wayBack.or(button(page, 'Back'))).toHaveCount(0);
  await expect(bottomTabs(page)).toBeVisible();
}

for (const [brand, os] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  for (const shopper of ['guest', 'member']) {
    for (const routes of chunk(routeSamples(brand), ROUTES_PER_JOURNEY)) {
      test(`a ${shopper} of ${brand} opens the routes from ${routes[0]?.pattern} on`, {
        tag: shopper === 'member' ? '@slow-network' : undefined,
      }, async ({ app, page }) => {
        test.slow();
        await app.launch({ brand, os });
        await expect(bottomTabs(page)).toBeVisible();
        if (shopper === 'member') await signIn(page);

        for (const route of routes) await test.step(route.pattern, () => visit(app, route));
      });
    }
  }
}
