/*
 * Makes the blocks that stories are put together from, as plain objects whose `private_type` says
 * how the app draws them. Blocks of words and buttons stand alone at the top level, while those
 * with pictures, films or products come from `mediaParts`, which needs the addresses of one
 * origin. Small shared helpers give buttons, tiles, icons and product lists a single shape.
 * `pickedFrom` supplies the ids for the product blocks: it filters before it cuts to the count, so
 * it can return fewer than asked, or none.
 */
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { isOtherBrand } from '@/sandbox/shop/baskets/products';
import type { Addresses } from './addresses';
import {
  button,
  type Caption,
  cover,
  deepLink,
  GUTTER,
  INK,
  image,
  overlay,
  TYPE,
  text,
  WHITE,
} from './blocks';
import type { Block } from './types';

const SAND = '#f4efe6';
/**
 * Shared by many blocks, so spread it to vary it, as `contactRow` does, and never change it in
 * place.
 */
const SPACED = { ...GUTTER, marginBottom: 28 };
/**
 * Sent beside the product ids and not joined to them here.
 */
const APP_PRODUCT_LINK = 'zuzir://product/';

type Link = [label: string, address: string];
export type Tile = [picture: string, header: string, words: string, link?: string];

/**
 * A `Link` holds a bare address, and this is where it becomes an action. In a block with two
 * buttons the first is filled and the second outlined.
 */
const cta = ([label, address]: Link, isOutlined = false) => button(label, deepLink(address), isOutlined);

const dots = {
  dotColor: INK,
  inactiveDotColor: INK,
  inactiveDotOpacity: 0.25,
  inactiveDotScale: 1,
  dotSize: 6,
  dotSpacing: 4,
  position: 'default',
  positionOffset: 4,
};
/**
 * Only the width differs between carousels: 80 percent for `gallery` and 72 for `slides`, so a
 * little of the next item can show.
 */
const sliding = (itemWidthPercent: number) => ({
  itemWidthPercent,
  itemHorizontalPaddingPercent: 12,
  activeSlideAlignment: 'start',
});

export const divider = {
  private_type: 'Divider',
  options: { thickness: 1, color: '#dcd6cb' },
  containerStyle: SPACED,
};

export const callToAction = (link: Link): Block => ({ ...cta(link), containerStyle: SPACED });

export const twoButtons = (left: Link, right: Link): Block => ({
  private_type: 'TwinCTA',
  containerStyle: SPACED,
  buttonSpacing: { marginLeft: 10 },
  contents: { leftCTA: cta(left), rightCTA: cta(right, true) },
});

export const stackedButtons = (top: Link, bottom: Link): Block => ({
  private_type: 'StackedButtons',
  containerStyle: SPACED,
  buttonSpacing: { marginBottom: 10 },
  contents: { topCTA: cta(top), bottomCTA: cta(bottom, true) },
});

/**
 * These buttons skip `cta` because their actions are a call and a letter, not deep links.
 * `subject` goes into the letter only.
 */
export const contactRow = (subject: string): Block => ({
  private_type: 'CTARow',
  containerStyle: { ...SPACED, gap: 10 },
  items: [
    button('Call us', { type: 'phone', value: 18005550142 }, true),
    button('Write to us', { type: 'email', value: 'care@davrinolvesk.example', subject }, true),
  ],
});

/**
 * The curly quotation marks are added here, so pass the words without them.
 */
export const quotation = (words: string, speaker: string): Block => ({
  private_type: 'Container',
  containerStyle: {
    backgroundColor: SAND,
    paddingLeft: 32,
    paddingRight: 32,
    paddingVertical: 40,
    marginTop: 8,
    marginBottom: 28,
  },
  items: [
    text(`“${words}”`, 'title', { textAlign: 'center' }),
    text(speaker, 'eyebrow', { textAlign: 'center' }, { marginTop: 14 }),
  ],
});

/**
 * `eventInfo` is handed on untouched, so it must already have the form that the countdown reads.
 */
export const countdown = (title: string, eventInfo: object): Block => ({
  private_type: 'Container',
  containerStyle: { ...SPACED, marginTop: 8 },
  items: [
    text(title, 'title', { textAlign: 'center' }),
    {
      private_type: 'Countdown',
      eventInfo,
      textStyle: { color: INK, textAlign: 'center' },
      containerStyle: { marginTop: 12 },
    },
    text('days, hours and minutes', 'small', { textAlign: 'center' }),
  ],
});

export const banner = (eyebrow: string, words: string, link: Link): Block => ({
  private_type: 'TextBanner',
  containerStyle: {
    backgroundColor: INK,
    paddingLeft: 32,
    paddingRight: 32,
    paddingVertical: 40,
    marginBottom: 28,
  },
  contents: {
    Eyebrow: { ...text(eyebrow, 'eyebrow', { color: WHITE, textAlign: 'center' }), enabled: true },
    Text: text(words, 'title', { color: WHITE, textAlign: 'center' }, { marginTop: 8, marginBottom: 20 }),
    CTA: cta(link, true),
  },
});

/**
 * Unlike a button, the text link carries its address as a plain string, with no deep link around
 * it.
 */
export const titleWithLink = (title: string, [label, link]: Link): Block => ({
  private_type: 'TitleWithLink',
  containerStyle: { ...GUTTER, marginTop: 8, marginBottom: 16 },
  contents: {
    Text: text(title, 'title'),
    TextLink: { ...text(label, 'eyebrow', { textDecorationLine: 'underline' }), enabled: true, link },
  },
});

/** The first products of a category that both apps sell, as both print most stories. */
export const pickedFrom = (categoryId: string, count: number, material?: string) =>
  productsIn(categoryId)
    .filter((product) => !isOtherBrand(product) && (!material || product.material === material))
    .slice(0, count)
    .map(({ id }) => id);

/** The parts of a story that hold pictures, films or products. */
export function mediaParts(at: Addresses) {
  // Only ids go into the document. Names, prices and pictures are looked up at `baseUrl` when the
  // block is shown, so a story does not go stale when a price changes.
  const products = (ids: string[]) => ({
    baseUrl: at.productService,
    deepLinkUrl: APP_PRODUCT_LINK,
    items: ids.map((productId) => ({ productId })),
  });
  // The result is spread into the block beside its `options`, so it must not gain a field of that
  // name, which would replace the block's own. A tile without a link keeps `link` undefined.
  const tiles = (list: Tile[], ratio: number) => ({
    items: list.map(([picture, header, words, link]) => ({
      source: { uri: at.picture(picture) },
      ratio,
      link,
      showText: true,
      header: { value: header },
      text: { value: words },
    })),
    headerStyle: { ...TYPE.title, fontSize: 18, lineHeight: 24, color: INK },
    textStyle: { ...TYPE.small, color: INK },
  });
  const icon = (picture: string) => ({
    source: { uri: at.picture(picture, 'square') },
    iconWidth: 64,
    iconSpacing: 16,
    ratio: 1,
  });
  // `fields` comes last so that a caller can replace anything, even the type: `filmWithWords`
  // turns the block into a `VideoOverlay` this way. Playback does not start by itself unless
  // `autoPlay` is passed.
  const film = (fields: object): Block => ({
    private_type: 'Video',
    source: { src: at.film, ratio: 0.8 },
    muted: true,
    repeat: true,
    ...fields,
  });

  return {
    film,
    // The caller's fields follow `autoPlay` and `textOverlay`, so they can override both.
    filmWithWords: (caption: Caption, fields = {}) =>
      film({ private_type: 'VideoOverlay', autoPlay: true, textOverlay: overlay(caption), ...fields }),
    captioned: (picture: string, caption: string): Block => ({
      private_type: 'ImageWithText',
      containerStyle: SPACED,
      contents: {
        Image: image(at.picture(picture, 'square'), 1),
        Text: text(caption, 'small', {}, { marginTop: 8 }),
      },
    }),
    // The paddings add up: 16 on the row and 4 on each picture leave 20 at the outer edges and 4 +
    // 4 = 8 between the two. Change them together to keep the edges in line with the carousels,
    // which start at 20.
    pair: (...sides: [picture: string, title: string, link: string][]): Block => ({
      private_type: 'SideBySideImages',
      containerStyle: { paddingLeft: 16, paddingRight: 16, marginBottom: 28 },
      items: sides.map(([picture, title, link]) =>
        cover(
          at.coverPicture(picture),
          0.75,
          { title, isSmall: true },
          { link, containerStyle: { paddingLeft: 4, paddingRight: 4 } },
        ),
      ),
    }),
    // With two columns, four tiles fill two rows.
    grid: (...list: Tile[]): Block => ({
      private_type: 'ImageGrid',
      containerStyle: { ...GUTTER, marginBottom: 12 },
      options: {
        numColumns: 2,
        spaceBetweenHorizontal: 10,
        spaceBetweenVertical: 18,
        textPadding: { paddingTop: 8, justifyContent: 'flex-start' },
      },
      ...tiles(list, 0.8),
    }),
    // Padded on the left only, so the slides can run on to the right edge.
    gallery: (...list: Tile[]): Block => ({
      private_type: 'ImageCarousel',
      containerStyle: { paddingLeft: 20, marginBottom: 28 },
      options: { ...sliding(80), backgroundColor: SAND, textPadding: { padding: 16 } },
      pageCounter: true,
      pageCounterStyle: { marginTop: 10 },
      pageNumberStyle: { ...TYPE.eyebrow, color: INK },
      ...tiles(list, 0.8),
    }),
    // Reads the third entry of a tile as the eyebrow over the title, not as a sentence below it.
    // The words lie on the picture, hence `coverPicture` instead of `picture`.
    slides: (...list: Tile[]): Block => ({
      private_type: 'CustomCarousel',
      containerStyle: { paddingLeft: 20, marginBottom: 20 },
      options: { ...sliding(72), inactiveSlideOpacity: 0.7 },
      pagination: dots,
      items: list.map(([picture, title, eyebrow, link]) =>
        cover(at.coverPicture(picture), 0.75, { title, eyebrow, isSmall: true }, { link }),
      ),
    }),
    note: ([picture, title, words]: Tile): Block => ({
      private_type: 'TextWithIcon',
      containerStyle: { ...GUTTER, marginBottom: 20 },
      contents: { Image: icon(picture), Title: text(title, 'eyebrow'), Subtitle: text(words, 'small') },
    }),
    // Copies the shared `divider` with spacing of its own, which leaves the one used between
    // paragraphs as it was.
    linkRow: ([picture, eyebrow, words, link]: Tile): Block => ({
      private_type: 'IconText',
      containerStyle: { ...GUTTER, marginBottom: 16 },
      link,
      contents: {
        Image: icon(picture),
        Eyebrow: { ...text(eyebrow, 'eyebrow'), enabled: true },
        Text: text(words, 'body'),
        Icon: { type: 'rightCategoryArrow' },
        Divider: { ...divider, containerStyle: { ...GUTTER, marginBottom: 16 } },
      },
    }),
    // At 45 percent each, two products take 90 percent of the width and leave room for a glimpse
    // of a third.
    productRow: (ids: string[]): Block => ({
      private_type: 'ProductCarousel',
      containerStyle: { paddingLeft: 16, marginBottom: 20 },
      options: { itemWidthPercent: 45, itemHorizontalPaddingPercent: 1, activeSlideAlignment: 'start' },
      ...products(ids),
    }),
    productGrid: (ids: string[]): Block => ({
      private_type: 'GridWall',
      containerStyle: { ...GUTTER, marginBottom: 20 },
      options: { spaceBetweenHorizontal: 10, spaceBetweenVertical: 8 },
      ...products(ids),
    }),
  };
}
