/*
 * Votes in a story's polls and ticks "notify me" in the calendar, then compares the page with
 * sandbox.shop.surveyResponses, where both kinds of answer arrive. openPolls opens the story by
 * its link and gives back its three polls, so that buttons with the same label can be told apart
 * by the poll they are in. The tests follow a member, a guest who has to sign in on the way, and a
 * vote whose request fails.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { button, selectedTab } from '@/e2e/support/locators';
import { signIn, signOut, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';

const { email } = shopSamples.member;
const { nextJourney, nextColour, bringBack, regattaCapsule } = sampleSurveys;

const answer = (page: Page, title: string) => page.getByRole('checkbox', { name: `Poll option, ${title}` });
const notifyMe = (page: Page) =>
  page.getByRole('group', { name: 'The Regatta Capsule' }).getByRole('checkbox', { name: 'notify me' });

/**
 * Waits for a selected tab before it opens the link, so that the app has started by then. The path
 * differs by brand: the default serves the first test, and the tamsel one passes "feed/core".
 */
async function openPolls(app: App, storiesPath = 'core') {
  await expect(selectedTab(app.page)).toBeVisible();
  await app.openLink(appLink(`${storiesPath}/your-vote`));
  const poll = (kind: string) => app.page.getByTestId(`poll-${kind}`);
  return { carousel: poll('carousel'), grid: poll('grid'), text: poll('text') };
}

/**
 * Waits on both sides of the key press: Escape before the sheet is there would close nothing, and
 * a sheet still on its way out could catch the next click.
 */
async function closeSheet(page: Page, message: string) {
  await expect(page.getByText(message)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText(message)).toBeHidden();
}

test('a member votes, changes the votes and sees them after a restart', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  const { carousel, grid, text } = await openPolls(app);

  await expect(button(carousel, 'Submit Vote')).toBeDisabled();
  await answer(page, 'By the Sea').click();
  await button(carousel, 'Submit Vote').click();
  await closeSheet(page, 'THANK YOU FOR SUBMITTING YOUR VOTE');
  // The button stays enabled after a vote. Choosing another answer then turns it into "Update
  // Vote".
  await expect(button(carousel, 'Vote Submitted')).toBeEnabled();
  await answer(page, 'In the Hills').click();
  await button(carousel, 'Update Vote').click();
  await closeSheet(page, 'YOU HAVE SUCCESSFULLY UPDATED YOUR VOTE');

  await answer(page, 'The Polo').click();
  await button(grid, 'Submit Vote').click();
  // A second press on the answer just sent leaves nothing to submit, so the button is disabled
  // until The Blazer is chosen.
  await answer(page, 'The Polo').click();
  await expect(button(grid, 'Update Vote')).toBeDisabled();
  await answer(page, 'The Blazer').click();
  await button(grid, 'Update Vote').click();

  // The & and % would be cut off or misread if the text were sent without escaping; the full
  // sentence is expected back below.
  await text.getByRole('textbox').fill('The sailing smock & its 100% wool lining');
  await button(text, 'Submit').click();
  await closeSheet(page, 'THANK YOU FOR YOUR SUBMISSION');
  await expectAccessible(page, 'polls');

  // Five submissions leave three responses, because an update replaces the earlier vote. The
  // carousel, for one, ends with answers[1], In the Hills, and no trace of By the Sea.
  await expect
    .poll(() => sandbox.shop.surveyResponses)
    .toMatchObject([
      { surveyId: nextJourney.id, email, answer: nextJourney.answers[1] },
      { surveyId: nextColour.id, email, answer: nextColour.answers[2] },
      { surveyId: bringBack.id, email, answer: 'The sailing smock & its 100% wool lining' },
    ]);

  await app.restart();
  await openPolls(app);
  await expect(answer(page, 'In the Hills')).toBeChecked();
  await expect(answer(page, 'The Blazer')).toBeChecked();
  await expect(text.getByRole('textbox')).toHaveValue(/sailing smock/);
  await expect(button(text, 'Submitted')).toBeVisible();
});

test('a guest is led to sign in, and a vote that fails says so', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel' });
  const { text, grid } = await openPolls(app, 'feed/core');
  // No answer is chosen in the grid, so even the way to sign in is closed there. The text poll
  // opens it once something is typed.
  await expect(button(grid, 'Sign in to Submit')).toBeDisabled();
  await text.getByRole('textbox').fill('The duffel coat');
  await button(text, 'Sign in to Submit').click();
  await submitSignIn(page);
  // Signing in leads away from the story, so it has to be opened again. The typed answer must have
  // outlived that.
  await expect(text).toHaveCount(0);

  await openPolls(app, 'feed/core');
  await expect(text.getByRole('textbox')).toHaveValue('The duffel coat');
  // Broken only now, after the sign-in and the opening of the story, so that the vote alone fails.
  sandbox.breakRequest('PUT /surveys', { status: 500 });
  await button(text, 'Submit').click();

  await expect(page.getByText('Something went wrong, please try again later')).toBeVisible();
  await expect(page.getByText('THANK YOU FOR YOUR SUBMISSION')).toBeHidden();
  // The label is still "Submit", not "Submitted", and the text is kept, so the shopper can try
  // again without typing.
  await expect(button(text, 'Submit')).toBeEnabled();
  await expect(text.getByRole('textbox')).toHaveValue('The duffel coat');
  expect(sandbox.shop.surveyResponses).toEqual([]);
});

test('"notify me" subscribes once, also across a sign-in, and unsubscribes', async ({
  app,
  page,
  sandbox,
}) => {
  // Runs twice for the same member. Signed out, the box is clear, even if the member subscribed
  // before; after the second sign-in there must still be exactly one response, neither doubled nor
  // taken back by the press.
  async function signInThroughNotifyMe() {
    await page.getByRole('tab', { name: 'Calendar' }).click();
    await expect(notifyMe(page)).not.toBeChecked();
    await notifyMe(page).click();
    await submitSignIn(page);
    await expect(notifyMe(page)).toBeChecked();
    expect(sandbox.shop.surveyResponses).toMatchObject([{ surveyId: regattaCapsule.id, email }]);
  }

  // The feed, which brings the releases, has not been opened.
  await app.launch({ brand: 'tamsel', link: appLink('calendar') });
  await signInThroughNotifyMe();
  // The first figure may be 2 or 3, which leaves room for the countdown to run on during the test.
  await expect(page.getByText(/^ ?[23]:\d+:\d+$/)).toBeVisible();
  await expectAccessible(page, 'calendar');
  await signOut(page);
  await signInThroughNotifyMe();

  await button(page, 'Calendar grid toggle').click();
  await expect(page.getByRole('img', { name: 'The Evening Edit' })).toBeVisible();
  await expect(notifyMe(page)).toBeHidden();
  await expect(button(page, 'Calendar grid toggle')).toHaveAttribute('aria-pressed', 'true');
  // The grid has no "notify me" box, so the list must come back before the last press.
  await button(page, 'Calendar grid toggle').click();

  await notifyMe(page).click();
  // Unsubscribing removes the response instead of adding a second one that cancels it.
  await expect.poll(() => sandbox.shop.surveyResponses).toEqual([]);
  await expect(notifyMe(page)).not.toBeChecked();
});
