/*
 * Tests how typed text is marked in a title and how recent searches are kept. The marking cases
 * turn the segments back into text, with brackets around the highlighted ones.
 */
import { storage } from '@/platform/storage/storage';
import { highlightStr } from './highlightStr';
import { addToHistory, getHistory } from './searchHistory';

it.each([
  ['Linen Shirt', 'IN', 'L[in]en Shirt'],
  ['Cotton', 't', 'Co[t][t]on'],
  ['No. 5 Polo', '.', 'No[.] 5 Polo'],
  ['Polo (Navy)', '(', 'Polo [(]Navy)'],
  ['Polo', '(o+)+$', 'Polo'],
  ['Polo', '', 'Polo'],
])('highlights in "%s" the typed text "%s"', (title, query, expected) => {
  expect(
    highlightStr(title, query)
      .map(({ str, isHighlight }) => (isHighlight ? `[${str}]` : str))
      .join(''),
  ).toBe(expected);
});

it('keeps the five latest searches, each once', async () => {
  // After f the list reads f, e, d, c, b, since a has dropped out; adding c again moves it to the
  // front.
  for (const title of 'abcdefc') await addToHistory({ title });
  expect((await getHistory()).map(({ title }) => title).join('')).toBe('cfedb');
});

it.each(['{broken', '{"title":"a"}', '[null, 7]'])(
  'shows no recent searches for the stored text %s',
  async (text) => {
    await storage.setItem('SEARCH_MODAL_HISTORY_KEY', text);
    expect(await getHistory()).toEqual([]);
  },
);
