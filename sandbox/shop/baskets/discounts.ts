/*
 * Works out which discounts a line or an order earns and how much each takes off. Offers are first
 * selected by product, member, channel or coupon, then applied in list order to a shrinking price.
 * Coupons are stored on the basket as bare codes; their worth is worked out anew from the offers
 * each time.
 */
import { Decimal } from 'decimal.js';
import { promotionsOf } from '@/sandbox/catalogue/promotions';
import type { Product } from '@/sandbox/catalogue/types';
import { percentOf } from '@/sandbox/shop/money';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket, Discount, Member } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { isMerchandise } from './products';

interface Offer {
  promotionId: string;
  text: string;
  couponCode?: string;
  minimumSpend?: number;
  off: { percent: number } | { dollars: number };
}

const EMPLOYEE_DISCOUNT: Offer = {
  promotionId: 'employee-discount',
  text: '30% Employee Discount',
  off: { percent: 30 },
};

const FREE_GIFT_BOX: Offer = {
  promotionId: 'free-gift-box',
  text: 'Free Gift Boxing for Members',
  off: { percent: 100 },
};

/**
 * The order here sets the order of deduction, whatever order the coupons were entered in.
 */
const ORDER_OFFERS: Offer[] = [
  {
    promotionId: 'spend-750',
    text: '$50 Off Orders of $750 or More',
    minimumSpend: 750,
    off: { dollars: 50 },
  },
  {
    promotionId: 'welcome',
    text: '10% Off Your Order',
    couponCode: shopSamples.coupons.tenPercentOff,
    off: { percent: 10 },
  },
  {
    promotionId: 'save-25',
    text: '$25 Off Orders of $100 or More',
    couponCode: shopSamples.coupons.twentyFiveOffHundred,
    minimumSpend: 100,
    off: { dollars: 25 },
  },
];

/** Each offer works on what the ones before it left. */
function applyOffers(offers: Offer[], price: Decimal): Discount[] {
  // Minimum spends are tested against the full price, but amounts come off what is left. With both
  // coupons, an order of $800 loses $50, then 10% of 750, then $25, which leaves $650.
  let left = price;
  return offers
    .filter(({ minimumSpend = 0 }) => price.greaterThanOrEqualTo(minimumSpend))
    .map(({ promotionId, text, couponCode, off }) => {
      // A dollar discount is capped at what is left, so the price cannot fall below zero.
      const amount = 'percent' in off ? percentOf(left, off.percent) : Decimal.min(left, off.dollars);
      left = left.minus(amount);
      return { promotionId, text, couponCode, amount };
    })
    .filter(({ amount }) => amount.greaterThan(0));
}

function lineOffers(product: Product, { channel }: Basket, member?: Member): Offer[] {
  if (product.kind === 'giftBox') {
    return member && !member.isEmployee && !channel.isTamsel ? [FREE_GIFT_BOX] : [];
  }
  if (!isMerchandise(product)) return [];
  const offers: Offer[] = promotionsOf(product).map(({ id, name, percentOff }) => ({
    promotionId: id,
    text: name,
    off: { percent: percentOff },
  }));
  // Coming last, the employee discount works on the promotional price: $100 less 20% is $80, and
  // 30% of that takes off $24.
  if (member?.isEmployee && channel.employeeTermsAccepted) offers.push(EMPLOYEE_DISCOUNT);
  return offers;
}

export const lineDiscounts = (product: Product, price: Decimal, basket: Basket, member?: Member) =>
  applyOffers(lineOffers(product, basket, member), price);

export function orderDiscounts({ coupons }: Basket, merchandiseTotal: Decimal) {
  const offers = ORDER_OFFERS.filter(
    ({ couponCode }) => !couponCode || coupons.some(({ code }) => code === couponCode),
  );
  return applyOffers(offers, merchandiseTotal);
}

export function addCoupon(basket: Basket, couponCode: string) {
  // Codes are compared in upper case, so those in the offers must be upper case to be found.
  const code = couponCode.toUpperCase();
  if (!ORDER_OFFERS.some((offer) => offer.couponCode === code)) {
    throw new Fault(400, 'InvalidCouponCodeException', `Coupon code '${couponCode}' is invalid.`, {
      couponCode,
    });
  }
  if (basket.coupons.some((coupon) => coupon.code === code)) {
    throw new Fault(400, 'CouponAlreadyInBasketException', 'The coupon is already in the basket.');
  }
  // The minimum spend is not checked here: the coupon stays without effect until the total reaches
  // it.
  basket.coupons.push({ id: newId(), code });
}
