/*
 * Describes how a basket travels: the shipping methods it may choose from, and the one or two
 * shipments it is split into. Both go through methodDocument, so a method looks the same in the
 * list of choices and on the shipment. Prices and limits come from a Pricing that the caller has
 * worked out beforehand, and days are written in the shop's time zone.
 */
import { findStore } from '@/sandbox/catalogue/stores';
import type { Store } from '@/sandbox/catalogue/types';
import { settings } from '@/sandbox/settings';
import {
  applicableShippingMethods,
  arrivalDate,
  COURIER_AMOUNT_LIMIT,
  chosenShippingMethod,
  PICK_UP_METHOD_ID,
  type ShippingMethod,
  STANDARD_SHIPPING,
  shippingPrice,
} from '@/sandbox/shop/baskets/shippingMethods';
import type { Address, Basket, Pricing } from '@/sandbox/shop/types';
import { API_VERSION } from '@/sandbox/shopApi/Fault';
import { addressDocument } from './customerDocuments';

/**
 * With month '2-digit' the seventh of March 2025 reads 03/07/2025, and with 'long' it reads March
 * 07, 2025.
 */
const dayFormat = (month: '2-digit' | 'long') =>
  new Intl.DateTimeFormat('en-US', { timeZone: settings.timeZone, year: 'numeric', month, day: '2-digit' });
/**
 * The formatters are built once and reused for each date. The keys also give shopDay the type of
 * its month parameter.
 */
const DAY_FORMATS = { '2-digit': dayFormat('2-digit'), long: dayFormat('long') };

/** The shop names days as its own clocks have them. */
export const shopDay = (date: Date, month: keyof typeof DAY_FORMATS = '2-digit') =>
  DAY_FORMATS[month].format(date);

export const storeAddress = (store: Store): Address => ({
  first_name: store.name,
  address1: store.address1,
  city: store.city,
  state_code: store.stateCode,
  postal_code: store.postalCode,
  country_code: 'US',
  phone: store.phone,
});

/**
 * The arrival day here counts from now, while c_shippingMethodEdd on a shipment counts from the
 * moment of the order. The courier members are left out altogether for other methods, since
 * spreading a falsy value adds nothing.
 */
const methodDocument = (method: ShippingMethod, { standardShippingIsFree, productTotal }: Pricing) => ({
  id: method.id,
  name: method.name,
  description: method.description,
  price: shippingPrice(method, standardShippingIsFree).toNumber(),
  c_narvarEstDeliveryDate: shopDay(arrivalDate(method, new Date())),
  c_omsEstDeliveryTime: method.description,
  c_storePickupEnabled: false,
  ...(method.courier && {
    c_isSamedayLimitExceed: productTotal.greaterThan(COURIER_AMOUNT_LIMIT),
    c_samedayAmountLimit: COURIER_AMOUNT_LIMIT,
    c_samedayFreeShipMethod: STANDARD_SHIPPING.name,
  }),
});

export const shippingMethodsDocument = (basket: Basket, pricing: Pricing) => ({
  _v: API_VERSION,
  default_shipping_method_id: STANDARD_SHIPPING.id,
  applicable_shipping_methods: applicableShippingMethods(basket).map((method) =>
    methodDocument(method, pricing),
  ),
});

/**
 * The home shipment comes first, even when no address or method is chosen yet; orderDocument takes
 * the first entry for the arrival day.
 */
export function shipmentDocuments(basket: Basket, pricing: Pricing, orderedAt: Date) {
  const method = chosenShippingMethod(basket);
  const home = {
    shipment_id: 'me',
    gift: false,
    shipping_address: addressDocument(basket.shippingAddress),
    shipping_method: method && methodDocument(method, pricing),
    c_shippingMethodEdd: method && shopDay(arrivalDate(method, orderedAt)),
    c_ecoFriendlyShipment: String(basket.reducedPackaging),
  };
  const store = findStore(basket.pickUpStoreId ?? '');
  // A pick-up shipment needs a store that can be found, so an unknown id gives the home shipment
  // alone.
  if (!store) return [home];

  const pickUp = {
    shipment_id: 'bopis',
    gift: false,
    shipping_address: addressDocument(storeAddress(store)),
    shipping_method: { id: PICK_UP_METHOD_ID, name: 'Store Pick Up', price: 0 },
    c_shipmentType: 'instore',
    c_fromStoreId: store.id,
    c_storeName: store.name,
  };
  return [home, pickUp];
}
