import type { Page } from '@playwright/test';
import { openFilledBag, totalsAmount } from '@/e2e/support/bag';
import { checkOutAsMember } from '@/e2e/support/checkout';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

declare const simulator: { setAppState(status: 'background' | 'active'): void };

/** The shopper leaves the app and is back days later. The page's clock is installed. */
async function leaveForDays(page: Page, days: number) {
  await page.evaluate(() => simulator.setAppState('background'));
  await page.clock.fastForward(days * 24 * 3_600_000);
  await page.evaluate(() => simulator.setAppState('active'));
}

test('a bag that was left open shows what has changed elsewhere since', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch();
  await signIn(page);
  await openFilledBag(app, sandbox, [samples.polo]);
  sandbox.shop.putInBasket(shopSamples.member.id, samples.singleVariant.variantId);
  await leaveForDays(page, 3);

  await expect(page.getByRole('listitem').filter({ hasText: samples.singleVariant.name })).toBeVisible();
  await expect(totalsAmount(page, 'Estimated Total')).toHaveText('$160.00');
});

test('a checkout that was left open promises no delivery on a day gone by', async ({
  app,
  page,
  sandbox,
}) => {
  await page.clock.install({ time: new Date('2030-03-04T10:00:00') });
  await app.launch({ brand: 'tamsel', os: 'android' });
  await signIn(page);
  await openFilledBag(app, sandbox);
  await checkOutAsMember(app, { method: 'Next Day' });
  await expect(page.getByText('Arrives by Tue, March 05')).toBeVisible();
  await leaveForDays(page, 2);

  await expect(page.getByText('Arrives by Thu, March 07')).toBeVisible();
});
