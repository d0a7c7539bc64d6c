/*
 * Parses the JSON text of a product's dimensions into rows, logging a failure instead of letting
 * it stop the product.
 */
import { type EditedReader, listOf, record, text } from '@/commerce/normalizers/edited';
import type { ProductDimension } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { parseDocument } from '@/platform/http/parseDocument';

/**
 * A row member that can't be read becomes an empty text.
 */
const dimension: EditedReader<ProductDimension> = (value, name) => {
  const row = record(value, name);
  return row && { key: row.read('key', text) ?? '', imperial: row.read('imperial', text) ?? '' };
};

/** The rows of a `c_dimensionData` text; nothing when the text is not JSON. */
export function getProductDimension(json: string): ProductDimension[] | undefined {
  try {
    // Parsed JSON that yields no list gives an empty array, unlike a throw.
    return listOf(dimension)(parseDocument(json), 'c_dimensionData') ?? [];
  } catch (error) {
    logError(error);
    return undefined;
  }
}
