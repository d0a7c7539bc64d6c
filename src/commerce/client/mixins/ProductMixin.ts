/*
 * Reads products and promotions by id and gives them as raw documents or normalized. Lists of
 * product ids are cut into groups of at most `MAX_IDS_PER_REQUEST`. `fetchProducts` and
 * `fetchAvailableProducts` read the groups one after another, while the other list methods start
 * them together. In both cases the results follow the order of the groups, and one failed group
 * fails the whole call.
 */
import type { DemandwareBase } from '@/commerce/client/DemandwareBase';
import { existsDespite, wrapFailure } from '@/commerce/client/errors';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import { isOrderable } from '@/commerce/products/isOrderable';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { QueryParams } from '@/commerce/types';
import type { ListResult } from '@/commerce/wire/common';
import type { ProductDocument, PromotionDocument } from '@/commerce/wire/product';
import type { ProductSearchResult } from '@/commerce/wire/search';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { getElementsByNumberGroup } from '@/foundation/utils/lists';
import { path } from '@/foundation/utils/path';
import { sleep } from '@/foundation/utils/sleep';
import { getUrlsParams } from '@/foundation/utils/url';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { HttpResponse } from '@/platform/http/HttpClient';

type ProductsResult = ListResult<ProductDocument>;

/** The shop API refuses a request that names more products. */
export const MAX_IDS_PER_REQUEST = 24;

/**
 * The base of `FULL_EXPAND` and `PAGE_EXPAND`, and sent as it is by `fetchHomePDPVariantsDetails`.
 * The listing and orderable lists are spelled out on their own, so a field added here does not
 * reach them.
 */
const productExtraFields = ['availability', 'promotions', 'options', 'images', 'prices', 'variations'];
export const FULL_EXPAND = [...productExtraFields, 'set_products'];
const PAGE_EXPAND = [...productExtraFields, 'links', 'set_products'];
/**
 * Asks for neither `options` nor `links`, so code that shows a listing cannot count on what those
 * would add.
 */
const LISTING_EXPAND = ['availability', 'images', 'prices', 'promotions', 'set_products', 'variations'];
const ORDERABLE_EXPAND = ['availability', 'options', 'images', 'prices', 'variations', 'set_products'];

/**
 * Goes out with promotion requests as well as product requests, so a key added here reaches both.
 */
const DEFAULT_PARAMS = {
  all_images: true,
  colorFilterEnabledParam: true,
  colorFilterPriceBooksEnabledParam: true,
};

/**
 * Takes one batch. The number of ids is not checked here, so the caller has to cut the list first.
 */
const productsUrl = (ids: string[], query: Record<string, unknown>) =>
  `${path`/products/(${ids})`}?${getUrlsParams(query)}`;

/**
 * The arrow function keeps the index that `map` passes from landing in the normalizer's second
 * parameter.
 */
const normalizeAll = (documents: ProductDocument[], productIndexCategoryId?: string) =>
  documents.map((document) => productNormalizer(document, { productIndexCategoryId }));

/** Reading products by id. */
export function ProductMixin(Base: typeof DemandwareBase) {
  abstract class Client extends Base {
    async fetchProduct(id: string, zipCode?: string): Promise<NormalizedProduct> {
      // A single product is made by the middleware from the raw document; lists go through
      // `normalizeAll` instead.
      return this.middleware.fetchProduct(await this.rawFetchProduct(id, zipCode));
    }

    /** With a zip code, the document also says whether same-day and next-day delivery reach it. */
    rawFetchProduct(id: string, zipCode?: string): Promise<ProductDocument> {
      // Gives the two parameters only with a zip code and the feature switched on. Otherwise the
      // value is falsy, and spreading it below adds nothing.
      const delivery = zipCode &&
        featureEnabled(Features.SDD) && { userZipCode: zipCode, editZipCodeCall: true };
      const query = getUrlsParams({ ...DEFAULT_PARAMS, ...delivery });
      return this.getDocument(path`/products/${id}?expand=${PAGE_EXPAND}&` + query);
    }

    /** `params` replaces the default parameters. Unknown ids give no entry. */
    async fetchProducts(
      ids: string[],
      params: QueryParams = DEFAULT_PARAMS,
      expand: string[] = FULL_EXPAND,
      categoryId?: string,
    ): Promise<NormalizedProduct[]> {
      const documents: ProductDocument[] = [];
      // 50 ids make three requests of 24, 24 and 2, each sent after the one before has answered. A
      // failure rejects the call, and the documents gathered so far go with it.
      for (const batch of getElementsByNumberGroup(ids, MAX_IDS_PER_REQUEST)) {
        // `expand` follows the spread, so the argument wins over an `expand` inside `params`.
        const { data = [] } = await this.getDocument<ProductsResult>(
          productsUrl(batch, { ...params, expand }),
        );
        documents.push(...data);
      }
      return normalizeAll(documents, categoryId);
    }

    /**
     * Gives one whole HTTP answer per batch, neither joined nor normalized, so the caller has to
     * gather the products from each `data`.
     */
    rawFetchProducts(ids: string[]): Promise<HttpResponse<ProductsResult>[]> {
      return Promise.all(
        getElementsByNumberGroup(ids, MAX_IDS_PER_REQUEST).map((batch) =>
          this.send<ProductsResult>({
            method: 'GET',
            url: path`/products/(${batch})?expand=${FULL_EXPAND}&all_images=true`,
          }),
        ),
      );
    }

    fetchHomePDPVariantsDetails(ids: string[]): Promise<ProductDocument[]> {
      return this.readTogether(ids, MAX_IDS_PER_REQUEST, {
        all_images: true,
        expand: productExtraFields,
        colorFilterPriceBooksEnabledParam: true,
      });
    }

    /** The products of a listing page, read in parallel batches so that the page shows sooner. */
    async fetchProductIndexProducts(
      ids: string[],
      batchSize = MAX_IDS_PER_REQUEST,
      categoryId?: string,
    ): Promise<NormalizedProduct[]> {
      // A larger batch size is cut to what one request may name: 40 becomes 24, while 10 stays 10.
      const size = Math.min(batchSize, MAX_IDS_PER_REQUEST);
      const documents = await this.readTogether(ids, size, { ...DEFAULT_PARAMS, expand: LISTING_EXPAND });
      return normalizeAll(documents, categoryId);
    }

    /** Leaves out the products that are no longer sold. */
    async fetchAvailableProducts(
      ids: string[],
      params?: QueryParams,
      expand?: string[],
    ): Promise<NormalizedProduct[]> {
      // Here `params` comes last, so a caller can replace each of these values, even `expand`. An
      // empty `expand` list counts as none given.
      const query = {
        locale: 'en-US',
        all_images: true,
        inventory_ids: 'qm-us-inventory',
        colorFilterPriceBooksEnabledParam: true,
        expand: expand?.length ? expand : ORDERABLE_EXPAND,
        ...params,
      };
      const documents: ProductDocument[] = [];
      for (const batch of getElementsByNumberGroup(ids, MAX_IDS_PER_REQUEST)) {
        // Lets touches through between the batches of a long wishlist.
        await sleep(0);
        try {
          const { data = [] } = await this.authDocument<ProductsResult>('GET', productsUrl(batch, query));
          documents.push(...data);
        } catch (error) {
          // The failure is recorded as it came, before it is wrapped for the caller. Throwing
          // gives up the batches already read, so a caller never takes a partial list for the full
          // one and believes the rest is no longer sold.
          recordFailure(error);
          throw wrapFailure(error);
        }
      }
      // The filter runs after normalizing, as `isOrderable` is given the normalized products. The
      // result can therefore be shorter than `ids`.
      return normalizeAll(documents).filter(isOrderable);
    }

    async fetchProductPromos(promotionIds: string[]): Promise<PromotionDocument[]> {
      const url = `${path`/promotions/(${promotionIds})`}?${getUrlsParams(DEFAULT_PARAMS)}`;
      return (await this.getDocument<ListResult<PromotionDocument>>(url)).data ?? [];
    }

    /** Nothing when the barcode fits several products; a record without `id` when it fits none. */
    async getProductDataByUPC(code: string): Promise<{ id?: string; name?: string } | undefined> {
      // Without a leading "/" the search goes to the shop API, as the proxy knows no barcodes.
      const url = `product_search?${getUrlsParams({ client_id: this.clientId, locale: 'en-US', q: code })}`;
      const { hits = [] } = await this.authDocument<ProductSearchResult>('GET', url);
      // One hit gives its id and name. With none, `hits[0]` is undefined and the optional chaining
      // leaves both fields undefined.
      return hits.length > 1 ? undefined : { id: hits[0]?.product_id, name: hits[0]?.product_name };
    }

    /** Whether the shop has the product. Nothing while the shop cannot tell. */
    async checkProduct(id?: string): Promise<boolean | undefined> {
      if (!id) return false;
      try {
        // Only the success of the read matters, and the document itself is dropped.
        await this.getDocument(path`/products/${id}?expand=set_products`);
        return true;
      } catch (error) {
        return existsDespite(error);
      }
    }

    /**
     * Starts all batches at once. `Promise.all` keeps their order whichever answers first, so the
     * documents follow the batches of `ids`, and it rejects as soon as one fails. `batchSize` is
     * not capped here: callers must keep it within `MAX_IDS_PER_REQUEST`.
     */
    private async readTogether(ids: string[], batchSize: number, query: Record<string, unknown>) {
      const answers = await Promise.all(
        getElementsByNumberGroup(ids, batchSize).map((batch) =>
          this.getDocument<ProductsResult>(productsUrl(batch, query)),
        ),
      );
      // A batch answered without `data` adds nothing, and the others still count.
      return answers.flatMap(({ data = [] }) => data);
    }
  }
  return Client;
}
