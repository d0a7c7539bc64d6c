import type { EngagementMessage } from '@/commerce/records/engagement';

const isHeroStory = ({ content }: EngagementMessage) =>
  Boolean(content?.plpOptions?.isHero) && content?.plpOptions?.row === 0;

const storiesOf = (stories: readonly EngagementMessage[], categoryId: string | undefined) =>
  stories.filter(({ content }) => categoryId && content?.plpOptions?.categoryId === categoryId);

export const findHeroStory = (stories: readonly EngagementMessage[], categoryId: string | undefined) =>
  storiesOf(stories, categoryId).find(isHeroStory);

/** A category's other stories by the grid row that each takes. Of two for one row, the later wins. */
export function makeEngagementInsert(stories: readonly EngagementMessage[], categoryId: string | undefined) {
  const inserts: Record<number, EngagementMessage> = {};
  for (const story of storiesOf(stories, categoryId)) {
    const row = story.content?.plpOptions?.row;
    if (row !== undefined && !isHeroStory(story)) inserts[row] = story;
  }
  return inserts;
}
