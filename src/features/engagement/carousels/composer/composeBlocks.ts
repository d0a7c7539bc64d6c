/*
 * Turns a flat list of stories into the ordered blocks that the feed draws. Stories are grouped by
 * category id, each group is matched with a category of the tab or with a made-up fixed one, and
 * the category's carousel type decides between inline stories and one carousel. The app's own
 * cards come from the tab's categories alone, and a final sort by order merges both kinds.
 */
import { groupBy } from 'es-toolkit/array/groupBy';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import type { Category, InboxBlock, StoryItem, Tab } from '@/commerce/records/engagement';
import type { CarouselItem, CarouselOptions } from '@/features/engagement/carousels/types';
import { recordsOf } from '@/features/engagement/renderer/Block';

/** The app's own cards, by a category's `customType`. */
const customCategoryTypes = [
  undefined,
  'RecentOrders',
  'MyStore',
  'WishlistComponent',
  'RecentlyViewedComponent',
  'TodaysEdit',
];

export interface ComposerOptions extends CarouselOptions {
  /** The kind of carousel for stories that no tab describes. */
  carouselType?: string;
}

interface Composition {
  content: readonly StoryItem[];
  tab?: Tab;
  /** The stories' categories are not the tab's: all are shown as `carouselOptions` says. */
  hasFixedCategory?: boolean;
  carouselOptions?: ComposerOptions;
}

/** A story's first block is its slide. */
function toCarouselItem({
  id,
  name,
  private_blocks,
  actions,
  story,
  paginationTag,
  backgroundImage,
}: StoryItem): CarouselItem {
  const [card] = recordsOf(private_blocks);
  // Three outcomes: an image, null for a Container without one, and undefined when the first block
  // is no Container.
  const containerBackgroundImage =
    card?.private_type === 'Container' ? (card.backgroundImage ?? null) : undefined;
  // The order of the spread matters: the block's fields replace the story's id and name, while
  // actions and all that follows come from the story even when undefined.
  return { id, name, ...card, actions, story, paginationTag, backgroundImage, containerBackgroundImage };
}

function toBlocks(
  category: Category,
  stories: StoryItem[],
  { tab, carouselOptions }: Composition,
): InboxBlock[] {
  const { id, order, title, carouselType, headerColor, footerPagination, pageIndicator, progressIndicator } =
    category;
  if (!carouselType || typeof carouselType !== 'string') return [];
  // Inline stories stay whole and share their category's order, so the stable sort keeps them in
  // their given sequence.
  if (carouselType === 'static') return stories.map((story) => ({ ...story, order }));

  // 'card-medium' gives the kind 'card' and size 'medium', hence CardCarousel; 'timedHero' is not
  // split and becomes TimedHeroCarousel with a null size.
  const [kind, size] = /^(card|stacked)/.test(carouselType) ? carouselType.split('-') : [carouselType, null];
  const header = {
    showHeader: Boolean(category.showHeaderText && title),
    headerValue: title || null,
    headerColor,
  };
  // Made even when no story is left, with empty items. The caller's carouselOptions are spread
  // last and so win over the category's header and indicators.
  return [
    {
      id,
      order,
      size,
      private_type: `${upperFirst(kind ?? '')}Carousel`,
      items: stories.map(toCarouselItem),
      containerStyle: { marginBottom: 20 },
      tab: tab?.id,
      backgroundImage: category.image,
      options: { ...header, footerPagination, pageIndicator, progressIndicator, ...carouselOptions },
    },
  ];
}

/**
 * Nested options win over the category's own fields: title 'Yours' with options.title 'My Store'
 * ends up as 'My Store'.
 */
const toCustomBlock = ({ id, order, customType = 0, ...fields }: Category): InboxBlock => ({
  id,
  order,
  options: { ...fields, ...fields.options },
  private_type: customCategoryTypes[customType],
});

/** Sorts stories into the carousels that their categories describe, with the app's own cards among them. */
export function composeBlocks(composition: Composition): InboxBlock[] {
  const { content, tab, hasFixedCategory, carouselOptions } = composition;
  const categories = tab?.categories ?? [];
  const categoryOf = (id: string): Category | undefined =>
    hasFixedCategory
      ? { id, order: 1, carouselType: carouselOptions?.carouselType ?? 'stacked' }
      : categories.find((category) => category.id === id);

  const groups = groupBy(
    content.filter(({ category }) => category),
    ({ category = '' }) => category,
  );
  const storyBlocks = Object.entries(groups).flatMap(([id, stories]) => {
    const category = categoryOf(id);
    // Only the stories are dropped here; their group stays and can still give an empty carousel.
    const drawable = stories.filter(({ private_blocks }) => recordsOf(private_blocks).length > 0);
    return category ? toBlocks(category, drawable, composition) : [];
  });
  // These need no stories. A category with a carouselType is left out, so it never appears twice.
  const customBlocks = categories
    .filter(({ carouselType, customType }) => !carouselType && customType)
    .map(toCustomBlock);

  // Blocks without an order go last, and ties keep story blocks ahead of custom ones.
  return [...storyBlocks, ...customBlocks].sort((a, b) => (a.order ?? Infinity) - (b.order ?? Infinity));
}
