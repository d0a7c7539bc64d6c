import { expect, type Page } from '@playwright/test';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Address } from '@/sandbox/shop/types';
import type { App } from './App';

export const guestEmail = 'guest@example.com';

/** What the fields of a billing address are to hold. */
export const billingTexts = {
  'First Name': 'Maya',
  'Last Name': 'Lindqvist',
  'Phone Number': '2125550142',
  'Address Line 1': '245 W 17th St',
  City: 'New York',
  'State Abbreviation': 'NY',
  'ZIP Code': '10011',
};

/** What the fields of the shipping form are to hold, but for its e-mail. */
export const shippingTexts = (address: Address = shopSamples.addresses.newYork) => ({
  'First Name': address.first_name ?? '',
  'Last Name': address.last_name ?? '',
  'Phone Number': address.phone ?? '',
  'Street Address': address.address1 ?? '',
  'Apt, Suite or P.O. Box': address.address2 ?? '',
  City: address.city ?? '',
  'State Abbreviation': address.state_code ?? '',
  'ZIP Code': address.postal_code ?? '',
});

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const deliveryOption = (page: Page, name: string) =>
  page.getByRole('radio', { name: `Delivery option - ${name}` });

export const saveAndContinue = (page: Page) => page.getByRole('button', { name: 'Save & Continue' }).click();

export const expectPaymentStep = (page: Page) =>
  expect(page.getByRole('button', { name: 'Place Order' })).toBeVisible();

/** Opens checkout from any screen, over the bag that the app holds. */
export async function openCheckout(app: App) {
  await app.openLink(`${app.origin}/cart/checkout`);
  await expect(app.page.getByRole('heading', { name: '1. Shipping Address' })).toBeVisible();
}

/** Fills the shipping form, but for its e-mail. */
export async function fillAddress(page: Page, address?: Address) {
  for (const [name, text] of Object.entries(shippingTexts(address))) await field(page, name).fill(text);
}

export async function saveGuestAddress(page: Page, address?: Address) {
  await field(page, 'Email').fill(guestEmail);
  await fillAddress(page, address);
  await saveAndContinue(page);
}

/** The first step of a bag with nothing to ship. */
export async function saveContactEmail(page: Page, email = guestEmail) {
  await field(page, 'Email').fill(email);
  await saveAndContinue(page);
  await expect(field(page, 'Email')).toBeHidden();
}

/** Ends at the open payment step. */
export async function chooseDelivery(page: Page, name = 'Standard') {
  await deliveryOption(page, name).click();
  await saveAndContinue(page);
  await expectPaymentStep(page);
}

/** From a filled bag to the payment step, by default to New York with standard shipping. */
export async function checkOutAsGuest(
  app: App,
  { address, method }: { address?: Address; method?: string } = {},
) {
  await openCheckout(app);
  await saveGuestAddress(app.page, address);
  await chooseDelivery(app.page, method);
}

/** From the filled bag of a signed-in member to the payment step, with their default address. */
export async function checkOutAsMember(app: App, { method }: { method?: string } = {}) {
  await openCheckout(app);
  await expect(app.page.getByRole('radio', { name: 'Shipping address card', checked: true })).toBeVisible();
  await saveAndContinue(app.page);
  await chooseDelivery(app.page, method);
}
