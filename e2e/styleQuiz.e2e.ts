/*
 * Drives the style quiz in a browser against a sandboxed shop and checks what it leaves behind.
 * The quiz tests reach it from the feed, a link, the filters, a product page or the settings, sign
 * in, and answer through shared helpers. Explore saves the answers to the member's profile, and
 * the feed and the listing's filters then follow that profile. A broken request has to be set up
 * before the press that sends it. The last test leaves the quiz aside and uses the Today's Edit
 * carousel as a guest.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { openAccountTab } from '@/e2e/support/account';
import { openProduct } from '@/e2e/support/addToBag';
import { appLink } from '@/e2e/support/appLink';
import { currentSlide, edgeAtRest, swipe } from '@/e2e/support/carousel';
import { scrollFeedTo } from '@/e2e/support/forYou';
import { listingLink } from '@/e2e/support/listing';
import { button, heading } from '@/e2e/support/locators';
import { expectLanding, signIn, submitSignIn } from '@/e2e/support/signIn';
import {
  answer,
  answerForTheHome,
  expectQuestion,
  quizDialog,
  quizOption,
  skipQuiz,
} from '@/e2e/support/styleQuiz';
import { expect, test } from '@/e2e/support/test';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { member } = shopSamples;
const FAILURE = 'Something went wrong, please try again later';
/**
 * Both the opened page and countOf use this listing, so the numbers on the pills and the expected
 * ones stay comparable.
 */
const LISTING = 'men-icons';

const todaysEdit = (page: Page) => page.getByTestId('todays-edit');
const filters = (page: Page) => page.getByRole('dialog', { name: 'Filter & Sort' });
/**
 * A string name matches part of the accessible name, so the pill is still found if a count follows
 * its label.
 */
const pill = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: `Filter refinement - ${name}` });

/**
 * Counts products, not matching styles: one that is both refined and casual adds 1, not 2.
 */
const countOf = (...wanted: string[]) =>
  productsIn(LISTING).filter(({ styles }) => styles.some((style) => wanted.includes(style))).length;

/**
 * Needs an open listing, and leaves the filter dialog open with the style section unfolded.
 */
async function openShopYourStyle(page: Page) {
  await page.getByRole('button', { name: 'Filter & Sort' }).click();
  await button(filters(page), 'Shop Your Style').click();
}

// The quiz's pages take their time to come and go.
test.slow();

test('a member takes the quiz, going back once, and the shop follows the answers, also after a restart', async ({
  app,
  page,
  sandbox,
}) => {
  // Has to precede the launch, so that the feed starts without a style. The guest's test further
  // down skips this call and finds classic and preppy already stored.
  sandbox.shop.dropStyleAnswers();
  await app.launch();
  await expect(button(todaysEdit(page), 'Women')).toBeVisible();
  await todaysEdit(page).getByRole('link', { name: 'My Style' }).click();
  await submitSignIn(page);

  await button(quizDialog(page), 'START NOW').click();
  await expectQuestion(page, 'Who are you shopping for?');
  // A log is a live region, so a screen reader announces the new question.
  await expect(page.getByRole('log')).toContainText('Who are you shopping for?');
  await expect(button(page, 'Continue')).toBeDisabled();
  await expect(button(page, 'Go back')).toBeHidden();
  await expectAccessible(page, 'style quiz');
  await answer(page, 'Who are you shopping for?', 'Men');
  await expectQuestion(page, 'How do you like a shirt to fit?');
  // This question takes a single answer: the press itself leads on, without Continue.
  await button(page, 'Slim').click();

  await expectQuestion(page, 'Which men’s styles');
  // Going back and choosing Relaxed shows that an answered question can be answered again before
  // the quiz goes on.
  await button(page, 'Go back').click();
  await expectQuestion(page, 'How do you like a shirt to fit?');
  await button(page, 'Relaxed').click();
  await answer(page, 'Which men’s styles', 'Refined', 'Casual');
  await expectQuestion(page, 'Which men’s brands');
  await answer(page, 'Which men’s brands', 'Tamsel Golf');
  await answer(page, 'What inspires you?', 'Travel');
  await expect(heading(page, 'Thank You, Maya')).toBeVisible();
  await button(page, 'Explore').click();
  await expect(quizDialog(page)).toBeHidden();
  await expectLanding(page);

  // Other profile fields are ignored, but each list must match in full and in order. The division
  // prefixes the style, so Refined under Men becomes men_refined, while the brand Tamsel Golf is
  // stored as men_sport.
  expect(sandbox.shop.members.get(member.id)?.profile).toMatchObject({
    c_vorerozivoroDivision: ['men'],
    c_vorerozivoroStyle: ['men_refined', 'men_casual'],
    c_vorerozivoroBrand: ['men_sport'],
    c_vorerozivoroInterests: ['travel'],
  });

  // The first round checks the running app, the second the same things after a restart, when the
  // answers can no longer come from the page's memory.
  for (const isRestarted of [false, true]) {
    if (isRestarted) await app.restart();
    await expectLanding(page);
    await expect(page.getByText('The Shirt That Goes Anywhere')).toBeVisible();
    // Absence would also hold on an empty feed, so the visible headline above has to be awaited
    // first.
    await expect(page.getByText('Linen, From Noon to Midnight')).toHaveCount(0);
    await scrollFeedTo(page, button(todaysEdit(page), 'Update Now'));
    await expect(button(todaysEdit(page), 'Carousel product card').first()).toBeVisible();
    await expect(button(todaysEdit(page), 'Women')).toBeHidden();

    await app.openLink(listingLink(LISTING));
    await openShopYourStyle(page);
    await expect(pill(page, 'My Brands')).toBeVisible();
    await expect(pill(page, 'My Style')).toContainText(`(${countOf('refined', 'casual')})`);
    await pill(page, 'My Style').click();
    await expect(page.getByTestId('filters-veil')).toBeHidden();
    await expect(pill(page, 'My Style')).toBeChecked();
    // The request list is read once, without retrying, so the waits above must come first.
    // Decoding turns %7C back into the bar between the styles, and findLast takes the newest
    // request. The values stand in alphabetical order, not in the order of answering.
    expect(
      sandbox.requests.map(({ url }) => decodeURIComponent(url)).findLast((url) => url.includes('style=')),
    ).toContain('style=men_casual|men_refined');
  }
});

test('a failed step, Android’s back key and a failed save lose no answer', async ({ app, page, sandbox }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.launch({ brand: 'tamsel', os: 'android' });
  await signIn(page);
  await app.openLink(appLink('stylequiz'));

  // A ratio of 1 demands the whole button in view, without scrolling, on this small screen.
  await expect(button(page, 'START NOW')).toBeInViewport({ ratio: 1 });
  await button(page, 'START NOW').click();
  // Matches only the step that carries the first answer. The next Continue is expected to succeed
  // without anything being reset.
  sandbox.breakRequest(
    ({ path, body }) => path.includes('/conversations') && body.includes('shopping-for'),
    'not-json',
  );
  await answer(page, 'Who are you shopping for?', 'Kids');
  await expect(page.getByText(FAILURE)).toBeVisible();
  // The choice survives the failure, so Continue alone sends it again.
  await expect(quizOption(page, 'Kids')).toBeChecked();
  await button(page, 'Continue').click();
  await answer(page, 'Which sizes', 'Girls 7-16');
  await expectQuestion(page, 'Which looks for girls 7-16?');
  // Escape plays Android's back key here; it goes back one question and does not close the quiz.
  await page.keyboard.press('Escape');
  await expectQuestion(page, 'Which sizes');
  await expect(quizOption(page, 'Girls 7-16')).toBeChecked();
  await button(page, 'Continue').click();
  await answer(page, 'Which looks for girls 7-16?', 'Casual');
  await answer(page, 'What inspires you?', 'Fashion');

  // The pattern is anchored at the method, so reading the customer still works and only the save
  // fails.
  sandbox.breakRequest(/^PATCH .*\/customers\//, { status: 500 });
  await button(page, 'Explore').click();
  await expect(page.getByText(FAILURE)).toBeVisible();
  await expect(button(page, 'Skip for now')).toBeVisible();
  await button(page, 'Explore').click();
  await expect(quizDialog(page)).toBeHidden();
  await expectLanding(page);
  await expect(button(page, 'Back')).toBeHidden();
  // The sizes and the look are joined into one value: Girls 7-16 and Casual give
  // girls_7-16_casual.
  expect(sandbox.shop.members.get(member.id)?.profile.c_vorerozivoroStyle).toEqual(['girls_7-16_casual']);
});

test('a guest signs in from the filters, and a new quiz drops the picks of the old one', async ({
  app,
  page,
}) => {
  await app.launch({ link: listingLink(LISTING) });
  await openShopYourStyle(page);
  await button(page, 'Take Style Quiz').click();
  await button(page.getByRole('dialog', { name: 'You are Currently Logged Out' }), 'Sign in').click();
  await submitSignIn(page.getByRole('dialog', { name: 'Sign in' }));

  // The filters are still open after the sign-in, and the pill counts the styles that the member
  // had already stored.
  await expect(pill(page, 'My Style')).toContainText(`(${countOf('classic', 'preppy')})`);
  // Picks the pill first, so that the new quiz has something to drop.
  await pill(page, 'My Style').click();
  await expect(pill(page, 'My Style')).toBeChecked();
  await button(page, 'Edit style quiz').click();
  await answerForTheHome(page);
  await button(page, 'Explore').click();

  await expect(quizDialog(page)).toBeHidden();
  await expect(pill(page, 'My Style')).toBeHidden();
  // A string must equal the whole text here, so a leftover count behind the label would fail.
  await expect(button(filters(page), 'Shop Your Style')).toHaveText('Shop Your Style');
});

test('the product page leads a guest through the sign-in into the quiz, and back', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await button(page, 'START NOW').click();
  await button(page.getByRole('dialog', { name: 'My Style Preferences' }), 'Sign in').click();
  const form = page.getByRole('dialog', { name: 'Sign in' });
  await submitSignIn(form);

  // The quiz opens inside the dialog that held the sign-in form, hence the same locator. The
  // missing text fields below show that the form itself has gone.
  await button(form, 'START NOW').click();
  await expectQuestion(page, 'Who are you shopping for?');
  await expect(form.getByRole('textbox')).toHaveCount(0);
  await button(form, 'Back').click();
  await expect(form).toBeHidden();

  // Now signed in, the shopper gets straight to the quiz, with no sign-in between.
  await button(page, 'START NOW').click();
  await skipQuiz(page);
  await expect(page.getByText('Discover a new way to curate')).toBeVisible();
});

test('a quiz that cannot load says so and lets the member out', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Settings');
  sandbox.breakRequest('/conversations', 'drop');
  await button(page, 'Update My Style Preferences').click();

  await expect(page.getByText(FAILURE)).toBeVisible();
  await skipQuiz(page);
  // Leaving the quiz returns to the settings, with the member still signed in.
  await expect(button(page, 'Sign Out')).toBeVisible();
});

test('Today’s Edit shows a guest every division, and puts a one-size piece into the bag', async ({
  app,
  page,
}) => {
  await app.launch();
  await button(todaysEdit(page), 'Home').click();
  // The first piece comes in several fabrics.
  await swipe(todaysEdit(page), -90);
  // Until the slides rest, the current one may still be changing, and the press could land on the
  // wrong piece.
  await edgeAtRest(todaysEdit(page));
  await button(currentSlide(todaysEdit(page)), 'Add to bag').click();
  await expect(page.getByRole('button', { name: /View my bag/i })).toContainText('1');
});
