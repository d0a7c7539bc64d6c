export { category, product, productIndex } from './catalogue';
export { cart, normalizeShippingMethodSet, order, payment, shippingMethod } from './checkout';
export {
  accountNormalized,
  accountNormalizedWithVersion,
  addressesNormalized,
  addressNormalized,
} from './customer';
