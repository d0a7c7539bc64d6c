/*
 * Reads, creates and edits a customer's product lists, turns the list of owned items into
 * products, and signs an address up for a stock e-mail. The methods that are given a customer id
 * put it into the path, while adding and deleting an item leave that to `memberPath` and
 * `customerPath`. Whole lists are read and created inside `withPlainFailure`; the other methods
 * pass failures on as they come, apart from a delete that finds nothing. The sign-up is sent with
 * the storefront's options.
 */
import { isMissing, withPlainFailure } from '@/commerce/client/errors';
import { customerPath, memberPath } from '@/commerce/client/paths';
import { storefrontOptions } from '@/commerce/client/storefront';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import {
  customerProductListsNormalizer,
  productListItem,
  productListNormalizer,
} from '@/commerce/normalizers/productList';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { getNotifyMeURL } from '@/commerce/requests/getNotifyMeURL';
import type { ProductListBody, ProductListItemBody, QueryParams } from '@/commerce/types';
import type { ListResult } from '@/commerce/wire/common';
import type { ProductListDocument, ProductListItemDocument } from '@/commerce/wire/productList';
import { CUSTOMER_WISH_LIST_TYPE } from '@/foundation/constants/commerce';
import { path } from '@/foundation/utils/path';
import { readDate } from '@/foundation/utils/readDate';
import { getUrlsParams } from '@/foundation/utils/url';
import type { AccountMixin } from './AccountMixin';

type ProductListsResult = ListResult<ProductListDocument>;

const listsUrl = (customerId: string, params: QueryParams) =>
  `${path`/customers/${customerId}/product_lists`}?${getUrlsParams(params)}`;

/**
 * Subtracts a's time from b's, so the later date sorts first: with a on 5 March and b on 7 March
 * the result is positive and b moves ahead. Both dates are read as GMT, which keeps the device's
 * time zone out of the comparison.
 */
function newestFirst(a: ProductListItemDocument, b: ProductListItemDocument): number {
  if (!a.c_transactionDate || !b.c_transactionDate) return 0;
  return readDate(b.c_transactionDate, 'GMT').getTime() - readDate(a.c_transactionDate, 'GMT').getTime();
}

/** What a customer wishes for, owns already, or waits for. */
export function ProductListMixin(Base: ReturnType<typeof AccountMixin>) {
  abstract class Client extends Base {
    customFetchProductLists(customerId: string, params: QueryParams = {}): Promise<ProductList[]> {
      // The normalizer runs inside the callback too, so an answer it cannot read fails in the same
      // way as the request.
      return withPlainFailure(async () =>
        customerProductListsNormalizer(
          await this.authDocument<ProductListsResult>('GET', listsUrl(customerId, params)),
        ),
      );
    }

    fetchProductList(customerId: string, listId: string): Promise<ProductList> {
      const url = path`/customers/${customerId}/product_lists/${listId}?expand=prices,product,images`;
      return withPlainFailure(async () =>
        productListNormalizer(await this.authDocument<ProductListDocument>('GET', url)),
      );
    }

    createProductList(customerId: string, data: ProductListBody): Promise<ProductList | undefined> {
      const url = path`customers/${customerId}/product_lists`;
      return withPlainFailure(async () =>
        productListNormalizer(await this.authDocument<ProductListDocument>('POST', url, { data })),
      );
    }

    async customAddItemToProductList(listId: string, data: ProductListItemBody): Promise<ProductListItem> {
      const url = memberPath(path`/product_lists/${listId}/items`);
      return productListItem(await this.authDocument<ProductListItemDocument>('POST', url, { data }));
    }

    async deleteItemFromProductList(listId: string, itemId: string): Promise<void> {
      const url = customerPath(path`/product_lists/${listId}/items/${itemId}`);
      // Deleting can be repeated: an item that is already gone resolves like one just removed, and
      // any other failure still rejects.
      await this.acknowledged(this.authRequest('DELETE', url)).catch((error: unknown) => {
        // An earlier attempt may have lost only its answer.
        if (!isMissing(error)) throw error;
      });
    }

    /** What the customer has bought, newest first. */
    async fetchWardrobeItems(customerId: string): Promise<NormalizedProduct[]> {
      const url = listsUrl(customerId, {
        locale: 'en-US',
        all_images: true,
        expand: 'product,availability,images',
      });
      // Only the first list counts. The default covers an answer without `data`, and an empty
      // array leaves `list` undefined as well; both end in an empty wardrobe.
      const { data: [list] = [] } = await this.authDocument<ProductListsResult>('GET', url, {
        headers: { 'x-product-list-type': 'custom_1' },
      });
      // A customer without a wardrobe is answered with the wishlist.
      if (!list || list.type === CUSTOMER_WISH_LIST_TYPE) return [];
      // `sort` works in place, so a copy is sorted and the answer keeps its order.
      // `c_TamselDivision` sits on the list item, not on the product, and has to be put onto the
      // product before normalizing. Items without a product drop out: three items of which one has
      // none give two products.
      return [...(list.customer_product_list_items ?? [])]
        .sort(newestFirst)
        .flatMap(({ product, c_TamselDivision }) =>
          product ? [productNormalizer({ ...product, c_TamselDivision })] : [],
        );
    }

    /** Signs the address up for an e-mail when the variant is back in stock. */
    async addNotifyMe(...request: Parameters<typeof getNotifyMeURL>): Promise<unknown> {
      // The arguments are typed as those of `getNotifyMeURL`, so a change to its signature reaches
      // the callers of this method.
      const { data } = await this.send({
        ...(await storefrontOptions({ 'Content-Type': 'application/json' })),
        method: 'GET',
        url: getNotifyMeURL(...request),
        // It may answer with a page.
        responseType: 'text',
      });
      return data;
    }
  }
  return Client;
}
