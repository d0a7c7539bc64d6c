/*
 * Checks how the quiz's conversation endpoint judges the pages it is sent, and that the planned
 * quiz has its pictures. The small builders at the top make answered pages, which the cases string
 * together in quiz order or deliberately out of it.
 */
import { quizPicture } from '@/sandbox/images/quizPicture';
import { settings } from '@/sandbox/settings';
import { createStyleQuiz } from './createStyleQuiz';
import { planQuiz } from './quizPages';

const started = { project: settings.styleQuizApiKey, locale: 'en', conversation: 'c' };

/**
 * Every choice passed in is marked as selected, so calling it with a slug alone makes a page that
 * is complete but has no answer.
 */
const page = (slug: string, ...chosen: string[]) => ({
  slug,
  complete: true,
  questions: [{ choices: chosen.map((choice) => ({ slug: choice, selected: true })) }],
});
const intro = page('intro-page', 'start now');
const forMen = page('shopping-for-page', 'men');

it.each([
  ['a new conversation', {}, 200],
  ['an answered page', { pages: [intro, forMen, page('men-fit-page', 'slim')] }, 200],
  ['another project', { project: 'other' }, 401],
  ['a document that has lost a field', { conversation: undefined, pages: [intro] }, 400],
  ['a page out of order', { pages: [intro, forMen, page('interests-page', 'arts')] }, 422],
  ['no choice', { pages: [intro, page('shopping-for-page')] }, 422],
  [
    'two choices of a button question',
    { pages: [intro, forMen, page('men-fit-page', 'slim', 'relaxed')] },
    422,
  ],
])('answers %s', async (_, fields, status) => {
  // Case fields replace the starting ones. `JSON.stringify` leaves out keys that are undefined, so
  // `conversation: undefined` really sends a document without that field.
  const body = JSON.stringify({ ...started, ...fields });
  const response = await createStyleQuiz().request('/api/v4/runtime/conversations', { method: 'POST', body });
  expect(response.status).toBe(status);
});

it('has a picture for every page and choice that names one', () => {
  // All these answers are given at once so that the plan takes in the pages of each branch.
  const pages = planQuiz(['women', 'men', 'kids', 'home', 'girls_2T-6', 'boys_8-20']);
  const names = pages.flatMap(({ background, options }) => [
    ...(background ? [`m_${background}_bg`] : []),
    ...options.flatMap(({ picture }) => picture ?? []),
  ]);
  // Guards the check below, which would pass on an empty list of names.
  expect(names.length).toBeGreaterThan(59);
  expect(names.filter((name) => !quizPicture(name))).toEqual([]);
});
