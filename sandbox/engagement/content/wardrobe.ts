/*
 * Builds the wardrobe's messages from two tables: landing cards from `ESSENTIALS`, then one brand
 * card for each key of `BRAND_EDITS`. Both turn a picture name into a slide and a category id into
 * a deep link, and differ in the fields that mark where the card belongs. It publishes no pages.
 */
import { addressesAt } from '@/sandbox/engagement/addresses';
import { button, deepLink, message } from '@/sandbox/engagement/blocks';
import type { Section } from '@/sandbox/engagement/types';
import { slide } from './slide';

type Edit = [title: string, picture: string, categoryId: string];

const ESSENTIALS: Edit[] = [
  ['A Coat for Years', 'alcove-coat', 'women-coats-jackets'],
  ['Knitwear First', 'flatlay-sweaters', 'men-sweaters'],
  ['The One Dress', 'alcove-dress', 'women-dresses'],
  ['Shoes to Resole', 'men-loafers', 'men-loafers'],
];

/** By section. The others, such as golf, fall back to their division's new arrivals. */
const BRAND_EDITS: Record<string, Edit> = {
  "Men's Tamsel Davrin Olvesk": ['Days Off', 'flatlay-polo-weekend', 'men-shop-all'],
  "Men's Davrin Olvesk": ['Soft Tailoring', 'alcove-blazer', 'men-blazers'],
  "Men's Original Label": ['From the Archive', 'closeup-shirt', 'men-shirts'],
  "Men's New Arrivals": ['New for Him', 'men-wardrobe', 'men-new-arrivals'],
  "Women's Davrin Olvesk Collection": ['After Six', 'flatlay-women', 'women-dresses'],
  "Women's Tamsel Davrin Olvesk": ['Town Days', 'townhouse-women', 'women-shop-all'],
  "Women's New Arrivals": ['New for Her', 'women-dresses', 'women-new-arrivals'],
  'Kids & Baby': ['Made to Be Handed Down', 'kids-new-arrivals', 'kids-new-arrivals'],
};

/**
 * Takes the leading word, which ends at the apostrophe or space: "Women's Tamsel Davrin Olvesk"
 * gives `women-new-arrivals`, and "Kids & Baby" gives `kids-new-arrivals`. A section's name must
 * therefore begin with its division.
 */
const arrivalsOf = (section: string) => `${/^\w+/.exec(section)?.[0].toLowerCase()}-new-arrivals`;

/** What the wardrobe shows under the pieces, and with each of them. */
export const wardrobe: Section = (origin) => {
  const at = addressesAt(origin);
  const toShelf = (categoryId: string) => deepLink(at.categoryLink(categoryId));

  const landing = ESSENTIALS.map(([title, picture, categoryId]) =>
    message(
      'wardrobe',
      title,
      {
        private_blocks: [slide(at.coverPicture(picture), { title, isSmall: true })],
        actions: toShelf(categoryId),
      },
      { wardrobeType: 'landing' },
    ),
  );

  const brands = Object.entries(BRAND_EDITS).map(([section, [title, picture, categoryId]]) => {
    // `ratio` comes after the spread, so 0.9 stands whatever the slide brought with it.
    const cover = { ...slide(at.coverPicture(picture), { title, isSmall: true }), ratio: 0.9 };
    const buttons = {
      private_type: 'CTARow',
      containerStyle: { marginTop: 12, gap: 10 },
      items: [
        button('Explore the brand', toShelf(categoryId), true),
        button('New arrivals', toShelf(arrivalsOf(section)), true),
      ],
    };
    // A card of new arrivals has one place to lead to, and is its own button.
    const hasButtons = categoryId !== arrivalsOf(section);
    // For "Men's New Arrivals" the category equals the derived `men-new-arrivals`, so the card
    // gets its cover alone and `plainCard` is false. "Men's Original Label" leads to `men-shirts`,
    // so it gets both buttons.
    const card = {
      private_type: 'Card',
      plainCard: hasButtons,
      containerStyle: { marginLeft: 20, marginRight: 20 },
      private_blocks: hasButtons ? [cover, buttons] : [cover],
      actions: toShelf(categoryId),
    };
    // The table's key is sent unchanged as `wardrobeBrandOption`, so rewording a key changes what
    // the app receives.
    return message('wardrobe', title, card, { wardrobeType: 'brand-content', wardrobeBrandOption: section });
  });

  return { messages: [...landing, ...brands] };
};
