/*
 * Follows two favorites from a guest's device into a member's list, through several restarts. The
 * steps build on each other: the hearts are stored locally, sent at sign-in, and then live in the
 * shop alone. Requests are counted over the whole journey, so a second merge would show at the
 * end.
 */
import { listingLink } from '@/e2e/support/listing';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleCategories } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

test('a guest’s wishlist survives a restart and is merged once at sign-in', async ({
  app,
  page,
  sandbox,
}) => {
  const hearts = page.getByRole('button', { name: 'Favorite' });
  const filledHearts = page.getByRole('button', { name: 'Favorite', pressed: true });
  const itemsSent = () =>
    sandbox.requests.filter(({ method, path }) => method === 'POST' && /product_lists\/.+\/items/.test(path));
  const memberLists = () => sandbox.shop.members.get(shopSamples.member.id)?.productLists;

  async function restartOnListing() {
    await app.restart();
    // The link is opened only after the tabs show that the app has started again.
    await expect(page.getByRole('tab').first()).toBeVisible();
    await app.openLink(listingLink(sampleCategories.of120));
    await expect(hearts.first()).toBeVisible();
  }

  // The member starts without lists, so the two items found after sign-in can only be the guest's.
  sandbox.shop.dropProductLists();
  await app.launch({ link: listingLink(sampleCategories.of120) });
  for (const index of [0, 1]) await hearts.nth(index).click();
  await expect(filledHearts).toHaveCount(2);
  // A heart fills before its product is stored.
  const storedItems = () =>
    page.evaluate(() => JSON.parse(localStorage['qm:storage:GUEST_WISHLIST_ITEMS'] ?? '[]').length);
  await expect.poll(storedItems).toBe(2);

  await restartOnListing();
  await expect(filledHearts).toHaveCount(2);
  expect(itemsSent()).toEqual([]);

  await signIn(page);
  // The two empty objects match any items, but there must be exactly two.
  await expect.poll(memberLists).toMatchObject([{ type: 'wish_list', items: [{}, {}] }]);
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).not.toContain('WISHLIST');

  // Nothing is left on the device to bring back an item that the member removes.
  await restartOnListing();
  await expect(filledHearts).toHaveCount(2);
  await hearts.first().click();
  await expect(filledHearts).toHaveCount(1);
  await expect.poll(memberLists).toMatchObject([{ items: [{}] }]);
  await restartOnListing();
  await expect(filledHearts).toHaveCount(1);
  // Both are from the merge. Neither the later restarts nor the removal sent an item again.
  expect(itemsSent()).toHaveLength(2);
});
