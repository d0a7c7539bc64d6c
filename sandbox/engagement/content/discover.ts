/*
 * Builds the carousels of Discover as pages, together with the messages that are their slides.
 * `tabsAt` lays out the carousels by tab, using the slide makers that `slidesAt` gives. Slides
 * stay functions until `discover` has settled the id of their page, because a message's own id and
 * its `category` both depend on it. `discover` then numbers the carousels and returns pages and
 * messages as two flat lists.
 */
import { addressesAt } from '@/sandbox/engagement/addresses';
import {
  type Caption,
  cover,
  deepLink,
  GUTTER,
  message,
  OPENS_STORY,
  WHITE,
} from '@/sandbox/engagement/blocks';
import { idOf } from '@/sandbox/engagement/idOf';
import type { Message, Page, Section } from '@/sandbox/engagement/types';
import { articleMessage, articlesAt } from './articles';
import { labelsAt } from './labels';
import { slide } from './slide';

// The app reports presses in these two carousels by their ids.
const TRENDING_STORIES = '9d64a2f8-71c5-4e0b-b3d9-08a5e7c41f62';
const FEATURED_CATEGORIES = 'e2c81b57-0a9d-47f3-8c64-5f1b39d7a4e0';

/** The hero keeps its foot for its timer and counter. */
const ABOVE_TIMER = 76;

/** Makes a slide once it is known which page it goes on. */
type Slide = (place: { tab: string; category: string }) => Message;

/**
 * The fields left out here are worked out in `discover`: `tab` from the key that the carousel is
 * listed under, and `order` from its position there.
 */
interface Carousel extends Omit<Page, 'id' | 'tab' | 'order'> {
  id?: string;
  slides: Slide[];
}

/**
 * Of what this gives, `article` and `shelf` are called to get a slide, `magazine` is already one,
 * and `labels` is a list of them.
 */
function slidesAt(origin: string) {
  const { coverPicture, backdrop, categoryLink, page } = addressesAt(origin);
  // Sets no action. Articles get theirs from `articleMessage`, while shelves and labels add their
  // own.
  const card = (picture: string, caption: Caption, lift?: number) => ({
    private_blocks: [slide(coverPicture(picture), caption, lift)],
    backgroundImage: backdrop(picture),
  });
  // The path in the first argument serves only to make the id, since the `inbox` among the fields
  // replaces it afterwards. The message therefore lands in `qmmag`, while its id comes from tab,
  // category and title, and the same slide can stand in two carousels under different ids.
  const own =
    (title: string, content: Message['content']): Slide =>
    (place) =>
      message(`qmmag/${place.tab}/${place.category}`, title, content, { inbox: 'qmmag', ...place });

  return {
    article:
      (tag: string, { paginationTag, lift }: { paginationTag?: string; lift?: number } = {}): Slide =>
      (place) => {
        const article = articlesAt(origin)(tag);
        // `articleMessage` spreads `content` last, so this slide replaces the default cover while
        // the story, the action and the deep link tag stay. Slides made without a `paginationTag`
        // hold it as undefined, which JSON leaves out.
        return articleMessage(origin, tag, {
          ...place,
          content: { ...card(article.picture, article, lift), paginationTag },
        });
      },
    // The category id is also the name of the picture: `women-dresses` chooses the slide's
    // picture, its backdrop and the page that the link opens.
    shelf: (title: string, categoryId: string) =>
      own(title, {
        ...card(categoryId, { title, isSmall: true }),
        actions: deepLink(categoryLink(categoryId)),
      }),
    magazine: own('The Magazine', {
      private_type: 'Card',
      containerStyle: { ...GUTTER, marginBottom: 20 },
      private_blocks: [
        cover(coverPicture('flatlay-magazine', 'square'), 1, {
          eyebrow: 'The new issue',
          title: 'The Magazine',
        }),
      ],
      actions: deepLink(page('qmmag')),
    }),
    labels: labelsAt(origin).map((label) =>
      own(label.title, { ...card(label.picture, label), actions: OPENS_STORY, story: label.story }),
    ),
  };
}

/**
 * Order counts here: the place of a carousel in its list becomes its `order`. Renaming a tab's key
 * changes the ids of its slides, and of those carousels that have no fixed id.
 */
function tabsAt(origin: string): Record<string, Carousel[]> {
  const { backdrop } = addressesAt(origin);
  const { article, shelf, labels, magazine } = slidesAt(origin);
  const articles = (...tags: string[]) => tags.map((tag) => article(tag));
  const tagged = (tag: string, paginationTag: string) => article(tag, { paginationTag });

  return {
    featured: [
      {
        title: 'This Season',
        carouselType: 'timedHero',
        slides: ['polo-shirt', 'the-mill', 'lawn-tennis'].map((tag) => article(tag, { lift: ABOVE_TIMER })),
      },
      {
        id: TRENDING_STORIES,
        title: 'Trending Stories',
        carouselType: 'grow',
        options: { trackType: 'Grow' },
        slides: [
          tagged('town-coat', 'Coats'),
          tagged('terrace-dress', 'Linen'),
          tagged('cable-knit', 'Knitwear'),
          tagged('regatta', 'Sailing'),
        ],
      },
      {
        title: 'Weekends Away',
        carouselType: 'slider',
        options: { trackType: 'Dashed' },
        slides: articles('island-weekend', 'high-road', 'flagship'),
      },
      {
        id: FEATURED_CATEGORIES,
        title: 'Featured Categories',
        carouselType: 'card-medium',
        options: { trackType: 'Track', image: backdrop('men-shop-floor') },
        slides: [
          shelf('Dresses', 'women-dresses'),
          shelf('Sweaters', 'men-sweaters'),
          shelf('Handbags', 'women-handbags'),
          shelf('Loafers', 'men-loafers'),
          shelf('For Children', 'kids-new-arrivals'),
        ],
      },
      { title: 'The Magazine', carouselType: 'static', slides: [magazine] },
    ],
    brands: [
      { title: 'Our Labels', carouselType: 'stacked', options: { trackType: 'Track' }, slides: labels },
      {
        title: 'From the Workshop',
        carouselType: 'card-large',
        options: { trackType: 'Dashed', image: backdrop('loafers-workshop') },
        slides: articles('repairs', 'collection', 'tamsel', 'hand-me-downs', 'your-vote'),
      },
    ],
    home: [
      {
        title: 'Rooms We Love',
        carouselType: 'stacked',
        options: { trackType: 'Dashed' },
        slides: articles('reading-corner', 'guest-room', 'lamplight'),
      },
      {
        title: 'Shop the House',
        carouselType: 'card-small',
        options: { trackType: 'Track', image: backdrop('home-furniture') },
        slides: [
          shelf('Bedding', 'home-bedding'),
          shelf('Lighting', 'home-lighting'),
          shelf('Furniture', 'home-furniture'),
          shelf('Gifts', 'gifts-for-her'),
        ],
      },
    ],
    restaurants: [
      {
        title: 'At Our Table',
        carouselType: 'grow',
        options: { footerPagination: true },
        slides: [
          tagged('club-room', 'The Club Room'),
          tagged('harbor-cafe', 'Harbor Café'),
          tagged('apple-tart', 'Recipes'),
        ],
      },
    ],
  };
}

/** The four tabs of Discover. Their carousels stand on dark pictures, so they are lettered in white. */
export const discover: Section = (origin) => {
  const carousels = Object.entries(tabsAt(origin)).flatMap(([tab, list]) =>
    list.map(({ slides, options, ...fields }, index) => {
      // Without a fixed id, one is made from tab and title, as from `home/Rooms We Love`.
      // Retitling such a carousel thus changes its id, and with it the category and ids of its
      // slides. Two carousels of the same title in one tab would share an id unless one of them is
      // fixed.
      const id = fields.id ?? idOf(`${tab}/${fields.title}`);
      // The computed `id` follows the spread, so it also stands where the carousel gave none. The
      // carousel's options come after the defaults and can override them: Trending Stories keeps
      // the white header and the progress indicator and adds its `trackType`. Numbering starts at
      // 1 in each tab, so Our Labels is 1 and From the Workshop is 2.
      const page: Page = {
        ...fields,
        id,
        tab,
        order: index + 1,
        options: { headerColor: WHITE, progressIndicator: true, ...options },
      };
      // The same `id` goes to the page and to its slides as their `category`, which is what ties
      // them together once the lists are separated below.
      return { page, messages: slides.map((make) => make({ tab, category: id })) };
    }),
  );
  return {
    pages: carousels.map(({ page }) => page),
    messages: carousels.flatMap(({ messages }) => messages),
  };
};
