import type { OrderPart } from '@/commerce/orders/orderParts';
import { keys, string } from '@/foundation/i18n/i18n';

export const describeOrderChanges = (changes: OrderPart[]): string =>
  string(keys.errors.orderChanged, {
    parts: changes.map((part) => string(keys.checkout.orderParts[part])).join(', '),
  });
