/*
 * Composes four label pages, giving for each a title, an eyebrow, a picture key and a finished
 * story. `labelsAt` resolves pictures and links for one origin, and its inner helpers turn short
 * tuples into carousel blocks, which `label` then places beneath a cover. Products reach the rows
 * in two ways: looked up in the catalogue by category and brand, or named directly as samples.
 */
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { BRANDS } from '@/sandbox/catalogue/range/makeProduct';
import { samples } from '@/sandbox/catalogue/samples';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { cover, deepLink, paragraph, story, text } from '@/sandbox/engagement/blocks';
import type { Block } from '@/sandbox/engagement/types';
import { slide } from './slide';

/**
 * Read by position. The line is used by `captionedRow`; `shelfSlides` takes the first two parts
 * and would ignore a third.
 */
type Shelf = [title: string, categoryId: string, line?: string];

/**
 * One object shared by several blocks, so it must be treated as read-only: changing it through one
 * block would move the others.
 */
const SPACED = { marginTop: 16, marginBottom: 28 };

/**
 * Returns a list of one or none, not a product or undefined, so `flatMap` simply skips a category
 * where the main label has nothing. The filter has to come before the slice; otherwise a category
 * that opens with another brand would come out empty.
 */
const firstOfMainLabel = (categoryId: string) =>
  productsIn(categoryId)
    .filter(({ brand }) => brand === BRANDS.main)
    .slice(0, 1);

/**
 * Needs nothing from a product but its id, which lets catalogue entries and samples both be
 * passed.
 */
const productRow = (headerValue: string, products: { id: string }[], size = 'medium'): Block => ({
  private_type: 'ProductCarouselQM',
  size,
  items: products.map(({ id }) => ({ productId: id })),
  containerStyle: SPACED,
  options: { showHeader: true, headerValue, pageIndicator: true, progressIndicator: 'Track' },
});

/** The labels under the one roof, each with a page of its own. */
export function labelsAt(origin: string) {
  const { picture, coverPicture, categoryLink } = addressesAt(origin);

  // The parameter is called `name` because `picture` is already the address function here. The
  // same key serves the record and the cover, so the two cannot drift apart.
  const label = (title: string, eyebrow: string, name: string, blocks: Block[]) => ({
    title,
    eyebrow,
    picture: name,
    story: story(title, [
      cover(coverPicture(name), 0.8, { eyebrow, title }, { containerStyle: { marginBottom: 28 } }),
      ...blocks,
    ]),
  });

  // The fields after the spread win over any of the same name from `slide`. The category id
  // doubles as the item id, so a category should appear once per carousel.
  const shelfSlides = (shelves: Shelf[]) =>
    shelves.map(([title, categoryId]) => ({
      ...slide(coverPicture(categoryId), { eyebrow: 'Shop', title }),
      id: categoryId,
      name: title,
      actions: deepLink(categoryLink(categoryId)),
    }));

  // The carousel type is a parameter because two labels share this layout under different types. A
  // shelf without a line gets an empty string, so its overlay still has two text items. Pictures
  // and links both come from the category id: The Polo shows and opens `men-polo-shirts`.
  const captionedRow = (private_type: string, headerValue: string, shelves: Shelf[]): Block => ({
    private_type,
    containerStyle: SPACED,
    options: {
      showHeader: true,
      headerValue,
      pageIndicator: true,
      textBelow: true,
      progressIndicator: 'Dashed',
    },
    items: shelves.map(([title, categoryId, line = '']) => ({
      private_type: 'ImageWithOverlay',
      id: categoryId,
      name: title,
      accessibilityLabel: title,
      source: { uri: picture(categoryId) },
      textOverlay: {
        enabled: true,
        items: [text(title, 'title'), text(line, 'small', {}, { marginTop: 4 })],
      },
      actions: deepLink(categoryLink(categoryId)),
    })),
  });

  // The first row asks four categories for one product each, so it shows at most four, in the
  // order the categories are listed.
  return [
    label('Davrin Olvesk', 'The collection', 'townhouse-tailoring', [
      paragraph(
        'It began with one navy blazer, cut for a friend who wanted to wear it to the office and on the water. Every season since has started from that jacket and asked what belongs beside it.',
      ),
      productRow(
        'The pieces we never drop',
        ['men-blazers', 'women-dresses', 'men-coats-jackets', 'women-sweaters'].flatMap(firstOfMainLabel),
      ),
      paragraph(
        'The cloth comes from mills we have known for decades, and the patterns change only when a wearer gives us a reason.',
      ),
      {
        private_type: 'StackedCarouselB',
        containerStyle: SPACED,
        options: {
          showHeader: true,
          headerValue: 'Build the wardrobe',
          pageIndicator: true,
          autoplayConfig: { autoplayDelay: 500 },
        },
        items: shelfSlides([
          ['Blazers', 'men-blazers'],
          ['Shirts', 'men-shirts'],
          ['Sweaters', 'men-sweaters'],
          ['Loafers', 'men-loafers'],
        ]),
      },
    ]),
    label('Original Label', 'From the archive', 'closeup-sweaters-archive', [
      paragraph(
        'Original Label remakes the best of our first years stitch for stitch, on the same slow machines. Nothing is distressed: the wearing-in is left to you.',
      ),
      captionedRow('CardCarousel', 'Three to start with', [
        ['The Cable Knit', 'men-sweaters', 'Eleven cables, as in the first one.'],
        ['The Oxford', 'men-shirts', 'A collar that rolls by itself.'],
        ['The Polo', 'men-polo-shirts', 'Cotton mesh that fades well.'],
      ]),
    ]),
    label('Tamsel', 'Weekends', 'flatlay-polo-weekend', [
      paragraph(
        'Our younger label dresses the days off: bright polos, fleece for the ferry and a cap for everything else.',
      ),
      productRow(
        'Packed for Friday',
        [samples.polo, samples.salePartial, samples.singleVariant, samples.twoSizes],
        'small',
      ),
    ]),
    label('Davrin Olvesk Home', 'For the house', 'home-library', [
      paragraph(
        'We furnish a room as we fill a wardrobe: slowly, with a few good things that look better for being used.',
      ),
      captionedRow('SliderCarousel', 'Room by room', [
        ['The Library', 'home-furniture', 'A chair for the long chapters.'],
        ['The Bedroom', 'home-bedding', 'Percale, crisp from the first wash.'],
        ['The Hall', 'home-lighting', 'Brass that warms with the years.'],
      ]),
    ]),
  ];
}
