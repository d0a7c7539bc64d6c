/*
 * Turns promotions and content assets into records with plain texts in place of missing ones. Both
 * kinds may carry custom attributes beside the standard members, and these are gathered into one
 * customProperties object.
 */
import { toDate } from '@/commerce/normalizers/toDate';
import type { ContentResource, ProductPromotion } from '@/commerce/records/content';
import type { CustomAttributes, ListResult } from '@/commerce/wire/common';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import type { PromotionDocument } from '@/commerce/wire/product';

const CUSTOM_PREFIX = 'c_';

/**
 * Picks the members by prefix and strips it: { id: 'a', c_color: 'red' } gives { color: 'red' }.
 * Values pass through unconverted, hence the unknown type.
 */
function customProperties(document: CustomAttributes): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(document)
      .filter(([name]) => name.startsWith(CUSTOM_PREFIX))
      .map(([name, value]) => [name.slice(CUSTOM_PREFIX.length), value]),
  );
}

export function productPromotion(document: PromotionDocument): ProductPromotion {
  return {
    id: document.id || '',
    name: document.name || '',
    calloutMessage: document.callout_msg || '',
    details: document.details || '',
    image: document.image || '',
    startDate: toDate(document.start_date),
    endDate: toDate(document.end_date),
    customProperties: customProperties(document),
  };
}

export function contentResources(answer: ListResult<ContentAssetDocument>): ContentResource[] {
  // An answer without data gives an empty list, so callers can iterate over the result directly.
  return (answer.data ?? []).map((document) => ({
    id: document.id,
    name: document.name || '',
    description: document.description || '',
    pageDescription: document.page_description || '',
    pageKeywords: document.page_keywords || '',
    pageTitle: document.page_title || '',
    customProperties: customProperties(document),
  }));
}
