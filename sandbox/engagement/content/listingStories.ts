/*
 * Makes the messages attached to product listings from two small tables. A hero sits at row 0 with
 * its own cover, and an insert sits at a later row and wraps a teaser card for an existing
 * article.
 */
import { addressesAt } from '@/sandbox/engagement/addresses';
import { cover, message, story } from '@/sandbox/engagement/blocks';
import type { Section } from '@/sandbox/engagement/types';
import { articlesAt } from './articles';
import { articleCard } from './cards';

/**
 * `as const` keeps these as fixed tuples of literals; in the table below it also keeps the row a
 * number when destructured.
 */
const HEROES = [
  ['women-sweaters', 'sweaters-women', 'Knitwear', 'The Sweater Shop'],
  ['tamsel-app-women-sweaters', 'sweaters-tamsel', 'Knitwear', 'The Sweater Shop'],
  ['home-furniture', 'home-library', 'Home', 'Pieces to Keep'],
] as const;

const INSERTS = [
  ['women-sweaters', 2, 'cable-knit'],
  ['tamsel-app-women-sweaters', 2, 'cable-knit'],
  ['men-coats-jackets', 1, 'high-road'],
  ['men-blazers', 2, 'the-mill'],
] as const;

/** The pictures at the top of listings, and the stories between their rows. */
export const listingStories: Section = (origin) => {
  const at = addressesAt(origin);
  const heroes = HEROES.map(([categoryId, picture, eyebrow, title]) =>
    message('plp', `Hero of ${categoryId}`, {
      plpOptions: { categoryId, isHero: true, row: 0 },
      story: story(title, [cover(at.coverPicture(picture, 'square'), 1, { eyebrow, title })]),
    }),
  );
  // The story is nested: the outer one holds a single card, and that card carries the article's
  // full story. Naming the message by category keeps the two `cable-knit` inserts apart.
  const inserts = INSERTS.map(([categoryId, row, tag]) => {
    const article = articlesAt(origin)(tag);
    const card = { ...articleCard(origin, 'teaser', tag), name: article.title, story: article.story };
    return message('plp', `Story in ${categoryId}`, {
      plpOptions: { categoryId, row },
      story: story(article.title, [{ private_type: 'story', private_blocks: [card] }]),
    });
  });
  return { messages: [...heroes, ...inserts] };
};
