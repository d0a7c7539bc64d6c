import compact from 'lodash/compact';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { OptionIDs, type SelectedOptions } from '@/commerce/records/selection';
import { logError } from '@/foundation/errors/logError';
import { getInitialHomeSelection } from './chooseHomeVariant';

/** An upholstered piece keeps some of its fabrics on the products that link to it. */
function linkedProductIds({ id, type, master, options, links }: NormalizedProduct): string[] {
  if (!options?.some((option) => option.id.includes(OptionIDs.upholstery))) return [];
  const ownId = type?.variant ? master?.id : id;
  const ids = compact(links.map(({ sourceId }) => sourceId));
  return ids.length === 1 && ids[0] === ownId ? [] : ids.reverse();
}

/**
 * Hands a home-goods page its first variant and selection at once, and any linked products when they arrive.
 * Resolves, whatever fails, once nothing more will come.
 */
export async function initializeHomeProductOptionsAndVariantData(
  product: NormalizedProduct,
  setSelectedOptions: ((selection: SelectedOptions) => void) | undefined,
  setSelectedVariant: ((variant: ProductVariant) => Promise<unknown>) | undefined,
  onLinkedProducts: ((products: NormalizedProduct[]) => unknown) | undefined,
  colorOptionId: string,
  wantedVariantId?: string,
): Promise<void> {
  if (product.variants.length === 0) return;
  const { variant, selection } = getInitialHomeSelection(product, colorOptionId, wantedVariantId);
  if (variant) setSelectedVariant?.(variant).catch(logError);
  setSelectedOptions?.(selection);

  const linkedIds = linkedProductIds(product);
  if (onLinkedProducts && linkedIds.length > 0) {
    await commerceDataSource.fetchProducts(linkedIds).then(onLinkedProducts).catch(logError);
  }
}
