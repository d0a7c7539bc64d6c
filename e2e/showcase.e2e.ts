/*
 * Walks through a showcase of interface samples that is reached from the account tab, opening
 * every listed sample and leaving it by its own button. Two tables drive the first test for both
 * brands: one for samples that open in a dialog, one for headers that replace the page. The later
 * tests go deeper into samples with a second screen and into the choice of a pill. The steps share
 * one page and run in order, so a sample has to be gone before the next one is pressed.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from './support/accessibility';
import { button, heading, option } from './support/locators';
import { accountTab } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Dialogs can be stacked, and the last in the document is the one to act on.
 */
const dialog = (page: Page) => page.getByRole('dialog').last();
const CLOSE = /^close/i;
/**
 * Matches at the end of a name, so both "Back" and "Go back" fit, while "Back Stack" does not.
 */
const BACK = /back$/i;

/** Each sample's button, a text that it shows, and the button that leaves it. */
const SAMPLES: [button: string, shows: string | undefined, leave: string | RegExp][] = [
  ['Blank Half Sheet', undefined, CLOSE],
  ['Text Only Half Sheet', 'You will be notified', CLOSE],
  ['Single Button Half Sheet', 'You will be notified', 'Secondary'],
  ['Row Button Half Sheet', 'Secondary', 'Primary'],
  ['Stacked Button Half Sheet', 'Primary', 'Secondary'],
  ['Title revealed on scroll', 'AC MONOGRAM', CLOSE],
  ['Persistent Title', 'Full Screen Modal', /^Close$/],
  ['Double CTA, back stack', 'AC MONOGRAM', /^Close$/],
  ['Image Swipe Carousel ( Image Only )', 'Preview', CLOSE],
  ['PLP Item With Infinite Scroll', 'The Everyday Cotton Polo Shirt', CLOSE],
  ['Option Pill Button', 'Yellow', CLOSE],
  ['Option Switch', 'Preview', CLOSE],
  ['Option Pill Container', 'New Arrivals', CLOSE],
  ['Selection Section', 'Size', CLOSE],
  ['Back Stack', 'Click Me', BACK],
  ['Back Stack WebView', 'Back Stack WebView', BACK],
];

/**
 * An undefined title skips the check of the heading for that header.
 */
const HEADERS: [button: string, title: string | undefined][] = [
  ['Header With One Line', 'Header With One Line'],
  ['Header With Two Lines', 'Checking Two Lines'],
  ['Header Without Back Button', 'Header Without Back Button'],
  ['Header With Only Icons', undefined],
];

async function openShowcase(page: Page) {
  await accountTab(page).click();
  await page.getByText('QM Foundations').click();
  await expect(heading(page, 'Half Sheet Modal')).toBeVisible();
}

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: every page of the showcase opens and closes`, async ({ app, page }) => {
    // Triples the timeout, since one test opens and closes 16 dialogs and 4 headers.
    test.slow();
    await app.launch({ brand });
    await openShowcase(page);
    await expectAccessible(page, 'showcase');

    for (const [name, shows, leave] of SAMPLES) {
      await button(page, name).click();
      // A sample without a text to look for is checked by the dialog itself.
      await expect(shows ? dialog(page).getByText(shows).first() : dialog(page)).toBeVisible();
      await dialog(page).getByRole('button', { name: leave }).first().click();
      // A dialog still on its way out could be taken by last() for the next sample.
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }

    for (const [name, title] of HEADERS) {
      await button(page, name).click();
      await expect(heading(page, 'Header Components')).toBeHidden();
      if (title) await expect(heading(page, title)).toBeVisible();
      // Anchored at both ends, so the buttons "Back Stack" and "Header Without Back Button" do not
      // match.
      await page.getByRole('button', { name: /^(go )?back$/i }).click();
      await expect(heading(page, 'Header Components')).toBeVisible();
    }
  });
}

test('the samples with a second screen lead there and back', async ({ app, page }) => {
  await app.launch();
  await openShowcase(page);
  const goBack = () => dialog(page).getByRole('button', { name: BACK }).click();

  await button(page, 'Double CTA, back stack').click();
  await button(page, 'Next').click();
  await expect(heading(page, 'Second Screen')).toBeVisible();
  await goBack();
  // Next can be pressed again only if the first screen is back; closing from the second screen
  // must then take the whole stack away.
  await button(page, 'Next').click();
  await dialog(page).getByRole('button', { name: CLOSE }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, 'Back Stack').click();
  await button(page, 'Click Me').click();
  await expect(heading(page, 'Second Screen')).toBeVisible();
  await goBack();
  await expect(button(page, 'Click Me')).toBeVisible();
});

test('one pill is selected at a time, and a preview starts afresh', async ({ app, page }) => {
  await app.launch();
  await openShowcase(page);
  const selected = page.getByRole('radio', { checked: true });

  await button(page, 'Option Pill Button').click();
  await option(page, 'Blue (100)').click();
  await option(page, 'XL (10)').click();
  // A single text demands a single match, so a second checked pill would fail here too.
  await expect(selected).toHaveText('XL(10)');

  await dialog(page).getByRole('button', { name: CLOSE }).click();
  await button(page, 'Option Pill Button').click();
  // Waits for the pills to be drawn, because a count of 0 would also hold on an empty dialog.
  await expect(option(page, 'XL (10)')).toBeVisible();
  await expect(selected).toHaveCount(0);
});
