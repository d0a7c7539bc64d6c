import type { EngagementJSON } from '@/commerce/records/engagement';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { FOR_YOU_SCREEN_PATH_NAME } from '@/foundation/constants/texts';
import { path } from '@/foundation/utils/path';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { Destination } from './destination';

/** The tabs under which stories open. */
export const DISCOVER_PATH = '/discover';
export const FOR_YOU_PATH = `/${FOR_YOU_SCREEN_PATH_NAME}`;
export const FEED_PATH = '/feed';
/** For stories that are opened from anywhere else. */
export const EDITORIAL_PATH = getBrandObject({ vevozadurodu: DISCOVER_PATH, tamsel: FEED_PATH });

export const toCalendar = (): Destination => ['/calendar'];

export interface StoryRouteData {
  json: EngagementJSON;
  name?: string;
  discoverPath?: string;
  /** Draws the renderer's own back arrow. */
  backButton?: boolean;
  /** The opener's monitoring action, left when the story shows. */
  dynaaction?: DynatraceAction;
}

export const storyPath = (id: string, discoverPath = EDITORIAL_PATH): string => discoverPath + path`/${id}`;

export const toStory = (id: string, data: StoryRouteData): Destination => [
  storyPath(id, data.discoverPath),
  data,
];

/** The path that finds a story by its id alone, for sharing. */
export const sharedStoryPath = (id: string): string =>
  getBrandObject({ vevozadurodu: 'core', tamsel: 'feed/core' }) + path`/${id}`;
