import { expect, type Page } from '@playwright/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import type { LineExtras } from '@/sandbox/shop/createHandles';
import type { App } from './App';

export interface BagLine extends LineExtras {
  variantId: string;
  quantity?: number;
}

/** Whom the app's latest request stood for, once that shopper has a basket. */
function findShopper({ requests, shop }: Sandbox) {
  const holders = requests.map(({ headers }) =>
    shop.logins.accessTokens.get(headers.authorization?.replace(/^Bearer /, '') ?? ''),
  );
  const customerId = holders.filter(Boolean).at(-1)?.customerId;
  return customerId && shop.readBasket(customerId) ? customerId : '';
}

/** The customer id of the guest or member who is using the launched app. */
export async function currentShopper(sandbox: Sandbox) {
  await expect.poll(() => findShopper(sandbox), 'the app has a basket').not.toBe('');
  return findShopper(sandbox);
}

/** Opens the bag from any screen, and waits until it has loaded and been checked. */
export async function openBag(app: App) {
  await app.openLink(`${app.origin}/cart`);
  await expect(app.page.getByTestId('bag').filter({ visible: true })).toHaveAttribute('aria-busy', 'false');
}

/** Fills the current shopper's bag at the shop, by default with one polo, and opens it. Gives the customer id. */
export async function openFilledBag(app: App, sandbox: Sandbox, lines: BagLine[] = [samples.polo]) {
  const customerId = await currentShopper(sandbox);
  for (const { variantId, quantity, ...extras } of lines) {
    sandbox.shop.putInBasket(customerId, variantId, quantity, extras);
  }
  await openBag(app);
  return customerId;
}

/** The amount beside a label of the totals in view, such as "Subtotal:". */
export const totalsAmount = (page: Page, label: string) =>
  page
    .getByTestId('totals')
    .filter({ visible: true })
    .getByText(label, { exact: true })
    .locator('xpath=../following-sibling::*');
