import { expect, type Page } from '@playwright/test';

export const paymentChoices = (page: Page) => page.getByRole('dialog', { name: 'Payment options' });

/** Presses the bag's "Checkout", and gives the sheet of ways to pay that it opens. */
export async function openPaymentChoices(page: Page) {
  await page.getByRole('button', { name: 'Checkout', exact: true }).click();
  return paymentChoices(page);
}

/** From the bag to the plain checkout. */
export async function proceedToCheckout(page: Page) {
  const choices = await openPaymentChoices(page);
  // The browser drops a press during which its text selection moves, as it does when a sheet takes the focus.
  await expect(async () => {
    await choices.getByRole('button', { name: /^(Proceed to )?Checkout/ }).click();
    await expect(choices).toBeHidden();
  }).toPass();
}
