/*
 * Sends the shop API's standard requests and turns its documents into the app's records. Session,
 * requests and bag handling come from `CookieSessionClient`. Changes to the current bag go through
 * `changeCart`, while other calls read a document or a whole response and pass it to
 * `DemandwareNormalizer`. Request bodies are mostly made by `DemandwareDenormalizer`, which keeps
 * the retailer's own members out. Products, listings and shipping methods also pass through the
 * middleware, which is given the raw document.
 */
import { compact } from 'es-toolkit/array/compact';
import { required } from '@/commerce/client/answers';
import { PUT_OVERRIDE } from '@/commerce/client/headers';
import { type ListingQuery, normalizeProductIndexResponse } from '@/commerce/client/listingQueries';
import { FULL_EXPAND } from '@/commerce/client/mixins/ProductMixin';
import { addressRequest } from '@/commerce/client/mixins/ShippingMixin';
import { basketPath, customerPath } from '@/commerce/client/paths';
import type { CommonDataSource } from '@/commerce/common/CommonDataSource';
import { customerAccount } from '@/commerce/normalizers/customerAccount';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ContentResource, ProductPromotion } from '@/commerce/records/content';
import type { CustomerAccount, CustomerInfoRecord } from '@/commerce/records/customer';
import type { ProductIndex, SearchSuggestion } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type { ApplicablePayment, PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItemRecord, ProductListRecord } from '@/commerce/records/productList';
import type { Personalization } from '@/commerce/records/selection';
import type { GiftOptions, ShippingMethodResponse } from '@/commerce/records/shipment';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type {
  AccountChanges,
  AddToCartOptions,
  CartItemChanges,
  ProductListItemBody,
  QueryParams,
  ShipmentAddressOptions,
} from '@/commerce/types';
import type { AddressDocument } from '@/commerce/wire/address';
import type { BasketDocument } from '@/commerce/wire/basket';
import type { ListResult } from '@/commerce/wire/common';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import type { CustomerDocument } from '@/commerce/wire/customer';
import type { OrderDocument } from '@/commerce/wire/order';
import type { PaymentMethodResult } from '@/commerce/wire/payment';
import type { ProductDocument, PromotionDocument } from '@/commerce/wire/product';
import type { ProductListDocument, ProductListItemDocument } from '@/commerce/wire/productList';
import type { ProductSearchResult, SearchSuggestionResult } from '@/commerce/wire/search';
import type { ShippingMethodResult } from '@/commerce/wire/shipment';
import { path } from '@/foundation/utils/path';
import { getUrlsParams } from '@/foundation/utils/url';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { HttpResponse } from '@/platform/http/HttpClient';
import { CartNormalized } from './CartNormalized';
import { CookieSessionClient } from './CookieSessionClient';
import { okDocument } from './okDocument';

/**
 * Both the list and the id of an entry may be missing, which `fetchProductRecommendations` allows
 * for.
 */
interface RecommendationsResult {
  recommendations?: { recommended_item_id?: string }[];
}

/**
 * The client for a shop without the retailer's extensions: it signs in and reads orders at the shop API
 * itself, and sends only that API's standard members. The app uses `DataSource`.
 */
export class CommerceCloudDataSource extends CookieSessionClient implements CommonDataSource {
  override async fetchProduct(id: string): Promise<NormalizedProduct> {
    const document = await this.getDocument<ProductDocument>(path`/products/${id}?expand=${FULL_EXPAND}`);
    return this.middleware.fetchProduct(document);
  }

  /**
   * The search gives the hits, the paging and the filters. The products themselves are then read
   * by id, and they replace those of the normalized answer because they are spread in after it.
   */
  override async fetchProductIndex(query: ListingQuery): Promise<ProductIndex> {
    const answer = await this.getDocument<ProductSearchResult>('/product_search', {
      params: DemandwareDenormalizer.productQuery(query),
    });
    const split = normalizeProductIndexResponse(answer);
    return this.middleware.fetchProductIndex(split, {
      ...DemandwareNormalizer.productIndex(answer, query, this.storeCurrencyCode),
      products: await this.fetchProducts(split.hits.map(this.masterToVariantProductId)),
    });
  }

  override async setShipmentAddress(options: ShipmentAddressOptions): Promise<NormalizedCart> {
    // The flag is sent even when the caller leaves it out, and then it is false.
    const params = { use_as_billing: options.useAsBilling ?? false };
    // The address goes out as a POST that the override header turns into a PUT. The denormalizer
    // passed here writes the standard address without the retailer's members.
    return this.changeCart('POST', path`/shipments/${options.shipmentId}/shipping_address`, {
      ...addressRequest(options, params, DemandwareDenormalizer.address),
      headers: PUT_OVERRIDE,
    });
  }

  override addPayment(
    _cartId: string | undefined,
    payment: PaymentInstrumentRequest,
  ): Promise<NormalizedCart> {
    // The payment goes to the current bag. The cart id is accepted for the sake of the shared
    // signature and plays no part.
    return this.changeCart('POST', '/payment_instruments', { data: DemandwareDenormalizer.payment(payment) });
  }

  override updatePayment(
    _cartId: string | undefined,
    paymentId: string,
    payment: PaymentInstrumentRequest,
  ): Promise<NormalizedCart> {
    return this.changeCart('PATCH', path`/payment_instruments/${paymentId}`, {
      data: DemandwareDenormalizer.payment(payment),
    });
  }

  /** Deletes the whole shipment. The cart that it gives is a plain one, and does not become the current cart. */
  async removeShippingMethod(cartId: string, shipmentId: string): Promise<NormalizedCart | null> {
    // The path names the caller's cart, whereas `removeShipment` sends the same kind of request
    // through `changeCart` for the current bag.
    const url = basketPath(cartId, path`/shipments/${shipmentId}`);
    const { status, data } = await this.authRequest<BasketDocument>('DELETE', url, { ofBag: true });
    // Any answer but a 200 with a body gives null, so a caller has to check for it.
    return status === 200 && data ? CartNormalized.cart(data) : null;
  }

  removeShipment(shipmentId: string): Promise<NormalizedCart> {
    return this.changeCart('DELETE', path`/shipments/${shipmentId}`);
  }

  addToCart(
    productId: string,
    quantity?: number,
    _product?: NormalizedProduct,
    personalization?: Personalization,
    customProperties?: CartItemChanges,
    options?: AddToCartOptions,
  ): Promise<NormalizedCart> {
    // One product is a list of one line. The options are spread last, so a member of the same name
    // in them wins.
    return this.addLines([{ productId, quantity, personalization, customProperties, ...options }]);
  }

  async rawFetchAccountDetails(
    customerId: string,
    expand = 'addresses,paymentinstruments',
  ): Promise<CustomerDocument> {
    // The text is split because `path` joins a list with plain commas, as in `/content/(a,b%20c)`.
    const url = path`/customers/${customerId}?expand=${expand.split(',')}`;
    const response = await this.authRequest<CustomerDocument>('GET', url);
    return required(await okDocument(response), 'ERROR FETCHING ACCOUNT DETAILS');
  }

  async fetchAccountDetails(customerId: string, expand?: string): Promise<CustomerAccount> {
    // An `expand` left undefined takes the default there, so addresses and payment instruments
    // come along.
    const document = await this.rawFetchAccountDetails(customerId, expand);
    return required(customerAccount(document), 'ERROR FETCHING ACCOUNT DETAILS');
  }

  async editSavedAddress(address: AddressRequest): Promise<SavedAddress> {
    // The id is demanded while the URL is built, so an address without one is refused before
    // anything is sent.
    const url = customerPath(path`/addresses/${required(address.id, 'Unable to edit address')}`);
    const document = await this.authDocument<AddressDocument>('PATCH', url, {
      data: DemandwareDenormalizer.customerAddress(address),
    });
    return required(DemandwareNormalizer.customerAddress(document), 'cannot get customer address');
  }

  async fetchOrder(orderNumber: string): Promise<OrderRecord> {
    const response = await this.authRequest<OrderDocument>('GET', path`/orders/${orderNumber}`);
    // The store's currency is handed over along with the order, as it is wherever an order is read
    // here.
    return DemandwareNormalizer.order(await okDocument(response), this.storeCurrencyCode);
  }

  async fetchOrders(): Promise<OrderRecord[]> {
    const response = await this.authRequest<ListResult<OrderDocument>>('GET', customerPath('/orders'));
    const { total, data } = await okDocument(response);
    // The list is left out only when there are no orders.
    if (total !== 0 && !data) return Promise.reject(response);
    // With a total of 0, `data` may be undefined here, and the result is then an empty list.
    return DemandwareNormalizer.orders(data, this.storeCurrencyCode);
  }

  search(keyword: string, query?: ListingQuery): Promise<ProductIndex> {
    // The keyword comes after the spread, so it replaces one that the query may hold.
    return this.fetchProductIndex({ ...query, keyword });
  }

  async searchSuggestion(q: string): Promise<SearchSuggestion> {
    return DemandwareNormalizer.searchSuggestion(
      await this.getDocument<SearchSuggestionResult>('/search_suggestion', { params: { q } }),
    );
  }

  async fetchProductPromotion(id: string): Promise<ProductPromotion> {
    return DemandwareNormalizer.productPromotion(
      await this.getDocument<PromotionDocument>(path`/promotions/${id}`),
    );
  }

  async checkCategory(id?: string): Promise<boolean> {
    return (await this.childrenOf(id)).some((child) => child.id === id);
  }

  async checkSubcategory(id?: string): Promise<boolean> {
    // It takes at least two children: one child gives false, and so does a category that could not
    // be read.
    return (await this.childrenOf(id)).length > 1;
  }

  updateCartItemQty(itemId: string, quantity: number): Promise<NormalizedCart> {
    return this.changeCart('PATCH', path`/items/${itemId}`, { data: { quantity } });
  }

  removeCartItem(itemId: string): Promise<NormalizedCart> {
    return this.changeCart('DELETE', path`/items/${itemId}`);
  }

  async destroyCart(): Promise<HttpResponse | undefined> {
    // The id has to be known first, as the path names the basket. Without an id nothing is sent
    // and the result is undefined.
    const { id } = await this.fetchCart({ noNewRequest: true });
    return id ? this.authRequest('DELETE', path`/baskets/${id}`) : undefined;
  }

  async fetchShippingMethods(cartId: string, shipmentId: string): Promise<ShippingMethodResponse> {
    // The caller's cart is named here, so this need not be the current bag.
    const url = path`/baskets/${cartId}/shipments/${shipmentId}/shipping_methods`;
    const answer = await this.authDocument<ShippingMethodResult>('GET', url);
    const methods = DemandwareNormalizer.shippingMethodResponse(answer, this.storeCurrencyCode);
    // An answer that gives no methods is an error, so callers need not check for an empty result.
    if (!methods) throw new Error('cannot get shipping method');
    return this.middleware.fetchShippingMethods(answer, methods);
  }

  setShipmentMethod(options: {
    cartId?: string;
    shipmentId: string;
    methodId: string;
  }): Promise<NormalizedCart> {
    // As with the address, the override header turns this POST into a PUT, which sets the method
    // by its id.
    return this.changeCart('POST', path`/shipments/${options.shipmentId}/shipping_method`, {
      data: { id: options.methodId },
      headers: PUT_OVERRIDE,
    });
  }

  updateGiftOptions(options: GiftOptions & { shipmentId: string }): Promise<NormalizedCart> {
    // The body repeats the shipment's id as `shipment_id`, next to `gift` and `gift_message`.
    return this.changeCart('PATCH', path`/shipments/${options.shipmentId}`, {
      data: DemandwareDenormalizer.giftOptions(options),
    });
  }

  async fetchPaymentMethods(cartId: string): Promise<ApplicablePayment[]> {
    return DemandwareNormalizer.applicablePayments(
      await this.authDocument<PaymentMethodResult>('GET', path`/baskets/${cartId}/payment_methods`),
    );
  }

  addGiftCard(cartId: string, data: object): Promise<HttpResponse<BasketDocument>> {
    const url = basketPath(cartId, '/payment_instruments?skip_authorization=true&locale=en-US');
    // The caller gets the whole response and not a cart, because this does not go through
    // `changeCart`. The data is sent just as it is given.
    return this.authRequest('POST', url, { data, ofBag: true });
  }

  async updateOrder(order: { orderId: string; status?: string }): Promise<OrderRecord> {
    const data = DemandwareDenormalizer.updateOrder(order);
    // When the denormalizer has nothing to send, the operation rejects before any request is made.
    if (!data) throw new Error('Unable to update order');
    return this.patchOrder(path`/orders/${order.orderId}`, data);
  }

  async updateOrderPayment(
    orderNumber: string,
    paymentId: string,
    payment?: PaymentInstrumentRequest,
  ): Promise<OrderRecord> {
    const data = DemandwareDenormalizer.payment(payment);
    // The payment may be left out by the signature, but an order cannot be patched with nothing,
    // so that ends here as well.
    if (!data) throw new Error('Unable to update order payment');
    return this.patchOrder(path`/orders/${orderNumber}/payment_instruments/${paymentId}`, data);
  }

  async updateAccount({ firstName, lastName }: AccountChanges): Promise<CustomerInfoRecord> {
    // A name left undefined disappears when the body is written as JSON. Changing the first name
    // to May sends just `first_name`, and the last name stays as it is.
    const data = { first_name: firstName, last_name: lastName };
    const response = await this.authRequest<CustomerDocument>('PATCH', customerPath(), { data });
    return required(
      DemandwareNormalizer.customerAccount(await okDocument(response)),
      'cannot get customer account',
    );
  }

  async fetchProductLists(params: QueryParams = {}): Promise<ProductListRecord[]> {
    // The query string is finished already, so it goes in through a plain template: `path` encodes
    // what is put into it, which would spoil the separators.
    const url = customerPath(`/product_lists?${getUrlsParams(params)}`);
    return DemandwareNormalizer.customerProductLists(
      await this.authDocument<ListResult<ProductListDocument>>('GET', url),
    );
  }

  async addItemToProductList(listId: string, data: ProductListItemBody): Promise<ProductListItemRecord> {
    // The item goes to the signed-in customer's list, and the record given back is read from the
    // answer and not from `data`.
    const url = customerPath(path`/product_lists/${listId}/items`);
    return DemandwareNormalizer.productListItem(
      await this.authDocument<ProductListItemDocument>('POST', url, { data }),
    );
  }

  async fetchContentResources(ids: string[], locale?: string): Promise<ContentResource[]> {
    // The ids go into one request, between parentheses and separated by commas: 'a' and 'b c'
    // become `(a,b%20c)`.
    return DemandwareNormalizer.contentResources(
      await this.getDocument<ListResult<ContentAssetDocument>>(path`/content/(${ids})`, {
        params: { locale },
      }),
    );
  }

  /** The recommendations that merchandisers set by hand. */
  async fetchProductRecommendations(id: string): Promise<NormalizedProduct[]> {
    const { recommendations = [] } = await this.getDocument<RecommendationsResult>(
      path`/products/${id}/recommendations`,
    );
    // Entries without an id are dropped, and the rest are read as full products. With no
    // recommendations the list of ids is empty.
    return this.fetchProducts(compact(recommendations.map((entry) => entry.recommended_item_id)));
  }

  private async childrenOf(id?: string) {
    // A failed read is recorded and counts as having no children, so the two category checks
    // answer false and do not reject. Without an id nothing is read.
    const category = id ? await this.fetchCategory(id).catch(recordFailure) : undefined;
    return category?.categories ?? [];
  }

  /**
   * Shared by the two order updates. Each answer is read as a whole order, so callers get the
   * order as it stands after the change.
   */
  private async patchOrder(url: string, data: object): Promise<OrderRecord> {
    const order = await this.authDocument<OrderDocument>('PATCH', url, { data });
    return DemandwareNormalizer.order(order, this.storeCurrencyCode);
  }
}
