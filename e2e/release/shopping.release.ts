/*
 * Goes through the released build in two projects, one with every setting and one with the
 * required settings. The guest's test buys a product and checks on the way which optional controls
 * are offered. The member's test presses controls whose service is absent and expects words that
 * say so. `whereOffered` turns the project's name into the expected count, 1 or 0, for both.
 */
import type { Page } from '@playwright/test';
import { openAccountTab } from '@/e2e/support/account';
import { addToBag } from '@/e2e/support/addToBag';
import { appLink } from '@/e2e/support/appLink';
import { openBag } from '@/e2e/support/bag';
import { chooseDelivery, saveGuestAddress } from '@/e2e/support/checkout';
import { scrollFeedTo } from '@/e2e/support/forYou';
import { button } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { openPaymentChoices, proceedToCheckout } from '@/e2e/support/paymentChoices';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';

/** How many of a control are there that needs an optional setting. */
const whereOffered = () => (test.info().project.name === 'every setting' ? 1 : 0);

/** Presses a control whose SDK is not linked. */
async function expectNoService(page: Page, name: string, words: string) {
  const notice = page.getByText(words);
  // From another control.
  await expect(notice).toBeHidden();
  // `click` fails when several elements match, so hidden ones of the same name are filtered out.
  await button(page, name).filter({ visible: true }).click();
  await expect(notice).toBeVisible();
}

test('a guest goes from a product to the order number, and is offered only what works', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await addToBag(app);
  await expect(button(page, 'Share this product')).toBeVisible();
  // A count of 0 would also pass on a page that is not drawn yet, so the share button is awaited
  // first. The pattern leaves room for a number after the word.
  await expect(page.getByRole('button', { name: /^Reviews/ })).toHaveCount(whereOffered());

  await openBag(app);
  const choices = await openPaymentChoices(page);
  await expect(button(choices, 'PayPal')).toBeVisible();
  // PayPal is offered with either set of settings. Seeing it first keeps a 0 for Klarna from
  // passing on choices that are still empty.
  await expect(choices.getByRole('button', { name: /^Klarna/ })).toHaveCount(whereOffered());
  await button(choices, 'Close modal').click();
  await expect(choices).toBeHidden();
  await proceedToCheckout(page);
  await saveGuestAddress(page);
  await chooseDelivery(page);
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
});

test('a member is told of each service that the build lacks', async ({ app, page, sandbox }) => {
  // The sign-in would open the quiz.
  if (!whereOffered()) sandbox.shop.dropStyleAnswers();
  await app.launch();
  await signIn(page);
  await scrollFeedTo(page, button(page, 'Start a Message'));
  await expectNoService(page, 'Start a Message', 'App feedback is not available.');

  await openAccountTab(page, 'Overview');
  await expect(button(page, '1-800-555-0142')).toBeVisible();
  await openAccountTab(page, 'Settings');
  await expect(button(page, 'Update My Style Preferences')).toHaveCount(whereOffered());
  await expectNoService(page, 'Launch Camera Kit', 'The lens camera is not available.');

  // Here the screen itself shows the message, so there is no control to press.
  await app.openLink(appLink('inbox'));
  await expect(page.getByText('Messages are not available.')).toBeVisible();
  await app.openLink(appLink('account/support'));
  await expectNoService(page, 'Do Not Sell My Personal Information', 'Privacy choices are not available.');
  await app.openLink(appLink('account/contact'));
  // The words are the same as those for 'Start a Message', so `expectNoService` has to see them
  // gone before it presses.
  await expectNoService(page, 'Share App Feedback', 'App feedback is not available.');
  await expectNoService(page, 'Live chat', 'Live chat is not available.');
});
