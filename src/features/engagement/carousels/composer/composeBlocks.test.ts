/*
 * Checks how composeBlocks turns stories and a tab's categories into blocks, without rendering
 * anything. The small builders keep the fixtures short: each text becomes one block, so a story
 * made without texts has nothing to draw. The cases cover stories placed by a tab, the source of a
 * slide's action, and stories that have no tab.
 */
import type { Category, StoryItem } from '@/commerce/records/engagement';
import { composeBlocks } from './composeBlocks';

const card = (text: string) => ({ private_type: 'Text', text });
const story = (id: string, category?: string, ...cards: string[]): StoryItem => ({
  id,
  category,
  private_blocks: cards.map(card),
});
const tabOf = (...categories: Category[]) => ({ id: 'home', title: 'Home', categories });

// The hero shows two edge cases: its only story has no blocks, yet an empty carousel remains, and
// its header stays off because a title is missing although showHeaderText is set.
test('sorts carousels, inline stories and the app’s own cards by their categories’ order', () => {
  const blocks = composeBlocks({
    tab: tabOf(
      { id: 'cards', order: 3, carouselType: 'card-medium', title: 'New', showHeaderText: true },
      { id: 'inline', order: 1, carouselType: 'static' },
      { id: 'store', order: 2, customType: 2, title: 'Yours', options: { title: 'My Store' } },
      { id: 'hero', order: 4, carouselType: 'timedHero', showHeaderText: true },
      { id: 'untyped', order: 5 },
    ),
    content: [
      story('a', 'cards', 'front', 'not shown'),
      story('b', 'inline', 'one'),
      story('c', 'cards', 'second'),
      story('d', 'inline', 'two'),
      story('without blocks', 'hero'),
      story('of another tab', 'elsewhere', 'lost'),
      story('without a category', undefined, 'lost'),
      story('e', 'untyped', 'lost'),
    ],
  });

  // An array given to toMatchObject must match in length, so this also proves that the stories
  // marked as lost and the untyped category yield no block.
  expect(blocks).toMatchObject([
    { id: 'b', order: 1, private_blocks: [card('one')] },
    { id: 'd', order: 1 },
    { private_type: 'MyStore', options: { title: 'My Store' } },
    {
      private_type: 'CardCarousel',
      size: 'medium',
      tab: 'home',
      options: { showHeader: true, headerValue: 'New' },
      items: [
        { id: 'a', text: 'front' },
        { id: 'c', text: 'second' },
      ],
    },
    { private_type: 'TimedHeroCarousel', items: [], options: { showHeader: false } },
  ]);
});

// The block here carries an action and the story none, so the result must be undefined.
test('a slide’s action is its story’s, never its block’s', () => {
  const [block] = composeBlocks({
    hasFixedCategory: true,
    content: [{ id: 'a', category: 'benefits', private_blocks: [{ actions: { type: 'phone' } }] }],
  });
  expect(block).toMatchObject({ private_type: 'StackedCarousel', items: [{ id: 'a', actions: undefined }] });
});

test('without a tab the options choose the carousel and its header', () => {
  const blocks = composeBlocks({
    hasFixedCategory: true,
    content: [story('a', 'stores', 'one')],
    carouselOptions: { carouselType: 'card-large', headerValue: 'Stores' },
  });
  expect(blocks).toMatchObject([
    { private_type: 'CardCarousel', size: 'large', options: { headerValue: 'Stores' } },
  ]);
});
