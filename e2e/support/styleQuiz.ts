import { expect, type Page } from '@playwright/test';
import { button } from './locators';

export const quizDialog = (page: Page) => page.getByRole('dialog', { name: 'The style quiz' });

export const quizOption = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: `Style quiz option, ${name}`, exact: true });

/** Waits for a question to have come in. */
export const expectQuestion = (page: Page, words: string) =>
  expect(page.getByRole('heading', { name: words })).toBeVisible();

export async function answer(page: Page, question: string, ...options: string[]) {
  await expectQuestion(page, question);
  for (const name of options) await quizOption(page, name).click();
  await button(page, 'Continue').click();
}

/** The shortest way from the start page to the end page. */
export async function answerForTheHome(page: Page) {
  await button(page, 'START NOW').last().click();
  await answer(page, 'Who are you shopping for?', 'Home');
  await expectQuestion(page, 'Which room');
  await button(page, 'Bedroom').click();
  await answer(page, 'What feels like home?', 'Refined');
  await answer(page, 'What inspires you?', 'Arts');
  await expect(button(page, 'Explore')).toBeVisible();
}

/** Turns down the quiz that the main brand raises for an account without answers. */
export async function skipQuiz(page: Page) {
  await button(quizDialog(page), 'Skip for now').click();
  await expect(quizDialog(page)).toBeHidden();
}
