import type { EngagementJSON } from '@/commerce/records/engagement';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { type Destination, path } from './destination';

/** The tabs under which stories open. */
export const DISCOVER_PATH = '/discover';
export const FEED_PATH = '/feed';

export interface StoryRouteData {
  json: EngagementJSON;
  name?: string;
  discoverPath?: string;
  /** Draws the renderer's own back arrow. */
  backButton?: boolean;
  /** The opener's monitoring action, left when the story shows. */
  dynaaction?: DynatraceAction;
}

export const storyPath = (id: string, discoverPath = 'discover'): string => discoverPath + path`/${id}`;

export const toStory = (id: string, data: StoryRouteData): Destination => [
  storyPath(id, data.discoverPath),
  data,
];
