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

/** What the fields of a card's form are to hold. */
export const cardTexts = (number: string = shopSamples.cards.visa, code = SECURITY_CODE) => ({
  'Card Number': number,
  'Name on Card': 'Maya Lindqvist',
  MM: '03',
  YY: '45',
  CVV: code,
});

export async function fillCard(page: Page, ...card: Parameters<typeof cardTexts>) {
  for (const [name, text] of Object.entries(cardTexts(...card))) await field(page, name).fill(text);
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
