import { okDocument, required } from '@/commerce/client/answers';
import { PUT_OVERRIDE } from '@/commerce/client/headers';
import { type ListingQuery, normalizeProductIndexResponse } from '@/commerce/client/listingQueries';
import { FULL_EXPAND } from '@/commerce/client/mixins/ProductMixin';
import { addressRequest } from '@/commerce/client/mixins/ShippingMixin';
import { customerPath } from '@/commerce/client/paths';
import { customerAccount } from '@/commerce/normalizers/customerAccount';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { ProductIndex } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type { ShipmentAddressOptions } from '@/commerce/types';
import type { AddressDocument } from '@/commerce/wire/address';
import type { ListResult } from '@/commerce/wire/common';
import type { CustomerDocument } from '@/commerce/wire/customer';
import type { OrderDocument } from '@/commerce/wire/order';
import type { ProductDocument } from '@/commerce/wire/product';
import type { ProductSearchResult } from '@/commerce/wire/search';
import { path } from '@/foundation/utils/path';
import { CookieSessionClient } from './CookieSessionClient';

/**
 * The client for a shop without the retailer's extensions: it signs in and reads orders at the shop API
 * itself, and sends only that API's standard members. The app uses `DataSource`.
 */
export class CommerceCloudDataSource extends CookieSessionClient {
  override async fetchProduct(id: string): Promise<NormalizedProduct> {
    const document = await this.getDocument<ProductDocument>(path`/products/${id}?expand=${FULL_EXPAND}`);
    return this.middleware.fetchProduct(document);
  }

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
    const params = { use_as_billing: options.useAsBilling ?? false };
    return this.changeCart('POST', path`/shipments/${options.shipmentId}/shipping_address`, {
      ...addressRequest(options, params, DemandwareDenormalizer.address),
      headers: PUT_OVERRIDE,
    });
  }

  override addPayment(
    _cartId: string | undefined,
    payment: PaymentInstrumentRequest,
  ): Promise<NormalizedCart> {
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

  async rawFetchAccountDetails(
    customerId: string,
    expand = 'addresses,paymentinstruments',
  ): Promise<CustomerDocument> {
    const url = path`/customers/${customerId}?expand=${expand.split(',')}`;
    const response = await this.authRequest<CustomerDocument>('GET', url);
    return required(await okDocument(response), 'ERROR FETCHING ACCOUNT DETAILS');
  }

  async fetchAccountDetails(customerId: string, expand?: string): Promise<CustomerAccount> {
    const document = await this.rawFetchAccountDetails(customerId, expand);
    return required(customerAccount(document), 'ERROR FETCHING ACCOUNT DETAILS');
  }

  async editSavedAddress(address: AddressRequest): Promise<SavedAddress> {
    const url = customerPath(path`/addresses/${required(address.id, 'Unable to edit address')}`);
    const document = await this.authDocument<AddressDocument>('PATCH', url, {
      data: DemandwareDenormalizer.customerAddress(address),
    });
    return required(DemandwareNormalizer.customerAddress(document), 'cannot get customer address');
  }

  async fetchOrder(orderNumber: string): Promise<OrderRecord> {
    const response = await this.authRequest<OrderDocument>('GET', path`/orders/${orderNumber}`);
    return DemandwareNormalizer.order(await okDocument(response), this.storeCurrencyCode);
  }

  async fetchOrders(): Promise<OrderRecord[]> {
    const response = await this.authRequest<ListResult<OrderDocument>>('GET', customerPath('/orders'));
    const { total, data } = await okDocument(response);
    // The list is left out only when there are no orders.
    if (total !== 0 && !data) return Promise.reject(response);
    return DemandwareNormalizer.orders(data, this.storeCurrencyCode);
  }
}
