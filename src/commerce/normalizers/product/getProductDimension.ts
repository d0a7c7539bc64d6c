import type { ProductDimension } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { parseDocument } from '@/platform/http/parseDocument';

/** The rows of a `c_dimensionData` text; nothing when the text is not JSON. */
export function getProductDimension(json: string): ProductDimension[] | undefined {
  try {
    const rows: unknown = parseDocument(json);
    return Array.isArray(rows) ? rows : [];
  } catch (error) {
    logError(error);
    return undefined;
  }
}
