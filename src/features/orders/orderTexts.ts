/*
 * Turns what the order services send into the texts shown for an order: titles, shipping and
 * payment names, amounts and days. An amount or date that cannot be read gives undefined instead
 * of a broken text. Dates take two paths: a moment is written as the day in the shop's time zone,
 * while a plain calendar date is parsed and written in the phone's own zone, so that its day does
 * not shift.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { Decimal } from 'decimal.js';
import { number } from '@/commerce/normalizers/edited';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { readDate } from '@/foundation/utils/readDate';
import { env } from '@/framework/env/env';
import type { GroupKey } from './deliveryGroups';

const { order, orderSummary } = keys;

const GROUP_TEXTS = {
  sameDay: { title: orderSummary.sameDaySummary, number: order.sameDayNumber },
  nextDay: { title: orderSummary.nextDaySummary, number: order.nextDayNumber },
  ship: { title: orderSummary.shippingSummary, number: order.shipmentNumber },
  bopis: { title: orderSummary.pickUpSummary, number: order.pickUpNumber },
  wg: { title: orderSummary.whiteGloveSummary, number: order.whiteGloveNumber },
};

const SHIPPING_METHODS = [
  { name: 'STANDARD SHIPPING', codes: ['5C'] },
  { name: 'ECONOMY SHIPPING', codes: ['5B', 'QM_STANDARD-1'] },
  { name: 'FAST SHIPPING', codes: ['5A', '2DAY-1'] },
  { name: '2-BUSINESS-DAY SHIPPING', codes: ['2', '2DAY'] },
  { name: 'SATURDAY DELIVERY', codes: ['1S', 'Saturday_Delivery'] },
  { name: '1-BUSINESS-DAY SHIPPING', codes: ['1', '1DAY'] },
];

const PAYMENT_METHODS = new Map([
  ['CREDIT_CARD', orderSummary.payment.creditCard],
  ['GIFT_CARD', orderSummary.payment.giftCard],
  ['PAYPAL', orderSummary.payment.payPal],
  ['APPLE_PAY', orderSummary.payment.applePay],
  ['KLARNA', orderSummary.payment.klarna],
]);

export const getShipmentGroupTitle = (key: GroupKey) => string(GROUP_TEXTS[key].title);

export const getShipmentNumber = (key: GroupKey, index: number) => string(GROUP_TEXTS[key].number, { index });

/**
 * Codes are compared whole: 2DAY-1 is FAST SHIPPING, although 2DAY belongs to 2-BUSINESS-DAY
 * SHIPPING. An unknown code gives an empty text, whereas an unknown payment method gives
 * undefined.
 */
export const getShippingMethodName = (code = '') =>
  SHIPPING_METHODS.find(({ codes }) => codes.includes(code))?.name ?? '';

export function getPaymentMethodText(method = ''): string | undefined {
  const key = PAYMENT_METHODS.get(method);
  return key && string(key);
}

/** An amount of the order service, which may write it out, such as "$1,265.70". */
export function readOrderAmount(amount?: number | string): Decimal | undefined {
  const value = number(amount, "An order's amount");
  return value === undefined ? undefined : new Decimal(value);
}

export function formatOrderTotal(total?: number | string): string | undefined {
  const value = readOrderAmount(total);
  // A Decimal is an object and so truthy even at 0: a total of zero is still written out.
  return value && getStringPrice({ value });
}

// A date that cannot be read gives nothing, and its line is left out.
const formatDay = (day: Date) => (isValid(day) ? format(day, 'EEEE, MMMM d') : undefined);

/**
 * Made once, when the module loads, with the time zone set at that time. Its parts must match the
 * pattern in formatDay, so that both paths write a day alike, such as "Monday, March 4".
 */
const SHOP_DAY = new Intl.DateTimeFormat('en-US', {
  timeZone: env.app.timeZone,
  weekday: 'long',
  month: 'long',
  day: 'numeric',
});

/** The history gives the moment of an order, and its details the shop's day. */
export function formatOrderDate(orderOn?: string) {
  const moment = readDate(orderOn, 'local');
  return isValid(moment) ? SHOP_DAY.format(moment) : undefined;
}

/**
 * The text itself supplies year, month and day, so today's date as the reference does not affect
 * the day shown.
 */
export const formatPurchaseDate = (date = '') => formatDay(parse(date, 'MM/dd/yyyy', new Date()));

export const formatDeliveryDate = (edd = '') => formatDay(parse(edd, 'MMMM dd, yyyy', new Date()));
