/*
 * Lays out one issue by tab and turns each listed card into a message, then adds a closing shop
 * banner. The table decides both the tab and the kind of card, while the article itself is found
 * by its tag.
 */
import { addressesAt } from '@/sandbox/engagement/addresses';
import { message } from '@/sandbox/engagement/blocks';
import { banner } from '@/sandbox/engagement/storyParts';
import type { Section } from '@/sandbox/engagement/types';
import { articleMessage } from './articles';
import { articleCard, type CardKind } from './cards';

/**
 * The keys are the tab names sent with the messages, and order within a list is kept. An article
 * may appear under two tabs in different forms: `regatta` is a cover in the overview and a film
 * teaser in sport.
 */
const ISSUE: Record<string, [CardKind, string][]> = {
  overview: [
    ['cover', 'regatta'],
    ['teaser', 'the-mill'],
    ['picture', 'town-coat'],
    ['teaser', 'club-room'],
  ],
  culture: [
    ['cover', 'flagship'],
    ['teaser', 'repairs'],
    ['picture', 'apple-tart'],
  ],
  sport: [
    ['cover', 'lawn-tennis'],
    ['filmTeaser', 'regatta'],
    ['teaser', 'polo-shirt'],
  ],
  style: [
    ['cover', 'collection'],
    ['picture', 'cable-knit'],
    ['teaser', 'terrace-dress'],
    ['teaser', 'your-vote'],
  ],
  travel: [
    ['cover', 'high-road'],
    ['teaser', 'island-weekend'],
    ['picture', 'harbor-cafe'],
  ],
};

export const magazine: Section = (origin) => {
  const articles = Object.entries(ISSUE).flatMap(([tab, cards]) =>
    cards.map(([kind, tag]) => articleMessage(origin, tag, { tab, content: articleCard(origin, kind, tag) })),
  );
  const shopTheIssue = banner('From these pages', 'Everything we wore in this issue.', [
    'Shop the issue',
    addressesAt(origin).categoryLink('men-icons'),
  ]);
  const closing = { private_type: 'WhiteInboxWrapper', private_blocks: [shopTheIssue], pin: 'bottom' };
  // Filed under `overview` by name, so renaming that key in the table means changing it here too.
  return { messages: [...articles, message('qmmag', 'Shop the Issue', closing, { tab: 'overview' })] };
};
