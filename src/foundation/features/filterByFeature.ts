import { featureEnabled } from './featureEnabled';
import type { Features } from './types';

/** Drops the items whose `field` equals `value` when the feature is off. */
export function filterByFeature<Item, Field extends keyof Item>(
  list: Item[],
  feature: Features,
  field: Field,
  value: Item[Field],
): Item[] {
  return featureEnabled(feature) ? list : list.filter((item) => item[field] !== value);
}
