import type { CustomAttributes } from './common';

export interface ContentAssetDocument extends CustomAttributes {
  id: string;
  name?: string;
  description?: string;
  page_description?: string;
  page_keywords?: string;
  page_title?: string;
  c_body?: string;
  c_jsonBody?: string;
}

/** The merged JSON bodies of the site-preference assets. People edit these by hand. */
export type SitePreferences = Record<string, unknown>;
