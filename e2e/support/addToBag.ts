import { expect } from '@playwright/test';
import { findVariant } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import type { App } from './App';

/** A product's address on the web shop. */
export const productLink = (origin: string, id: string) => `${origin}/products/${id}.html`;

/** Opens a product in the running app. */
export async function openProduct(app: App, id: string) {
  await expect(app.page.getByRole('tab').first()).toBeVisible();
  await app.openLink(productLink(app.origin, id));
}

/** Opens a variant's product, and chooses its colour and its sizes. */
export async function chooseVariant(app: App, variantId: string) {
  const found = findVariant(variantId);
  if (!found) throw new Error(`The catalogue has no variant ${variantId}.`);
  const { colorname, primarysize, secondarysize } = found.variant.values;
  const option = (name: string) => app.page.getByRole('radio', { name, exact: true });

  await openProduct(app, found.product.id);
  if (colorname) await option(`Color - ${colorname}`).click();
  // A waist and a length can have the same name.
  if (primarysize) await option(primarysize).first().click();
  if (secondarysize) await option(secondarysize).last().click();
}

/** Puts one of a variant, by default a polo, in the bag as a shopper does. It ends on the product's page. */
export async function addToBag(app: App, { variantId }: { variantId: string } = samples.polo) {
  const { page } = app;
  await chooseVariant(app, variantId);
  await page.getByRole('button', { name: 'Add to bag' }).and(page.getByTestId('product-cta')).click();
  const confirmation = page.getByRole('dialog', { name: 'Item Added to Bag' });
  await confirmation.getByRole('button', { name: /close/i }).click();
  await expect(confirmation).toBeHidden();
}
