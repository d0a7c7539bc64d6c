/*
 * Reads from a cart what the backend took out of it, which comes as JSON in two text fields, and
 * collects pictures for the lines concerned.
 */
import isPlainObject from 'lodash/isPlainObject';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';

export interface RemovedProducts {
  productIDs?: string[];
  productImgURLs?: Record<string, string>;
}

export interface RemovedCYOProducts {
  cyoProductIDs: string[];
  cyoImgURLs: Record<string, string>;
}

// Both readers throw on a text that is not JSON, and pass over a value of the wrong kind.

export function readMovedToWishlist({
  c_wgProductsToWishList: text,
}: NormalizedCart): RemovedProducts | undefined {
  // A missing or empty text means no report. Only the outer kind is tested, and a list or null
  // does not pass.
  const report = text ? JSON.parse(text) : undefined;
  return isPlainObject(report) ? report : undefined;
}

export function readDroppedCustomIds({
  c_removedCYOUnmadeProducts: text,
}: NormalizedCart): string[] | undefined {
  const report = text ? JSON.parse(text) : undefined;
  return Array.isArray(report) ? report : undefined;
}

/**
 * An image without a uri, such as a bundled one, gives an empty text.
 */
function imageUrlOf(line: CartItem): string {
  const image = getCartVariantImage(line);
  return (typeof image === 'object' && 'uri' in image && image.uri) || '';
}

/**
 * Keyed by product, so of two lines with the same product the later one counts.
 */
export const imageUrlsOf = (lines: CartItem[]): Record<string, string> =>
  Object.fromEntries(lines.map((line) => [line.productId, imageUrlOf(line)]));
