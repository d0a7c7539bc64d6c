import { expect, type Page } from '@playwright/test';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { field } from './checkout';
import { confirmedOrderNumber } from './confirmation';

export const SECURITY_CODE = '737';

export const placeOrderButton = (page: Page) => page.getByRole('button', { name: 'Place Order' });

/** The amount beside "Order Total", written as the shop writes its charges: "127.76". */
export const shownTotal = async (page: Page) =>
  (await page.getByTestId('order-total').innerText()).replace(/[$,]/g, '');

export async function fillCard(page: Page, number: string = shopSamples.cards.visa, code = SECURITY_CODE) {
  const texts = { 'Card Number': number, 'Name on Card': 'Maya Lindqvist', MM: '03', YY: '45', CVV: code };
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

export async function addGiftCard(page: Page, { number, pin }: { number: string; pin: string }) {
  const section = page.getByRole('button', { name: 'Redeem gift card' });
  const isOpen = (await section.getAttribute('aria-expanded')) === 'true';
  await (isOpen ? page.getByRole('button', { name: 'Add another gift card' }) : section).click();
  await field(page, 'GIFT CARD NUMBER').fill(number);
  await field(page, 'PIN').fill(pin);
  await page.getByRole('button', { name: 'Apply gift card' }).click();
  await expect(page.getByText(`Gift Card ${number.slice(-4)}`)).toBeVisible();
}

/** Waits for the confirmation of the shop's only order, which was paid by exactly these charges. */
export async function expectOneOrder(
  page: Page,
  { shop }: Sandbox,
  charges: [method: string, amount: string][],
) {
  const shownNumber = await confirmedOrderNumber(page);
  expect(shop.orders.map(({ number }) => number)).toEqual([shownNumber]);
  expect(shop.charges.map(({ method, amount }) => [method, amount])).toEqual(charges);
}
