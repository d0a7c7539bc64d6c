import { address } from './address';
import { cart } from './base/cart';
import { contentResources, productPromotion } from './base/content';
import { customerAccount, customerAddress, customerAddresses } from './base/customers';
import { category, productIndex, refinements } from './base/listings';
import { order, orders } from './base/orders';
import {
  applicablePayments,
  payment,
  paymentBankAccount,
  paymentCard,
  paymentMethod,
  paymentMethods,
} from './base/payments';
import { customerProductLists, productListItem } from './base/productLists';
import { images, option, product, productSearchHit, variant } from './base/products';
import { sessionToken } from './base/sessionToken';
import { shippingMethodResponse } from './base/shipments';
import { searchSuggestion } from './base/suggestions';

/**
 * The first stage: records of the shop API's standard attributes. The response middleware then
 * completes them with the retailer's own.
 */
export const DemandwareNormalizer = {
  address,
  applicablePayments,
  cart,
  category,
  contentResources,
  customerAccount,
  customerAddress,
  customerAddresses,
  customerProductLists,
  images,
  option,
  order,
  orders,
  payment,
  paymentBankAccount,
  paymentCard,
  paymentMethod,
  paymentMethods,
  product,
  productIndex,
  productListItem,
  productPromotion,
  productSearchHit,
  refinements,
  searchSuggestion,
  sessionToken,
  shippingMethodResponse,
  variant,
};
