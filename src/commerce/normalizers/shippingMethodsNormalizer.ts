/*
 * Turns the shipping methods on offer into deliveries with a ready arrival text and numeric
 * amounts. For each method, arrivalDate picks a date from the method's id or its estimate; if
 * there is none, the text estimate is shown instead.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isExists } from 'date-fns/isExists';
import type { ShippingDeliveries, ShippingDelivery } from '@/commerce/records/shipment';
import type { ShippingMethodDocument, ShippingMethodResult } from '@/commerce/wire/shipment';
import { nextDayShippingMethodId, sameDayShippingMethodId } from '@/foundation/constants/commerce';
import { number } from './edited';
import { amountOf } from './money';

function readMonthDayYear(text?: string): Date | undefined {
  // The pattern is anchored only at the start, so text after the year is ignored. Without a match
  // the parts are all undefined.
  const [, month, day, year] = text?.match(/^(\d{1,2})\/(\d{1,2})\/(\d{4})/)?.map(Number) ?? [];
  // The Date constructor would roll 02/30/2024 over to 1 March, so the day is checked first. Both
  // calls count months from 0.
  if (!month || !day || !year || !isExists(year, month - 1, day)) return undefined;
  return new Date(year, month - 1, day);
}

function arrivalDate(method: ShippingMethodDocument): Date | undefined {
  // Same-day and next-day methods go by the device's clock and ignore any estimate they carry.
  if (method.id === sameDayShippingMethodId) return new Date();
  if (method.id === nextDayShippingMethodId) return addDays(new Date(), 1);
  return readMonthDayYear(method.c_narvarEstDeliveryDate);
}

function shippingDelivery(method: ShippingMethodDocument): ShippingDelivery {
  const arrival = arrivalDate(method);
  return {
    id: method.id || '',
    name: method.name || '',
    arrivedDate: arrival ? `Arrives by ${format(arrival, 'EEE, MMMM dd')}` : method.c_omsEstDeliveryTime,
    estDeliveryDate: method.c_narvarEstDeliveryDate,
    price: amountOf(number(method.price, `The price of ${method.id}`)) ?? 0,
    bopis: method.c_storePickupEnabled ?? false,
    sameDayLimitExceed: method.c_isSamedayLimitExceed,
    sameDayAmountLimit: amountOf(number(method.c_samedayAmountLimit, 'c_samedayAmountLimit')),
    sameDayFreeShipMethod: method.c_samedayFreeShipMethod,
  };
}

export function shippingMethodsNormalizer(answer: ShippingMethodResult): ShippingDeliveries {
  return {
    defaultDeliveryId: answer.default_shipping_method_id || '',
    deliveries: (answer.applicable_shipping_methods ?? []).map(shippingDelivery),
  };
}
