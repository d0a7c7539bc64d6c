import type { AnalyticsProduct, ProductVariables } from '@/analytics/dispatcher/AnalyticsTypes';
import { serializeProduct } from '@/analytics/providers/adobe/serializeProduct';

type Entry = [name: string, value: ProductVariables[string]];

/** The string has no way to escape its separators: "Shirt, Slim" would be counted as two products. */
export const withoutSeparators = (text: string) => text.replace(/\s*[;,|]\s*/g, ' ').trim();

const joinEntries = (entries: Entry[]) =>
  entries.map(([name, value]) => `${name}=${withoutSeparators(String(value))}`).join('|');

/** category;product;quantity;total;events;eVars, without the empty fields at its end. */
export function customAdobeSerializeProduct(product: AnalyticsProduct): string {
  const events = Object.entries(product.events ?? {});
  const eVars = Object.entries(product.eVars ?? {});

  const fields = [serializeProduct(product)];
  if (events.length || eVars.length) fields.push(joinEntries(events.filter(([, value]) => value)));
  if (eVars.length) fields.push(joinEntries(eVars.filter(([, value]) => value !== undefined)));
  return fields.join(';');
}

export function customAdobeSerializeProducts(products: AnalyticsProduct[] = []): string {
  return products.map(customAdobeSerializeProduct).join(',');
}

/** The entry of a product of which only the id is known. */
export const serializeProductId = (productId: string) => `;${productId};;`;
