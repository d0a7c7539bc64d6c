/*
 * Completes the records that the first stage made from the backend's answers. Carts, categories,
 * listings and orders have their own finishing functions, while the smaller operations are written
 * out here. Most operations need both the answer and the first-stage record, since each holds
 * members that the other lacks. Products are the exception: `productNormalizer` makes them
 * straight from the document.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PaymentMethodRecord, SavedPaymentMethod } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ShippingMethodResponse } from '@/commerce/records/shipment';
import type { ListResult } from '@/commerce/wire/common';
import type { CustomerDocument } from '@/commerce/wire/customer';
import type { CustomerPaymentInstrumentDocument } from '@/commerce/wire/payment';
import type { ProductDocument } from '@/commerce/wire/product';
import type { ShippingMethodResult } from '@/commerce/wire/shipment';
import { finishCart } from './finishCart';
import { finishCategory } from './finishCategory';
import { finishOrder } from './finishOrder';
import { finishProductIndex } from './finishProductIndex';

/**
 * An answer without `data` gives an empty list.
 */
const ProductsCommerceCloudNormalized = {
  items: ({ data = [] }: ListResult<ProductDocument>): NormalizedProduct[] =>
    data.map((document) => productNormalizer(document)),
};

/** By operation: takes the backend's answer and its first-stage record, and gives the app's record. */
export const commerceCloudMiddleware = {
  fetchCart: finishCart,
  fetchCategory: finishCategory,
  fetchProductIndex: finishProductIndex,
  submitOrder: finishOrder,
  fetchProducts: ProductsCommerceCloudNormalized.items,

  fetchProduct: (document: ProductDocument): NormalizedProduct => productNormalizer(document),

  // These four members come from the document even when it lacks them, so an absent one overwrites
  // the account's with undefined. The groups arrive as one text under a name with a small "g":
  // "a,b" becomes ["a", "b"], with any spaces kept.
  fetchAccount: (document: CustomerDocument, account: CustomerAccount): CustomerAccount => ({
    ...account,
    gender: document.gender,
    c_activeEmployee: document.c_activeEmployee,
    c_mystore: document.c_mystore,
    c_customerGroup: document.c_customergroup?.split(','),
  }),

  // Cards are matched by id, not by position, so the two lists may differ in order or length. A
  // card with no match, or whose document has no mark, is not the default.
  fetchSavedPayments: (
    { data = [] }: ListResult<CustomerPaymentInstrumentDocument>,
    payments: PaymentMethodRecord[],
  ): SavedPaymentMethod[] =>
    payments.map((payment) => ({
      ...payment,
      defaultPaymentCard:
        data.find((document) => document.payment_instrument_id === payment.id)?.c_defaultPaymentCard ?? false,
    })),

  /** Keeps the methods that have a price, cheapest first. */
  fetchShippingMethods: (
    _answer: ShippingMethodResult,
    methods: ShippingMethodResponse,
  ): ShippingMethodResponse => ({
    ...methods,
    shippingMethods: methods.shippingMethods
      .flatMap(({ price, ...method }) => (price ? [{ ...method, price }] : []))
      .sort((a, b) => a.price.value.comparedTo(b.price.value)),
  }),
};

/**
 * Derived from the object, so an operation added there is part of the type at once.
 */
export type CommerceCloudMiddleware = typeof commerceCloudMiddleware;
