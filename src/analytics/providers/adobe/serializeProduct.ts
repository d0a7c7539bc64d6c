import { Decimal } from 'decimal.js';
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';

/** One entry of the products variable: category, product, quantity and total. */
export function serializeProduct({
  category = '',
  identifier = '',
  quantity = '0',
  price = '0',
}: AnalyticsProduct): string {
  return [category, identifier, quantity, new Decimal(price).times(quantity).toString()].join(';');
}
