/*
 * Wraps a source that has the common operations in an object with the operations the app asks of
 * Commerce Cloud. Bags pass through `completeBag` and products through `completeProduct` on their
 * way out, while failed catalogue reads pass through `explainMissing`, so that callers can tell an
 * absent thing from a failed read. Bag changes that the common operations cannot express are
 * refused before the source is asked. `createLazyDataSource` looks for an operation here first and
 * then on the source itself, so a name left out here still reaches the source.
 */
import { format } from 'date-fns/format';
import { compact } from 'es-toolkit/array/compact';
import { existsDespite, isMissing, MissingError } from '@/commerce/client/errors';
import { unlessMade } from '@/commerce/client/unlessMade';
import { refusalStatus } from '@/commerce/commercetools/failures';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { FiltersAvailability, ProductIndex, ProductQuery } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type { OrderDetail, OrderSummary } from '@/commerce/records/orderHistory';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CartItemChanges, CommerceDataSource, NewLine, OrderHistoryPage } from '@/commerce/types';
import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import { isEmpty } from '@/platform/utils/isEmpty';
import type { CommonDataSource } from './CommonDataSource';
import { completeBag } from './completeBag';
import { completeProduct } from './completeProduct';
import { NotOfferedError } from './NotOfferedError';

/** Tells what is unknown from what could not be read. An id that the backend cannot make out names nothing, either. */
const explainMissing = (failure: unknown): never => {
  // Any other status is thrown on as it came, so an outage still counts as a failure and not as an
  // absent product.
  const status = refusalStatus(failure);
  throw status === 400 || status === 404 ? new MissingError(String(failure), { cause: failure }) : failure;
};

/**
 * Other failures still reject, so one failed read fails the whole list in `fetchProducts`, while
 * an unknown id merely drops out of it.
 */
const ifKnown = <Value>(reading: Promise<Value>): Promise<Value | undefined> =>
  reading.catch((error: unknown) => {
    if (isMissing(error)) return undefined;
    throw error;
  });

/**
 * A total of 12.5 becomes the text '12.50', while an order without a total gets the number 0. A
 * missing date or status becomes empty text.
 */
const toOrderSummary = (order: OrderRecord): OrderSummary => ({
  orderId: order.orderId,
  orderOn: order.creationDate ? format(order.creationDate, 'MM/dd/yyyy') : '',
  orderStatus: order.status ?? '',
  orderTotal: order.orderTotal?.value.toFixed(2) ?? 0,
});

/** What the app asks of Commerce Cloud in that backend's own words, for a data source that knows only the common ones. */
export function inCommonTerms(source: CommonDataSource) {
  const asBag = (cart: Promise<NormalizedCart>) => cart.then(completeBag);
  const fetchCart = () => asBag(source.fetchCart());
  // The last argument tells whether a bag already shows the change. A line that is gone counts as
  // 0, so a removal is met by its absence, while a quantity of 2 needs a line that has 2.
  const setQuantity = (itemId: string, quantity: number) =>
    unlessMade(
      { fetchCart },
      asBag(source.updateCartItemQty(itemId, quantity)),
      ({ items }) => (items.find((line) => line.itemId === itemId)?.quantity ?? 0) === quantity,
    );

  // Both handlers sit in one `then`, so an error thrown by `completeProduct` is not taken for a
  // failed read.
  const fetchProduct = (id: string) => source.fetchProduct(id).then(completeProduct, explainMissing);
  /** Unknown ones are left out. */
  const fetchProducts = async (ids: string[]): Promise<NormalizedProduct[]> =>
    compact(await Promise.all(ids.map((id) => ifKnown(fetchProduct(id)))));
  const fetchProductIndex = async (query: ProductQuery): Promise<ProductIndex> => {
    const page = await source.fetchProductIndex(query).catch(explainMissing);
    return { ...page, products: page.products.map(completeProduct) };
  };

  // Recalculating and checking the bag come down to reading it again, and whatever arguments a
  // caller passes to them are ignored.
  return {
    fetchCart,
    calculateBasket: fetchCart,
    checkNonShoppableItems: fetchCart,
    applyPromo: (code: string) => asBag(source.applyPromo(code)),
    removePromo: (id: string) => asBag(source.removePromo(id)),
    setCustomerInfo: (...request: Parameters<CommonDataSource['setCustomerInfo']>) =>
      asBag(source.setCustomerInfo(...request)),
    setShipmentAddress: (...request: Parameters<CommonDataSource['setShipmentAddress']>) =>
      asBag(source.setShipmentAddress(...request)),
    setBillingAddress: (...request: Parameters<CommonDataSource['setBillingAddress']>) =>
      asBag(source.setBillingAddress(...request)),

    /** Only plain products can be added, one after the other. */
    async addLines(lines: NewLine[]): Promise<NormalizedCart> {
      // All lines are checked before the first is added, so a refused request leaves the bag as it
      // was.
      if (lines.some(({ personalization, fromStoreId }) => personalization || fromStoreId))
        throw new NotOfferedError('Lines are neither personalised nor picked up');
      // Each line waits for the one before. A failure ends the loop, and the lines added by then
      // stay in the bag.
      for (const { productId, quantity } of lines) await source.addToCart(productId, quantity);
      return fetchCart();
    },

    customUpdateCartItemQty: setQuantity,

    /** A line can leave, or have another quantity. */
    async updateCartItem(itemId: string, { quantity, ...others }: CartItemChanges): Promise<NormalizedCart> {
      // A quantity of 0 passes even with other changes, as the line leaves anyway. A quantity of 2
      // with another change is refused, and so is a change without a quantity.
      if (quantity === undefined || (quantity > 0 && !isEmpty(others)))
        throw new NotOfferedError(`A line has no ${Object.keys(others)}`);
      return setQuantity(itemId, quantity);
    },

    fetchProduct,
    fetchProducts,
    fetchAvailableProducts: fetchProducts,
    checkProduct: (id: string) => fetchProduct(id).then(() => true, existsDespite),
    // One product is enough to show that the category has any, hence the limit of 1.
    checkProductIndex: (categoryId: string) =>
      fetchProductIndex({ categoryId, limit: 1 }).then(({ products }) => products.length > 0, existsDespite),

    /** A brand that has a part of Commerce Cloud's catalogue has all of any other. */
    async fetchCategory(id?: string): Promise<NormalizedCategory> {
      const isRoot = !id || id === defaultRootCategory;
      const category = await source.fetchCategory(isRoot ? undefined : id).catch(explainMissing);
      // The source is asked for its root without an id, so the answer gets the id that the caller
      // used. When none was given, the source's own id stays.
      return isRoot ? { ...category, id: id ?? category.id } : category;
    },

    fetchProductIndex,
    async fetchProductIndexDetails(query: ProductQuery): Promise<FiltersAvailability> {
      const { total, sortingOptions = [], refinements = [] } = await fetchProductIndex(query);
      const { keyword, categoryId: fullCategoryId } = query;
      return { keyword, fullCategoryId, total, sortingOptions, refinements };
    },

    forgotPassword: (email: string) =>
      source.forgotPassword(email).catch((failure) => {
        throw new NotOfferedError(String(failure));
      }),
    async fetchOrders(): Promise<OrderHistoryPage> {
      const orders = await source.fetchOrders();
      // The source gives its orders as one list, so the count is simply that list's length.
      return { orders: orders.map(toOrderSummary), numRecords: orders.length };
    },
    async fetchOrder(orderNumber: string): Promise<OrderDetail | undefined> {
      const order = await source.fetchOrder(orderNumber);
      if (!order) return undefined;
      // Status and date are taken from the summary, so an order reads the same in the list and on
      // its own.
      const { orderStatus: status, orderOn: purchaseDate } = toOrderSummary(order);
      return { id: order.orderId, status, purchaseDate, email: order.customerInfo?.email };
    },
  } satisfies Partial<CommerceDataSource>;
}
