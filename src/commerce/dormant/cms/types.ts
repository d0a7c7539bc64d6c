/*
 * Describes what passes between the content provider, its target filters and the locator. Targets
 * travel inside the content document, and instances name them by id. A location's fields are all
 * optional, because each source fills different ones.
 */
import type { CmsContentDocument, CmsInstance, CmsSlot } from '@/commerce/cms/types';

export type CmsFilteredSlot = CmsSlot & { instances: CmsInstance[] };

export type CmsTargetType = 'city' | 'country' | 'postalCode' | 'region' | 'state' | 'timeOfDay' | 'timeZone';

export interface CmsTarget {
  id: string;
  type: CmsTargetType;
  /** Names or codes, any of which matches. Times of day are local ranges such as "22:00-06:00". */
  values: string[];
}

export type TargetedDocument = CmsContentDocument & { _Targets?: CmsTarget[] };

export interface CmsLocation {
  latitude?: number;
  longitude?: number;
  timezone?: string;
  postalCode?: string;
  city?: string;
  stateCode?: string;
  countryCode?: string;
  continent?: string;
}

export interface CmsContentOptions {
  locator: { getCurrentLocation(): Promise<CmsLocation> };
}
