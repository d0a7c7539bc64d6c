/*
 * Drives the shop tab in a real page: down through the categories to a listing and back one page
 * at a time, through an outage of the category request, and past it to a link that the app shows
 * in an iframe. Every test launches the app for itself, so none leans on state left by another.
 * The outage is set before the launch, so that the first category request already meets it.
 */
import { openShopTab, pullToRefresh } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';

test('the shop tab leads through category pages to a listing, and back', async ({ app, page }) => {
  const link = (name: string) => page.getByRole('button', { name, exact: true });
  await app.launch();
  await openShopTab(page);

  await link('Men').click();
  await expect(page.getByRole('button', { name: 'Category top banner' })).toHaveCount(2);
  await link('Clothing').click();
  await link('Polo Shirts').click();
  await expect(page.getByRole('button', { name: /^Product title: .*Polo/ }).first()).toBeVisible();

  // Going back is checked by a link of the page that it uncovers: Polo Shirts, then Clothing, then
  // Women.
  await link('Back').click();
  await expect(link('Polo Shirts')).toBeVisible();
  await link('Back').click();
  await expect(link('Clothing')).toBeVisible();
  await link('Back').click();
  await expect(link('Women')).toBeVisible();
});

test("the second brand's failed category load shows its error and recovers on a pull", async ({
  app,
  page,
  sandbox,
}) => {
  // With no limit of times, a repeated request fails as well, so the error stays up until mend().
  const outage = sandbox.breakRequest('/categories/', { status: 500 }, { times: Number.POSITIVE_INFINITY });
  await app.launch({ brand: 'tamsel', os: 'android' });
  await openShopTab(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Refreshing' })).toBeHidden();

  outage.mend();
  await pullToRefresh(page);

  await page.getByRole('button', { name: 'Men', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Shop All' })).toBeVisible();
  await expect(page.getByText('Something went wrong')).toHaveCount(0);
});

test("an unknown path shows the storefront's page without its header and footer", async ({ app, page }) => {
  await app.launch({ link: `${app.origin}/faq` });

  const site = page.frameLocator('iframe[title="Web page"]');
  await expect(site.getByRole('heading', { name: 'Frequently Asked Questions' })).toBeVisible();
  // The page still holds both elements, so their computed style is checked and not their absence.
  await expect(site.locator('header')).toHaveCSS('display', 'none');
  await expect(site.locator('footer')).toHaveCSS('display', 'none');
});
