import type { Page } from '@playwright/test';

/** Reads the confirmation, which shows again if it goes before it could be read, and gives its order number. */
export async function confirmedOrderNumber(page: Page): Promise<string> {
  const number = await page.getByTestId('order-number').innerText();
  await page.waitForTimeout(1200);
  return number;
}
