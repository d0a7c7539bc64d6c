/*
 * Declares what the app can ask of a shop's backend: the account and what is saved with it, then
 * the cart up to the order, then the catalogue. Every operation answers with a promise. Many cart
 * operations resolve to a cart, so a caller can go on with the result instead of fetching again.
 * Operations marked with a question mark may be absent from a data source.
 */
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ContentResource, ProductPromotion } from '@/commerce/records/content';
import type { CustomerAccount, CustomerInfoRecord } from '@/commerce/records/customer';
import type { ProductIndex, ProductQuery, SearchSuggestion } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type {
  ApplicablePayment,
  NormalizedPayment,
  PaymentInstrumentRequest,
  PaymentMethodRecord,
  SavedPaymentMethod,
} from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItemRecord, ProductListRecord } from '@/commerce/records/productList';
import type { GiftOptions, ShippingMethodResponse } from '@/commerce/records/shipment';
import type { BillingAddressOptions, ProductListItemBody, ShipmentAddressOptions } from '@/commerce/types';

/** The operations of every commerce data source, whichever backend is behind it. */
export interface CommonDataSource {
  /**
   * The expiry may be a Date or a text, so callers have to bring it into one form before they
   * compare it.
   */
  login(username: string, password: string): Promise<{ token: object; expiresAt: Date | string }>;
  logout(): Promise<boolean>;
  /**
   * The email is the one field that an implementation can count on through this interface.
   */
  register(account: { email: string }, password: string): Promise<CustomerInfoRecord>;
  fetchAccount(): Promise<CustomerAccount>;
  updateAccount(changes: { firstName?: string; lastName?: string }): Promise<CustomerInfoRecord>;
  forgotPassword(email: string): Promise<boolean>;
  updatePassword(currentPassword: string, newPassword: string): Promise<boolean>;
  /**
   * May resolve to undefined, which callers have to handle; the types of fetchProduct and
   * fetchCategory allow no such answer.
   */
  fetchOrder(orderId: string): Promise<OrderRecord | undefined>;
  fetchOrders(offset?: number): Promise<OrderRecord[]>;
  fetchSavedAddresses(): Promise<SavedAddress[]>;
  addSavedAddress(address: AddressRequest): Promise<SavedAddress>;
  editSavedAddress(address: AddressRequest): Promise<SavedAddress>;
  deleteSavedAddress(addressId: string): Promise<boolean>;
  fetchSavedPayments(): Promise<SavedPaymentMethod[]>;
  addSavedPayment(payment: PaymentInstrumentRequest): Promise<PaymentMethodRecord>;
  deleteSavedPayment(paymentId: string): Promise<boolean>;
  /**
   * Test for this method, or call it with ?.(), since a data source without product lists need not
   * have it. The same goes for the two operations that follow.
   */
  fetchProductLists?(): Promise<ProductListRecord[]>;
  addItemToProductList?(listId: string, item: ProductListItemBody): Promise<ProductListItemRecord>;
  deleteItemFromProductList?(listId: string, itemId: string): Promise<void>;

  fetchCart(): Promise<NormalizedCart>;
  /**
   * Quantity and product may be left out, so an implementation has to manage without them.
   */
  addToCart(variantId: string, quantity?: number, product?: { id: string }): Promise<NormalizedCart>;
  updateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart>;
  removeCartItem(itemId: string): Promise<NormalizedCart>;
  applyPromo(code: string): Promise<NormalizedCart>;
  /**
   * Takes the id of a promo, where applyPromo takes its code; a commercetools cart lists both for
   * each promo.
   */
  removePromo(promoId: string): Promise<NormalizedCart>;
  setCustomerInfo(info: { email?: string }): Promise<NormalizedCart>;
  setShipmentAddress(request: ShipmentAddressOptions): Promise<NormalizedCart>;
  setBillingAddress(request: BillingAddressOptions): Promise<NormalizedCart>;
  fetchShippingMethods(cartId: string, shipmentId: string): Promise<ShippingMethodResponse>;
  setShipmentMethod(request: {
    cartId: string;
    shipmentId: string;
    methodId: string;
  }): Promise<NormalizedCart>;
  updateGiftOptions(options: GiftOptions): Promise<NormalizedCart>;
  fetchPaymentMethods(cartId: string): Promise<ApplicablePayment[]>;
  /**
   * The answer can be a cart or just the payment, so callers have to tell the two apart before
   * they read cart fields. The same holds for updatePayment.
   */
  addPayment(cartId: string, payment: PaymentInstrumentRequest): Promise<NormalizedCart | NormalizedPayment>;
  updatePayment(
    cartId: string,
    paymentId: string,
    payment: PaymentInstrumentRequest,
  ): Promise<NormalizedCart | NormalizedPayment>;
  /**
   * Callers can wait for the end of this but can build nothing on the value, as its type is
   * unknown.
   */
  destroyCart(): Promise<unknown>;
  submitOrder(cartId: string): Promise<OrderRecord>;
  updateOrder(order: { orderId: string }): Promise<OrderRecord>;
  updateOrderPayment(
    orderId: string,
    paymentId: string,
    payment: PaymentInstrumentRequest,
  ): Promise<OrderRecord>;

  /**
   * Without an id, the choice of category is left to the data source.
   */
  fetchCategory(id?: string): Promise<NormalizedCategory>;
  fetchProduct(id: string): Promise<NormalizedProduct>;
  fetchProductIndex(query: ProductQuery): Promise<ProductIndex>;
  search(keyword: string, query?: ProductQuery): Promise<ProductIndex>;
  searchSuggestion(text: string): Promise<SearchSuggestion>;
  /**
   * Optional, like fetchContentResources, so callers need a way to go on without promotions.
   */
  fetchProductPromotion?(id: string): Promise<ProductPromotion>;
  fetchProductRecommendations(productId: string): Promise<NormalizedProduct[]>;
  fetchContentResources?(ids: string[], locale?: string): Promise<ContentResource[]>;
}
