import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { openProduct } from '@/e2e/support/addToBag';
import { totalsAmount } from '@/e2e/support/bag';
import { billingTexts, field, saveContactEmail } from '@/e2e/support/checkout';
import { button, heading, option } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { openShopTab } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const { giftCard, virtualGiftCard, customGiftCard, donation } = samples;

const addToBag = (page: Page) => page.getByTestId('product-cta').click();

for (const brand of ['qm', 'tamsel'] as const) {
  test(`an e-gift card is ordered for a typed amount and a recipient (${brand})`, {
    tag: '@slow-network',
  }, async ({ app, page, sandbox }) => {
    await app.launch({ brand });
    await openProduct(app, virtualGiftCard.id);
    await expect(option(page, 'eGift Card')).toBeChecked();

    await field(page, 'Custom amount').fill('12.50');
    await addToBag(page);
    await expect(page.getByText('Please enter a donation amount to the nearest dollar.')).toBeInViewport();

    await field(page, 'Custom amount').fill('135');
    await addToBag(page);
    await expect(page.getByText('This field is required').first()).toBeInViewport();
    await expectAccessible(page, 'gift card');
    expect(sandbox.shop.readBasket()?.lines ?? []).toEqual([]);

    await page.getByRole('checkbox', { name: 'Include gift message' }).click();
    await field(page, 'Add a message').fill('Happy birthday');
    await field(page, 'Recipient’s Name').fill('Ada');
    await field(page, 'Recipient’s Email Address').fill('ada@example.com');
    await field(page, 'Confirm Email Address').fill('ada@example.com');
    await field(page, 'Senders name').fill('Maya');
    await addToBag(page);

    await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$135.00');
    await proceedToCheckout(page);
    await saveContactEmail(page);
    await fillCard(page);
    for (const [name, text] of Object.entries(billingTexts)) await field(page, name).fill(text);
    expect(await shownTotal(page)).toBe('135.00');
    await placeOrderButton(page).click();

    await expectOneOrder(page, sandbox, [['CREDIT_CARD', '135.00']]);
    expect(sandbox.shop.orders[0]?.basket.lines).toMatchObject([
      {
        variantId: virtualGiftCard.variantId,
        custom: {
          c_gcPrice: 135,
          c_greeting: 'Happy birthday',
          c_giftTo: 'Ada',
          c_giftFrom: 'Maya',
          c_giftRecipientEmail: 'ada@example.com',
        },
      },
    ]);
  });
}

test('in the overlay, a sold-out amount is refused and another is added', async ({ app, page, sandbox }) => {
  await app.launch();
  await openShopTab(page);
  for (const category of ['Gifts', 'Gift Cards']) await button(page, category).click();
  await button(page, `Product title: ${giftCard.name}`).click();
  const overlay = page.getByTestId('product-overlay');
  await expect(option(overlay, 'Traditional Gift Card')).toBeChecked();

  await addToBag(page);
  await expect(page.getByText('Please select or enter the amount for your Gift Card.')).toBeInViewport();

  await option(overlay, `$${giftCard.soldOutAmount}`).click();
  await addToBag(page);
  await expect(page.getByText('adding the gift card with $300 amount is not available')).toBeInViewport();

  await option(overlay, '$75').click();
  await addToBag(page);
  await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$75.00');
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [customGiftCard.variantId]: 1 });
});

test('a donation goes to the bag, and the fund tells its story', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, donation.id);
  await option(page, '$25').click();
  await addToBag(page);
  await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$25.00');

  await app.openLink(`${app.origin}/cart/lumaro`);
  await expect(heading(page, 'Lumaro Fund')).toBeVisible();
  await expect(page.getByText('gives grants to community clinics')).toBeVisible();
});

test('what is typed in the middle of a number stays together, though the app takes its blanks out', async ({
  app,
  page,
}) => {
  await app.launch({ link: `${app.origin}/gift-balance` });
  const number = field(page, 'Gift Card Number');
  await number.fill('600649100');
  await number.evaluate((input: HTMLInputElement) => input.setSelectionRange(6, 6));
  await page.keyboard.type(' 00 25');
  await expect(number).toHaveValue('6006490025100');
});
