/*
 * Gathers what each section publishes into one list of pages and one of messages, with addresses
 * built on the caller's origin. The result is kept per origin, so callers share the same arrays
 * and must copy them before sorting or changing them.
 */
import { memoize } from 'es-toolkit/function/memoize';
import type { Section } from '@/sandbox/engagement/types';
import { benefits } from './benefits';
import { calendar } from './calendar';
import { discover } from './discover';
import { feed } from './feed';
import { forYou } from './forYou';
import { listingStories } from './listingStories';
import { magazine } from './magazine';
import { wardrobe } from './wardrobe';

/**
 * Messages keep this order in the result, and so in the `sort` list of the app's settings.
 */
const SECTIONS: Section[] = [magazine, feed, calendar, listingStories, discover, benefits, forYou, wardrobe];

/** The feed's filters. */
export const REFINEMENTS = [
  { id: 'women', title: 'Women' },
  { id: 'men', title: 'Men' },
  { id: 'home', title: 'Home' },
  { id: 'workshop', title: 'From the workshop' },
  { id: 'events', title: 'Events' },
];

export const publishedContent = memoize((origin: string) => {
  const sections = SECTIONS.map((section) => section(origin));
  return {
    pages: sections.flatMap(({ pages = [] }) => pages),
    messages: sections.flatMap(({ messages }) => messages),
  };
});
