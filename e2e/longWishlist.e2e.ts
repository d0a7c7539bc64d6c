/*
 * Follows a member with 60 wishes through a wishlist that mounts its cards bit by bit. The wishes
 * are put straight into the sandbox shop before the launch, and one product request keeps failing
 * throughout. The cards are then reached by keyboard focus alone, and the last one is opened,
 * returned to and removed.
 */
import { openAccountTab } from '@/e2e/support/account';
import { button, heading } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { sampleCategories } from '@/sandbox/catalogue/samples';
import { addToWishlist } from '@/sandbox/shop/customers/wishlist';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const wishes = productsIn(sampleCategories.of2000).slice(0, 60);

test('a long wishlist is drawn as the shopper comes to it, by keyboard too, and stays where it was left', async ({
  app,
  page,
  sandbox,
}) => {
  // A card is any group that holds a heart, so this counts the cards that are mounted, not all
  // that are wished for.
  const cards = page.getByRole('group').filter({ has: button(page, 'Favorite') });
  const lastCard = page.getByRole('group', { name: wishes.at(-1)?.name, exact: true });
  const member = sandbox.shop.members.get(shopSamples.member.id);
  sandbox.shop.dropProductLists();
  if (member) for (const { id } of wishes) addToWishlist(member, id);
  // The second of three requests for them is not answered while the others are.
  sandbox.breakRequest(new RegExp(`/products/.*${wishes[24]?.id}`), { status: 500 }, { times: Infinity });

  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Wishlist');
  await expect(cards.first()).toBeVisible();
  expect(await cards.count()).toBeLessThan(20);

  // Focus on the last mounted heart makes the list draw further cards, which gives a new last one.
  // The short timeout lets each try move on quickly until all 60 are there.
  await expect(async () => {
    await button(cards.last(), 'Favorite').focus();
    await expect(cards).toHaveCount(wishes.length, { timeout: 100 });
  }).toPass();
  // A failed request must not be taken to mean that its products are gone.
  await expect(page.getByText('No longer available')).toHaveCount(0);

  await button(lastCard, 'Wishlist product image').click();
  await expect(heading(page, wishes.at(-1)?.name ?? '')).toBeVisible();
  await button(page, 'Back').click();
  await expect(lastCard).toBeInViewport();
  await button(lastCard, 'Favorite').click();
  // Removing the last wish leaves 59 cards.
  await expect(cards).toHaveCount(wishes.length - 1);
});
