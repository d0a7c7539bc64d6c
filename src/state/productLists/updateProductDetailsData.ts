/*
 * Keeps a map from product id to the id of the set that offers it, for opening wishlist items. A
 * finder starts from the map in the app state, works through the products in order and writes what
 * it learns into its own copy. That copy is then dispatched, and the reducer merges it into the
 * state.
 */
import type { Dispatch } from 'redux';
import { readAppState } from '@/analytics/hits/readAppState';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { recordFailure } from '@/platform/failures/recordFailure';
import { productListsActions } from './productListsActions';

const SET_PARAMS = {
  all_images: false,
  colorFilterEnabledParam: false,
  colorFilterPriceBooksEnabledParam: false,
};
const SET_EXPAND = ['variations', 'set_products'];

/**
 * A set is left out, since add records it instead of looking for a set that offers it.
 */
const isSoldInFits = ({ c_tamselFits, master, type }: NormalizedProduct) =>
  Boolean(c_tamselFits && master?.id && type?.option && !type.set);

const hasVariant = ({ variants }: NormalizedProduct, variantId: string) =>
  variants.some(({ id }) => id === variantId);

/** Works out which set offers each product, asking the backend only for what it has not seen yet. */
class ProductSetFinder {
  private readonly seenSets: NormalizedProduct[] = [];
  private readonly missingSetIds = new Set<string>();

  constructor(readonly setIds: Record<string, string>) {}

  async add(product: NormalizedProduct): Promise<void> {
    if (product.type?.set) this.record(product);
    if (!isSoldInFits(product)) return;

    const knownSetId = this.knownSetIdOf(product);
    if (knownSetId) {
      // Stored under the product's own id as well, because an item's set is looked up by its
      // productId and not by its master.
      this.setIds[product.id] = knownSetId;
      return;
    }
    await this.lookUp(await this.candidateSetIds(product), product.type?.variant ? product.id : undefined);
  }

  private knownSetIdOf({ id, master, type }: NormalizedProduct): string | undefined {
    const offersProduct = (member: NormalizedProduct) =>
      type?.variant ? hasVariant(member, id) : member.id === id;
    // The master is tried first. When variant v1 of master m has been found in set s, m is mapped
    // to s too, so v2 of the same master gets s without a request.
    return (
      (master && this.setIds[master.id]) ??
      this.seenSets.find((set) => set.setProducts?.some(offersProduct))?.id
    );
  }

  /** A variant may leave it to its master to name the sets. */
  private async candidateSetIds({
    c_productSetsCollection,
    master,
    type,
  }: NormalizedProduct): Promise<string[]> {
    if (c_productSetsCollection?.length) return c_productSetsCollection;
    if (!type?.variant || !master) return [];
    return (await commerceDataSource.fetchProduct(master.id)).c_productSetsCollection ?? [];
  }

  private async lookUp(setIds: string[], variantId?: string): Promise<void> {
    const wanted = setIds.filter((id) => !this.missingSetIds.has(id));
    const sets = await commerceDataSource.fetchProducts(wanted, SET_PARAMS, SET_EXPAND);
    // With 's1' and 's2' wanted and just 's1' answered, 's2' is remembered, and the next product
    // that names it does not ask for it again.
    for (const id of wanted) if (!sets.some((set) => set.id === id)) this.missingSetIds.add(id);
    for (const set of sets) this.record(set, variantId);
  }

  private record(set: NormalizedProduct, variantId?: string): void {
    this.seenSets.push(set);
    for (const member of set.setProducts ?? []) {
      // A product that two sets offer ends up with the one recorded last.
      this.setIds[member.id] = set.id;
      if (variantId && hasVariant(member, variantId)) this.setIds[variantId] = set.id;
    }
  }
}

/**
 * Maps the products that are sold in several fits to their sets, so that a wishlist item opens with
 * every fit on offer. A product whose set cannot be read opens on its own.
 */
export async function updateProductDetailsData(
  dispatch: Dispatch,
  products: NormalizedProduct[],
): Promise<void> {
  if (products.length === 0) return;

  const finder = new ProductSetFinder({ ...(await readAppState())?.productLists.productSetsCollection });
  // One after the other, so that a product can use the sets found for those before it. A failure
  // is recorded and the next product still gets its turn.
  for (const product of products) await finder.add(product).catch(recordFailure);

  if (Object.keys(finder.setIds).length > 0) {
    dispatch({ type: productListsActions.updateSetsCollection, productSetsCollection: finder.setIds });
  }
}
