import type { Page } from '@playwright/test';

/** Answers the system's prompt for a permission. */
export async function answerPrompt(page: Page, wish: RegExp, choice = 'Allow') {
  await page
    .getByRole('alertdialog', { name: wish })
    .getByRole('button', { name: choice, exact: true })
    .click();
}
