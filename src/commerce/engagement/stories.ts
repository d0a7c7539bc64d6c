import type { EngagementMessage, StoryItem } from '@/commerce/records/engagement';

export const transformCoreStories = (messages: readonly EngagementMessage[]): StoryItem[] =>
  messages.map(({ title, id, tab, category, content }) => ({ name: title, id, tab, category, ...content }));

/** The message whose story a link names, by its id or its tag. */
export const findStoryMessage = (messages: readonly EngagementMessage[], idOrTag: string) =>
  messages.find(({ id, content }) => content?.story && (id === idOrTag || content.deeplinkTag === idOrTag));
