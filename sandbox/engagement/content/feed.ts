import { addressesAt } from '@/sandbox/engagement/addresses';
import { message } from '@/sandbox/engagement/blocks';
import { banner } from '@/sandbox/engagement/storyParts';
import type { Section } from '@/sandbox/engagement/types';
import { articleMessage } from './articles';
import { articleCard, type CardKind } from './cards';

const CARDS: [kind: CardKind, tag: string, refinement: string][] = [
  ['cover', 'tamsel', 'men'],
  ['cover', 'terrace-dress', 'women'],
  ['film', 'regatta', 'men'],
  ['cover', 'polo-shirt', 'men'],
  ['cover', 'your-vote', 'women'],
  ['cover', 'guest-room', 'home'],
  ['cover', 'cable-knit', 'women'],
  ['cover', 'lawn-tennis', 'men'],
  ['cover', 'repairs', 'workshop'],
  ['cover', 'island-weekend', 'women'],
  ['cover', 'the-mill', 'workshop'],
  ['cover', 'hand-me-downs', 'home'],
];

/** On small phones the first card reaches down to the tabs, and the refine button floats over its foot. */
const BUTTON_FLOOR = 112;

/** Tamsel's feed. Nothing is filed under "events" at present. */
export const feed: Section = (origin) => {
  const cards = CARDS.map(([kind, tag, feedRefinementOption]) =>
    articleMessage(origin, tag, {
      inbox: 'feed',
      feedRefinementOption,
      content: articleCard(origin, kind, tag, BUTTON_FLOOR),
    }),
  );
  const invitation = banner('You’re all caught up', 'There is more to see in the shop.', [
    'Shop all',
    addressesAt(origin).categoryLink('men-shop-all'),
  ]);
  // The refine button floats over the end of the feed.
  const closing = {
    private_type: 'InboxWrapper',
    private_blocks: [
      { private_type: 'Container', containerStyle: { paddingBottom: 72 }, items: [invitation] },
    ],
    pin: 'bottom',
  };
  return { messages: [...cards, message('feed', 'All Caught Up', closing)] };
};
