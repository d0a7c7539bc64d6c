import { expect, type Locator, type Page } from '@playwright/test';
import { shopSamples } from '@/sandbox/shop/shopSamples';

interface Credentials {
  email: string;
  password: string;
}

export const accountTab = (page: Page) => page.getByRole('tab', { name: /^Account/ });

export async function openSignIn(page: Page) {
  await accountTab(page).click();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
}

export async function fillCredentials(form: Page | Locator, { email, password }: Credentials) {
  await form.getByRole('textbox', { name: 'Email Address' }).fill(email);
  await form.getByRole('textbox', { name: 'Password' }).fill(password);
}

/** Fills and submits a sign-in form that is open already, on the page or in a dialog. */
export async function submitSignIn(form: Page | Locator, account: Credentials = shopSamples.member) {
  await fillCredentials(form, account);
  await form.getByRole('button', { name: 'Sign In', exact: true }).click();
}

/** A sign-in from a screen ends on the brand's first tab. */
export const expectLanding = (page: Page) =>
  expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName(/^(For You|Feed)/);

/** Signs in from the account tab, by default as the sandbox's member. */
export async function signIn(page: Page, account: Credentials = shopSamples.member) {
  await openSignIn(page);
  await submitSignIn(page, account);
  await expectLanding(page);
}

export async function signOut(page: Page) {
  await accountTab(page).click();
  await page.getByRole('button', { name: 'Settings', exact: true }).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
}
