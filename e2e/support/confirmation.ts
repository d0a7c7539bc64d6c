import type { Page } from '@playwright/test';

/** Waits for the confirmation, and gives its order number. */
export const confirmedOrderNumber = (page: Page) => page.getByTestId('order-number').innerText();
