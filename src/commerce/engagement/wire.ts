import type { FeedRefinement } from '@/commerce/records/engagement';

export interface ProfileAttribute {
  key: string;
  value: string | true;
  type: 'string' | 'boolean';
}

export interface EngagementProfileRequest {
  accountId?: string;
  locale: string;
  country: string;
  timezone: string;
  deviceIdentifier: string;
  /** JSON text. */
  deviceInfo: string;
}

export interface MessageDocument {
  id: string;
  published: string;
  /** The JSON text of an `EngagementMessage`. */
  message: string;
  title?: string;
  inbox?: string;
  attributes?: unknown;
}

export interface EngagementAppSettings {
  /** Message ids, in the order wanted. */
  sort?: string[];
  refinements?: FeedRefinement[];
}

export interface EngagementPage {
  id: string;
  title?: string;
  /** The page's place in its tab. */
  status?: number;
  /** The id of the page's tab. */
  slotId?: string;
  /** The carousel type. */
  path?: string;
  templateId?: number;
  /** The JSON text of its display options. */
  message?: string;
}
