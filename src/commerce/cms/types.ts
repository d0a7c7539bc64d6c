export enum ContentManagementSystemEnvironment {
  DEV = 1,
  UAT = 2,
  NONE = 3,
  PROD = 4,
}

export interface CmsProviderConfig {
  propertyId: string;
  environment: ContentManagementSystemEnvironment;
}

export interface CmsInstance {
  campaign?: string;
  /** Pushes every instance of another campaign out of the slot. */
  overwrite?: boolean;
  /** ISO 8601. The window includes its start and excludes its end; a missing bound is open. */
  startDate?: string;
  endDate?: string;
  /** Ids of the document's targets that limit this instance. */
  targets?: string[];
  [contentField: string]: unknown;
}

export interface CmsSlot {
  /** When set, `instances` holds one list for each identifier. */
  instantiable?: boolean;
  instances?: CmsInstance[] | Record<string, CmsInstance[]>;
}

export type CmsGroup = Record<string, CmsSlot | undefined>;

export type CmsContentDocument = Record<string, CmsGroup | undefined>;

/** One editorial block of a category page. */
export interface ShopContentInstance {
  id?: string;
  'Location-Label'?: string;
  'Image-1'?: { path?: string };
  'Image-2'?: { path?: string };
  'Link-1'?: string;
  'Link-2'?: string;
}
