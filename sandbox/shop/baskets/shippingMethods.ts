import { addBusinessDays } from 'date-fns/addBusinessDays';
import { addDays } from 'date-fns/addDays';
import { Decimal } from 'decimal.js';
import { localDeliveryTo } from '@/sandbox/catalogue/localDelivery';
import type { LocalDelivery } from '@/sandbox/catalogue/types';
import type { Basket, Line, Member } from '@/sandbox/shop/types';
import { isMonogrammed } from './lines';
import { isShipped, productOf } from './products';

export interface ShippingMethod {
  id: string;
  name: string;
  description: string;
  price: number;
  days: number;
  /** What the order services call it. */
  serviceCode: string;
  /** Set for a method that a courier brings from a nearby store. */
  courier?: Exclude<LocalDelivery, 'none'>;
}

export const PICK_UP_METHOD_ID = 'BOPIS_Method';
export const COURIER_AMOUNT_LIMIT = 2000;
const GUESTS_SHIP_FREE_FROM = 150;
const STATES_WITHOUT_EXPRESS = ['AK', 'HI'];

export const STANDARD_SHIPPING: ShippingMethod = {
  id: 'Standard',
  name: 'Standard',
  description: '3 to 5 business days',
  price: 8,
  days: 5,
  serviceCode: '5C',
};

const SHIPPING_METHODS: ShippingMethod[] = [
  STANDARD_SHIPPING,
  {
    id: '2DAY',
    name: '2 Business Days',
    description: '2 business days',
    price: 15,
    days: 2,
    serviceCode: '2DAY',
  },
  {
    id: 'NextDay',
    name: 'Next Day',
    description: 'Tomorrow, by courier',
    price: 18,
    days: 1,
    serviceCode: 'NEXTDAY',
    courier: 'nextDay',
  },
  {
    id: 'SameDay',
    name: 'Same Day',
    description: 'Today, by courier',
    price: 25,
    days: 0,
    serviceCode: 'SAMEDAY',
    courier: 'sameDay',
  },
];

/** Whether a courier can bring the line that soon. Same-day areas also have next-day delivery. */
export function courierCarries(basket: Basket, line: Line, speed: ShippingMethod['courier']) {
  const postalCode = basket.shippingAddress?.postal_code ?? basket.postalCodeHint;
  if (!postalCode || !basket.channel.localDeliveryEnabled) return false;
  if (!isShipped(line) || isMonogrammed(line) || !productOf(line).local) return false;
  const fastest = localDeliveryTo(postalCode.slice(0, 5));
  return fastest === 'sameDay' || fastest === speed;
}

export function applicableShippingMethods(basket: Basket) {
  if (STATES_WITHOUT_EXPRESS.includes(basket.shippingAddress?.state_code ?? '')) {
    return [STANDARD_SHIPPING];
  }
  return SHIPPING_METHODS.filter(
    ({ courier }) => !courier || basket.lines.some((line) => courierCarries(basket, line, courier)),
  );
}

/** A choice lapses while the basket's address or lines rule it out. */
export const chosenShippingMethod = (basket: Basket) =>
  applicableShippingMethods(basket).find(({ id }) => id === basket.shippingMethodId);

/** Lines that the chosen courier cannot carry go by standard shipping, at no further cost. */
export function shippingMethodOfLine(basket: Basket, line: Line) {
  const method = chosenShippingMethod(basket) ?? STANDARD_SHIPPING;
  return !method.courier || courierCarries(basket, line, method.courier) ? method : STANDARD_SHIPPING;
}

/** Members pay for no order's standard shipping, guests for that of small ones. */
export const isStandardShippingFree = (subtotal: Decimal, member?: Member) =>
  member !== undefined || subtotal.greaterThanOrEqualTo(GUESTS_SHIP_FREE_FROM);

export const shippingPrice = (method: ShippingMethod, standardIsFree: boolean) =>
  new Decimal(method === STANDARD_SHIPPING && standardIsFree ? 0 : method.price);

export const arrivalDate = ({ courier, days }: ShippingMethod, orderedAt: Date) =>
  courier ? addDays(orderedAt, days) : addBusinessDays(orderedAt, days);
