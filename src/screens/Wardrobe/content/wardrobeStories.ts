/*
 * Picks the wardrobe's stories out of the engagement messages and prepares them for display. Each
 * selection goes through storiesOf, which filters by type and section before converting messages
 * to stories. Brand stories are then adapted block by block: row, button, press handler. Landing
 * and seasonal stories skip that step. Seasonal ones are chosen by how their section title begins,
 * except for children, who have a single section.
 */
import {
  wardrobeBrandCardClickAnalyticsEvent,
  wardrobeExploreNowClickAnalyticsEvent,
  wardrobeNewArrivalsClickAnalyticsEvent,
} from '@/analytics/events/wardrobe';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { EngagementMessage, InboxBlock, StoryItem } from '@/commerce/records/engagement';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { ProductTamselDivision } from '@/foundation/constants/product';
import { getDiscover } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';
import { getDefault, KIDS_SECTION } from './section';

export type WardrobeType = 'brand-content' | 'landing';

export const getWardrobeMessages = (state: AppState) => getDiscover(state).wardrobe;

/**
 * The filter must come first, because it reads the wardrobe fields of the raw messages. Without
 * isMeant each section passes.
 */
function storiesOf(messages: EngagementMessage[], type: WardrobeType, isMeant = (_section: string) => true) {
  const meant = messages.filter(
    (each) => each.wardrobeType === type && isMeant(each.wardrobeBrandOption ?? ''),
  );
  // Copies each story to set its category, leaving the converted one unchanged.
  return transformCoreStories(meant).map((story): StoryItem => ({ ...story, category: 'wardrobe' }));
}

/**
 * Both the type and the value of an action are needed; with one missing, a press is not reported.
 */
const leadsSomewhere = ({ actions }: InboxBlock) => Boolean(actions?.type && actions.value);

/**
 * Goes by the button's visible words, in either case. "Explore Now" sends the first event, a text
 * with both words sends both, and other or translated wording sends none.
 */
function reportButton(text: string) {
  if (/explore/i.test(text)) void wardrobeExploreNowClickAnalyticsEvent();
  if (/arrivals/i.test(text)) void wardrobeNewArrivalsClickAnalyticsEvent();
}

function prepareButton(block: InboxBlock): InboxBlock {
  const { private_type, text, textStyle, buttonStyle } = block;
  // Other blocks in the row are returned untouched.
  if (private_type !== 'CTA') return block;
  // The style array puts the height last, so it overrides the one the block came with. The handler
  // only reports the press, and is left undefined for a button without text or action.
  return {
    ...block,
    textStyle: { ...textStyle, textAlign: 'center' },
    buttonStyle: [buttonStyle, { height: 'auto' }],
    handlePressCta: text && leadsSomewhere(block) ? () => reportButton(text) : undefined,
  };
}

/**
 * Only buttons inside a CTARow are prepared; a block of another type passes through as the same
 * object. The side spacing is set to zero after the row's own style, so it wins.
 */
const prepareRow = (block: InboxBlock): InboxBlock =>
  block.private_type === 'CTARow'
    ? {
        ...block,
        containerStyle: {
          ...block.containerStyle,
          marginLeft: 0,
          marginRight: 0,
          paddingLeft: 0,
          paddingRight: 0,
        },
        items: recordsOf(block.items).map(prepareButton),
      }
    : block;

/** Fits a story's buttons to the narrow page, and has its presses reported. */
const prepareBrandStory = (story: StoryItem): StoryItem => ({
  ...story,
  private_blocks: recordsOf(story.private_blocks).map(prepareRow),
  handlePressCard:
    story.private_type === 'Card' && leadsSomewhere(story)
      ? () => wardrobeBrandCardClickAnalyticsEvent()
      : undefined,
});

export const landingStories = (messages: EngagementMessage[]) => storiesOf(messages, 'landing');

/** The stories of a section, or else those of its division's default section. */
export function brandStories(messages: EngagementMessage[], segment: string, division: string | undefined) {
  // Matches the title exactly, unlike the seasonal stories, which compare its beginning.
  const under = (title: string) => storiesOf(messages, 'brand-content', (section) => section === title);
  const own = under(segment);
  // Falls back only when the section has no stories at all, so the two sets are never mixed. A
  // men's golf piece without golf stories gets those of "Men's New Arrivals".
  return (own.length > 0 ? own : under(getDefault(division))).map(prepareBrandStory);
}

/** The stories of all the sections of a division. */
export const seasonalStories = (messages: EngagementMessage[], division = '') =>
  storiesOf(messages, 'brand-content', (section) =>
    division === ProductTamselDivision.CHILDREN ? section === KIDS_SECTION : section.startsWith(division),
  );
