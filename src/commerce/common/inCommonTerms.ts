import { isAxiosError } from 'axios';
import { format } from 'date-fns/format';
import compact from 'lodash/compact';
import isEmpty from 'lodash/isEmpty';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { FiltersAvailability, ProductQuery } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type { OrderDetail, OrderSummary } from '@/commerce/records/orderHistory';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CartItemChanges, CommerceDataSource, NewLine, OrderHistoryPage } from '@/commerce/types';
import type { CommonDataSource } from './CommonDataSource';
import { completeBag } from './completeBag';
import { MissingError } from './MissingError';
import { NotOfferedError } from './NotOfferedError';

/** Whether the backend answered that it has no such thing. An id that it cannot even read names nothing, either. */
const isUnknown = (error: unknown): boolean =>
  error instanceof MissingError || (isAxiosError(error) && [400, 404].includes(error.response?.status ?? 0));

/** What is there, nothing when it is unknown. An outage is no answer. */
const ifKnown = <Value>(reading: Promise<Value>): Promise<Value | undefined> =>
  reading.catch((error: unknown) => {
    if (isUnknown(error)) return undefined;
    throw error;
  });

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

  const fetchProducts = async (ids: string[]): Promise<NormalizedProduct[]> =>
    compact(await Promise.all(ids.map((id) => ifKnown(source.fetchProduct(id)))));

  /** Nothing while the shop cannot tell. */
  const check = (reading: Promise<boolean | undefined>): Promise<boolean | undefined> =>
    ifKnown(reading).then(Boolean, () => undefined);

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
      if (lines.some(({ personalization, fromStoreId }) => personalization || fromStoreId))
        throw new NotOfferedError('Lines are neither personalised nor picked up');
      for (const { productId, quantity } of lines) await source.addToCart(productId, quantity);
      return fetchCart();
    },

    customUpdateCartItemQty: (itemId: string, quantity: number) =>
      asBag(source.updateCartItemQty(itemId, quantity)),

    /** A line can leave, or have another quantity. */
    async updateCartItem(itemId: string, { quantity, ...others }: CartItemChanges): Promise<NormalizedCart> {
      if (quantity === undefined || (quantity > 0 && !isEmpty(others)))
        throw new NotOfferedError(`A line has no ${Object.keys(others)}`);
      return asBag(source.updateCartItemQty(itemId, quantity));
    },

    fetchProducts,
    fetchAvailableProducts: fetchProducts,
    checkProduct: (id: string) => check(source.fetchProduct(id).then(Boolean)),
    checkProductIndex: (categoryId: string) =>
      check(source.fetchProductIndex({ categoryId, limit: 1 }).then(({ products }) => products.length > 0)),

    async fetchProductIndexDetails(query: ProductQuery): Promise<FiltersAvailability> {
      const { total, sortingOptions = [], refinements = [] } = await source.fetchProductIndex(query);
      const { keyword, categoryId: fullCategoryId } = query;
      return { keyword, fullCategoryId, total, sortingOptions, refinements };
    },

    async fetchOrders(): Promise<OrderHistoryPage> {
      const orders = await source.fetchOrders();
      return { orders: orders.map(toOrderSummary), numRecords: orders.length };
    },
    async fetchOrder(orderNumber: string): Promise<OrderDetail | undefined> {
      const order = await source.fetchOrder(orderNumber);
      if (!order) return undefined;
      const { orderStatus: status, orderOn: purchaseDate } = toOrderSummary(order);
      return { id: order.orderId, status, purchaseDate, email: order.customerInfo?.email };
    },
  } satisfies Partial<CommerceDataSource>;
}
