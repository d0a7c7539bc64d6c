import { compact } from 'es-toolkit/array/compact';
import { emptyNonTamselItems } from '@/commerce/cart/emptyNonTamselItems';
import { faultOf, isRefusal, isTokenRefused, NoAnswerError, wrapFailure } from '@/commerce/client/errors';
import { basketPath, customerPath } from '@/commerce/client/paths';
import type { HttpMethod, RequestOptions } from '@/commerce/client/types';
import { cart as toCartRecord } from '@/commerce/normalizers/base/cart';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import { isDeliverable } from '@/commerce/products/stockOf';
import type { CartRecord, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { referenceBasket } from '@/commerce/requests/CommerceCloudRequestMapping';
import { getToken } from '@/commerce/storage/credentials';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { CalculateBasketOptions, FetchCartOptions } from '@/commerce/types';
import type { BasketDocument, BasketsResult } from '@/commerce/wire/basket';
import { path } from '@/foundation/utils/path';
import { getSessionId, SignedOutError } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { parseDocument } from '@/platform/http/parseDocument';
import type { ProductCatalogMixin } from './ProductCatalogMixin';

const NO_CART = 'Cannot get cart data';

/** The basket in use: of several, the last one that holds anything. */
const chooseBasket = (baskets: BasketDocument[]): BasketDocument | undefined =>
  baskets.findLast(({ product_items }) => Boolean(product_items?.length)) ?? baskets[0];

/** What an operation adds to a cart record before the middleware finishes it. */
type CartMarks = Pick<CartRecord, 'isBasketCallData' | 'nonTamselItems'>;

/** Reading the current basket, and the sequence that every change to it follows. */
export function CartMixin(Base: ReturnType<typeof ProductCatalogMixin>) {
  abstract class Client extends Base {
    /** The basket that was last read or changed, and in which session. */
    private readonly last: { cart?: NormalizedCart; sessionId?: number } = {};

    async fetchCart({ updatedCart, noNewRequest }: FetchCartOptions = {}): Promise<NormalizedCart> {
      const sessionId = getSessionId();
      const cart = this.last.sessionId === sessionId ? this.last.cart : undefined;
      const isComplete = noNewRequest && cart?.id && cart.productDetails;
      // A guest may have signed in, or another guest have come.
      if (isComplete && cart.id === (await getToken())?.basketId) return cart;

      this.last.cart = undefined;
      const latest = await (updatedCart ?? this.readBasket(cart)).catch((error: unknown) => {
        if (error instanceof SignedOutError) throw error;
        return this.recoverBasket(cart?.productDetails);
      });
      Object.assign(this.last, { cart: latest, sessionId });
      return latest;
    }

    /** Has the backend work out prices, promotions and tax again. */
    async calculateBasket(
      _cartId?: string,
      { isBasketCall = false, ...options }: CalculateBasketOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      const basket = await this.recalculate(cart.id, isBasketCall, options);
      return this.refreshCart(basket, cart, { isBasketCallData: isBasketCall });
    }

    /** A recalculation that also reports the lines which this brand's app cannot sell. */
    async checkNonShoppableItems(cartId: string): Promise<NormalizedCart> {
      const cart = await this.fetchCart({ noNewRequest: true });
      const basket = await this.recalculate(cartId, true);
      const reported = basket.c_nonTamselProductsToWishlist;
      return this.refreshCart(basket, cart, {
        isBasketCallData: true,
        nonTamselItems: reported ? parseDocument(reported) : emptyNonTamselItems,
      });
    }

    /**
     * Hands a guest's basket to a new guest token, and gives the id of the basket that the new guest holds.
     * It fails when the backend has not answered, and may then be called again, or when it refuses the new token.
     */
    async addReferenceBasket(
      newToken: CommerceToken,
      oldToken: Pick<CommerceToken, 'token'>,
      basketId: string,
    ): Promise<string | undefined> {
      try {
        const basket = await this.document<BasketDocument>({
          method: 'POST',
          url: 'baskets/reference',
          data: referenceBasket(oldToken, basketId),
          shopper: newToken,
          headers: { Authorization: newToken.token.authorization },
        });
        return basket.basket_id;
      } catch (error) {
        if (!isRefusal(error)) throw new NoAnswerError(error);
        if (isTokenRefused(error)) throw error;
        // When an earlier request has done it, the fault names the basket that it made.
        return faultOf(error)?.arguments?.basketIds;
      }
    }

    /** Builds a basket's record with the details of its products, reading only those not in `known`. */
    async mutateCartDataWithProductDetails(
      basket: BasketDocument,
      known: NormalizedProduct[] = [],
    ): Promise<CartRecord | undefined> {
      if (!basket.product_items?.length) return toCartRecord(basket, this.storeCurrencyCode);

      const bonusProducts = (basket.bonus_discount_line_items ?? []).flatMap(
        (offer) => offer.bonus_products ?? [],
      );
      const productIds = [...basket.product_items, ...bonusProducts].map((entry) => entry.product_id);
      // What is known of a product that had sold out, or that the basket reports as short of stock, is out of date.
      const shortIds = outOfStockIds(basket._flash);
      const stillTrue = known.filter((product) => isDeliverable(product) && !shortIds.includes(product.id));
      const products = await this.productsById(productIds, stillTrue);
      const masterIds = products.map(({ id, master }) => (master?.id === id ? undefined : master?.id));
      const masters = await this.productsById(masterIds, known);
      return toCartRecord(basket, this.storeCurrencyCode, [...products, ...masters]);
    }

    protected async currentCart(): Promise<NormalizedCart> {
      const cart = await this.fetchCart({ noNewRequest: true });
      if (!cart.id) throw new Error(NO_CART);
      return cart;
    }

    /** Sends a request to the current basket; `resource` is the encoded rest of the path. */
    protected basketRequest<T = BasketDocument>(
      cartId: string,
      method: HttpMethod,
      resource: string,
      options?: RequestOptions,
    ): Promise<T> {
      return this.authDocument(method, basketPath(cartId, resource), { ...options, ofBag: true });
    }

    /** Sends one change to the current basket, and makes the answer the current cart. */
    protected async changeCart(
      method: HttpMethod,
      resource: string,
      options?: RequestOptions,
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      return this.refreshCart(await this.basketRequest(cart.id, method, resource, options), cart);
    }

    protected async refreshCart(
      basket: BasketDocument,
      previous: NormalizedCart,
      marks?: CartMarks,
    ): Promise<NormalizedCart> {
      // The backend has made the change: a product that cannot be read must not make it look failed.
      const updatedCart = this.describeLines(basket, previous.productDetails).then((record) =>
        this.finishCart(basket, record && { ...record, ...marks }),
      );
      return this.fetchCart({ updatedCart });
    }

    /** Where products cannot be read, what is known of them has to do. */
    private async describeLines(
      basket: BasketDocument,
      known?: NormalizedProduct[],
    ): Promise<CartRecord | undefined> {
      try {
        return await this.mutateCartDataWithProductDetails(basket, known);
      } catch (error) {
        recordFailure(error);
        return toCartRecord(basket, this.storeCurrencyCode, known);
      }
    }

    private recalculate(cartId: string, isBasketCall: boolean, options?: RequestOptions) {
      const query = `?locale=en-US${isBasketCall ? '&isBasketCall=true' : ''}`;
      return this.basketRequest(cartId, 'PATCH', query, { data: {}, ...options });
    }

    private finishCart(basket: BasketDocument, record?: CartRecord): NormalizedCart {
      if (!record) throw new Error(NO_CART);
      return this.middleware.fetchCart(basket, record);
    }

    private async productsById(wanted: (string | undefined)[], known: NormalizedProduct[]) {
      const ids = compact(wanted);
      const missing = new Set(ids.filter((id) => !known.some((product) => product.id === id)));
      const products = [...known, ...(await this.fetchProducts([...missing]))];
      return compact(ids.map((id) => products.find((product) => product.id === id)));
    }

    private async listBaskets(): Promise<BasketDocument[]> {
      return (
        (await this.authDocument<BasketsResult>('GET', customerPath('/baskets'), { ofBag: true })).baskets ??
        []
      );
    }

    private createBasket(): Promise<BasketDocument> {
      return this.authDocument('POST', '/baskets', { ofBag: true });
    }

    private async readBasket(previous?: NormalizedCart): Promise<NormalizedCart> {
      const baskets = await this.listBaskets();
      const basket = chooseBasket(baskets) ?? (await this.createBasket());
      // One that is listed twice is not spare.
      for (const id of new Set(baskets.map(({ basket_id }) => basket_id))) {
        if (id === basket.basket_id) continue;
        this.authRequest('DELETE', path`/baskets/${id}`).catch(recordFailure);
      }
      return this.finishCart(
        basket,
        await this.mutateCartDataWithProductDetails(basket, previous?.productDetails),
      );
    }

    /** A read that needs no products, for when one has failed. */
    private async recoverBasket(known?: NormalizedProduct[]): Promise<NormalizedCart> {
      const basket = chooseBasket(await this.listBaskets()) ?? (await this.createOrFindBasket());
      if (!basket) throw new Error(NO_CART);
      // One that had sold out may be back, and must not leave the bag unread.
      const stillTrue = known?.filter(isDeliverable);
      return this.finishCart(basket, await this.describeLines(basket, stillTrue));
    }

    private async createOrFindBasket(): Promise<BasketDocument> {
      try {
        return await this.createBasket();
      } catch (error) {
        // The quota is one basket, which a request running beside this one has just made.
        const isQuota = faultOf(error)?.type === 'CustomerBasketsQuotaExceededException';
        const basket = isQuota ? chooseBasket(await this.listBaskets()) : undefined;
        if (!basket?.basket_id) throw wrapFailure(error);
        return basket;
      }
    }
  }
  return Client;
}
