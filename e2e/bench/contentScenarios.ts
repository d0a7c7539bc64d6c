/*
 * Measures how long a press takes to bring up content screens, and the longest task while their
 * lists or carousels move. Each scenario first gets the app to the screen before the press, then
 * calls `slowDown`, so that launching and signing in are not slowed, and returns its readings
 * under the names the report gets. `timePress` needs a selector that matches nothing until the
 * awaited screen is there, which is why some selectors leave out hidden screens.
 */
import type { Page } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { phoneViewport } from '@/e2e/support/chromium';
import { card, shownList } from '@/e2e/support/editorial';
import { bottomTabs, button } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { longestTask } from './measureTasks';
import { timePress } from './stopwatch';
import type { Scenario } from './visit';

export const sampleStory = {
  scene: 'Home',
  title: 'A Corner to Read In',
  text: 'Put the chair where the afternoon light falls',
};

/** Screens that are not in front stay in the page. */
const inFront = (selector: string) => `${selector}:not([aria-hidden=true] *)`;

const tab = (page: Page, name: string) => bottomTabs(page).getByRole('tab', { name });

/** From the middle of the screen. Finding an element would be a long task of the driver's own. */
async function swipe(page: Page, distance: number) {
  const [x, y] = [phoneViewport.width / 2, phoneViewport.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 12 });
  await page.mouse.up();
  // Lets the carousel come to rest, so that the next swipe doesn't catch it in motion.
  await page.waitForTimeout(600);
}

/** A launch into the shop leaves the first tab undrawn. */
export const forYou: Scenario = async ({ app, page, slowDown }) => {
  await app.launch({ link: appLink('shop') });
  await button(page, 'Women').waitFor();

  await slowDown();
  return {
    forYou: await timePress(tab(page, 'For You'), { selector: inFront('[data-testid=current-slide]') }),
  };
};

export const discover: Scenario = async ({ app, page, slowDown }) => {
  await app.launch();
  await page.getByTestId('current-slide').first().waitFor();
  const hero = '[data-testid=timed-hero-carousel]';

  await slowDown();
  const discover = await timePress(tab(page, 'Discover'), {
    selector: `${hero} [data-testid=current-slide]`,
  });
  // Brings the carousel under the pointer before the measurement starts, so scrolling to it isn't
  // part of the task.
  await page.locator(hero).first().hover();
  await page.waitForTimeout(1000);
  const swipeTask = await longestTask(page, async () => {
    for (const distance of [-150, -150, 150]) await swipe(page, distance);
  });

  await page.getByRole('tab', { name: sampleStory.scene, exact: true }).click();
  // The press is over when the story's text appears anywhere in the app, so the text must not be
  // on the screen before.
  const story = await timePress(card(page, sampleStory.title).first(), {
    selector: '#root',
    text: sampleStory.text,
  });
  return { discover, swipeTask, story };
};

export const feed: Scenario = async ({ app, page, slowDown }) => {
  await app.launch({ brand: 'tamsel', link: appLink('shop') });
  await button(page, 'Women').waitFor();

  await slowDown();
  const feed = await timePress(tab(page, 'Feed'), { selector: inFront('[aria-label="Content card"]') });
  await page.getByTestId('splash').waitFor({ state: 'hidden' });
  // The list is looked up here, ahead of the measurement, so that the search doesn't count as a
  // task of the app.
  const feedList = await shownList(page).evaluateHandle((list) => list);
  const feedTask = await longestTask(page, () =>
    feedList.evaluate(async (list) => {
      // A drag, a fling and the way back.
      for (const step of [30, 120, -120]) {
        for (let frame = 0; frame < 40; frame++) {
          // Over 40 frames the steps come to 1200 px down, 4800 px down and 4800 px back up, if
          // the list is long enough.
          list.scrollTop += step;
          await new Promise(requestAnimationFrame);
        }
      }
    }),
  );
  return { feed, feedTask };
};

/** From For You, after a restart, so that the account tab is drawn for the first time. */
export const orders: Scenario = async ({ app, page, slowDown }) => {
  await app.launch();
  await signIn(page);
  await app.restart();
  const viewAll = button(page.getByTestId('recent-order'), 'View all');
  // Waits until the button stands still on screen, which would otherwise fall into the slowed
  // part.
  await viewAll.hover();

  await slowDown();
  return { orders: await timePress(viewAll, { selector: inFront('[role=group][aria-label^="Order #"]') }) };
};
