import { logError } from '@/foundation/errors/logError';
import { parseDocument } from '@/platform/http/parseDocument';

/** The keys to try, most specific first. A men's product in a women's listing is shown as women's. */
function overrideKeys(listingCategoryId?: string, categoryCode?: string): (string | undefined)[] {
  if (categoryCode && listingCategoryId?.startsWith('women')) {
    return [listingCategoryId, categoryCode.replace(/^men-/, 'women-'), 'women-clothing'];
  }
  return [listingCategoryId, categoryCode];
}

function readOverrides(json: string): Record<string, unknown> {
  try {
    return parseDocument(json).main ?? {};
  } catch (error) {
    logError(error);
    return {};
  }
}

/** The view type whose image should lead where the product is shown. */
export function getSceneOverrideType(
  defaultType?: string,
  overrideJson?: string,
  listingCategoryId?: string,
  categoryCode?: string,
): string | undefined {
  if (overrideJson && (listingCategoryId || categoryCode)) {
    const overrides = readOverrides(overrideJson);
    for (const key of overrideKeys(listingCategoryId, categoryCode)) {
      const viewType = key && overrides[key];
      if (viewType && typeof viewType === 'string') return viewType;
    }
  }
  return defaultType || undefined;
}
