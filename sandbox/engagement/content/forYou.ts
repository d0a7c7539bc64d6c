/*
 * Builds the pages of one tab together with the messages that fill them. `placesAt` describes the
 * tab from top to bottom as a list of places, some drawn by a numbered app template and others
 * holding entries of their own. `forYou` walks that list twice, once to make the pages and once to
 * flatten the entries into messages. The two halves are joined by the place's id, which becomes
 * the message's category, so ids must be settled before either half is built.
 */
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { addressesAt } from '@/sandbox/engagement/addresses';
import {
  cover,
  deepLink,
  GUTTER,
  image,
  message,
  OPENS_STORY,
  paragraph,
  story,
  WHITE,
} from '@/sandbox/engagement/blocks';
import { idOf } from '@/sandbox/engagement/idOf';
import { callToAction, mediaParts } from '@/sandbox/engagement/storyParts';
import type { Block, Message, Page, Section } from '@/sandbox/engagement/types';
import { articlesAt } from './articles';
import { slide } from './slide';

// The app knows these two pages by their ids.
const JUST_FOR_YOU = '5b0e7c1a-3f42-4d86-9a17-c2e84f6d0b31';
const WISHLIST_IDEAS = 'a67d3dcd-12b5-48e9-b79f-e0dbcc7ed48d';

/** The app's own cards. */
const TEMPLATES = { gap: 1, myStore: 2, wishlist: 3, recentlyViewed: 4, todaysEdit: 5, header: 6 };

/**
 * An entry has no id, inbox or category of its own; `forYou` supplies the inbox and category from
 * the place that holds it.
 */
interface Entry extends Pick<Message, 'title' | 'content'> {
  audience?: Message['audience'];
}

/**
 * `tab` and `order` are left out because `forYou` sets them from the tab name and the position in
 * the list. An `id` is needed just where the app expects a fixed one.
 */
interface Place extends Omit<Page, 'id' | 'tab' | 'order'> {
  id?: string;
  entries?: Entry[];
}

/**
 * Gives back the fields that `told` reads from an article, so this story can stand in the carousel
 * beside the tagged ones without having a tag. The grid takes the first four dresses of the
 * category, or fewer if it holds fewer.
 */
function lookbook(origin: string) {
  const at = addressesAt(origin);
  const caption = { eyebrow: 'The lookbook', title: 'Town and Country' };
  const pictures = ['alcove-coat', 'highlands-autumn', 'flatlay-sweaters', 'townhouse-women', 'alcove-dress'];
  const dresses = productsIn('women-dresses').slice(0, 4);
  const blocks: Block[] = [
    cover(at.coverPicture('women-dresses'), 0.75, caption, { containerStyle: { marginBottom: 28 } }),
    paragraph('One suitcase, two addresses. These are the pieces that are at home in both.'),
    {
      private_type: 'SideBySideToggle',
      left: { title: 'In town' },
      right: { title: 'In the country' },
      containerStyle: { ...GUTTER, marginBottom: 36 },
    },
    {
      private_type: 'ParallaxImageGrid',
      items: pictures.map((key) => ({
        key,
        source: { uri: at.picture(key) },
        size: { width: 168, height: 224 },
      })),
    },
    { private_type: 'Container', containerStyle: { height: 70 } },
    mediaParts(at).productGrid(dresses.map(({ id }) => id)),
    callToAction(['Shop the lookbook', at.categoryLink('women-new-arrivals')]),
  ];
  // The picture key is the one the story's cover uses above; change both together, or the slide
  // will open a story with a different cover.
  return { ...caption, picture: 'women-dresses', story: story(caption.title, blocks) };
}

function placesAt(origin: string): Place[] {
  const at = addressesAt(origin);

  // Turns a tale into an entry whose slide opens the story carried in the same content. Without
  // `audience` the field stays undefined.
  const told = (tale: ReturnType<typeof lookbook>, audience?: Entry['audience']): Entry => ({
    title: tale.title,
    audience,
    content: {
      private_blocks: [slide(at.coverPicture(tale.picture), tale)],
      actions: OPENS_STORY,
      story: tale.story,
    },
  });
  const article = (tag: string, audience?: Entry['audience']) => told(articlesAt(origin)(tag), audience);
  // The picture falls back to the category's own id: Handbags uses `women-handbags` for both,
  // while Dresses links to `women-dresses` but shows `alcove-dress`.
  const shelf = (title: string, categoryId: string, picture = categoryId): Entry => ({
    title,
    content: {
      private_blocks: [slide(at.coverPicture(picture), { title, isSmall: true })],
      actions: deepLink(at.categoryLink(categoryId)),
    },
  });
  const wardrobe = { eyebrow: 'QM Wardrobe', title: 'Style What You Own' };

  // The sequence here is the sequence on the tab, since `order` is counted from it: Header is 1,
  // Just for You is 3 and My Store is 10. Inserting a place renumbers those after it.
  return [
    { title: 'Header', customType: TEMPLATES.header },
    {
      title: 'FOR_YOU_BACKGROUND',
      carouselType: 'static',
      entries: [
        { title: 'Background', content: { private_blocks: [image(at.picture('panelled-wall'), 0.75)] } },
      ],
    },
    {
      id: JUST_FOR_YOU,
      title: 'Just for You',
      carouselType: 'card-large',
      options: { trackType: 'Dashed' },
      entries: [
        // The answers of the style quiz bring these to the front.
        article('terrace-dress', { vorerozivoroDivision: 'women' }),
        article('polo-shirt', { vorerozivoroDivision: 'onlymen' }),
        article('hand-me-downs', { vorerozivoroDivision: 'kid' }),
        article('reading-corner', { vorerozivoroDivision: 'home' }),
        article('island-weekend'),
        told(lookbook(origin)),
        article('town-coat'),
        article('flagship'),
      ],
    },
    { title: 'Recent Orders', customType: TEMPLATES.gap },
    { title: 'Wishlist', customType: TEMPLATES.wishlist },
    {
      id: WISHLIST_IDEAS,
      title: 'Ideas for your wishlist',
      carouselType: 'card-small',
      entries: [
        shelf('Dresses', 'women-dresses', 'alcove-dress'),
        shelf('Knitwear', 'men-sweaters', 'flatlay-sweaters'),
        shelf('Handbags', 'women-handbags'),
        shelf('Loafers', 'men-loafers'),
        shelf('Lighting', 'home-lighting'),
      ],
    },
    { title: 'Today’s Edit', customType: TEMPLATES.todaysEdit },
    {
      title: 'Wardrobe',
      carouselType: 'static',
      entries: [
        {
          title: wardrobe.eyebrow,
          content: {
            private_type: 'Card',
            containerStyle: { marginLeft: 20, marginRight: 20, marginBottom: 56 },
            private_blocks: [cover(at.coverPicture('men-wardrobe'), 0.8, wardrobe)],
            actions: deepLink(at.page('wardrobe')),
          },
        },
      ],
    },
    { title: 'Recently Viewed', customType: TEMPLATES.recentlyViewed },
    { title: 'My Store', customType: TEMPLATES.myStore },
  ];
}

/** The For You tab. It stands on a dark wall, so it is lettered in white. */
export const forYou: Section = (origin) => {
  const tab = 'foryou';
  // The derived id comes first so that a place's own id overrides it. For the others the title is
  // part of the id: Wardrobe gets `idOf('foryou/Wardrobe')`, so a new title means a new id, and
  // two places must not share one.
  const places = placesAt(origin).map((place) => ({ id: idOf(`${tab}/${place.title}`), ...place }));
  // Entries are dropped from the page and sent as messages instead. A place's options are spread
  // last, so Just for You keeps the white header and adds its dashed track. Places without
  // entries, such as Header, yield a page and no messages.
  return {
    pages: places.map(({ entries: _entries, options, ...page }, index) => ({
      ...page,
      tab,
      order: index + 1,
      options: { headerColor: WHITE, progressIndicator: true, ...options },
    })),
    messages: places.flatMap(({ id: category, entries = [] }) =>
      entries.map(({ title, content, audience }) =>
        message(`qmmag/${tab}/${category}`, title, content, { inbox: 'qmmag', tab, category, audience }),
      ),
    ),
  };
};
