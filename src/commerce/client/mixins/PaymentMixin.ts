/*
 * Adds, changes and removes payments of the current basket, and reads the balance of a gift card.
 * The three basket methods first wait for `currentCart()` and address the basket by the id it
 * gives, so a cart id passed in goes unused. The cart they return comes from the request's own
 * answer through `refreshCart`, or from `calculateBasket()`. The balance check touches no basket
 * and goes out through `send` with the storefront's options.
 */
import { required } from '@/commerce/client/answers';
import { GIFT_CARD_BALANCE_URL, storefrontOptions } from '@/commerce/client/storefront';
import { amountOf } from '@/commerce/normalizers/money';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type { GiftCardBalanceAnswer, PaymentOptions } from '@/commerce/types';
import { path } from '@/foundation/utils/path';
import type { ShippingMixin } from './ShippingMixin';

/**
 * Two mappings share one body, and the second wins where both set the same key.
 */
const paymentBody = (payment: PaymentInstrumentRequest) => ({
  ...DemandwareDenormalizer.payment(payment),
  ...CommerceCloudRequestMapping.payment(payment),
});

/** Paying. */
export function PaymentMixin(Base: ReturnType<typeof ShippingMixin>) {
  abstract class Client extends Base {
    /** A payment without an amount pays the cart's total. */
    async addPayment(
      _cartId: string | undefined,
      payment: PaymentInstrumentRequest,
      { isFromCart, useAnswer }: PaymentOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      // `??` falls back to the total only for a missing amount, so an amount of 0 stays 0. With a
      // total of 80 and no amount, 80 is mapped.
      const basket = await this.basketRequest(cart.id, 'POST', '/payment_instruments', {
        // Gift cards are the retailer's own: their code goes in a custom attribute only.
        data: {
          ...paymentBody({ ...payment, amount: payment.amount ?? cart.total }),
          gift_certificate_code: undefined,
        },
        params: { isFromCart },
      });
      return useAnswer ? this.refreshCart(basket, cart) : this.calculateBasket();
    }

    async updatePayment(
      _cartId: string | undefined,
      paymentId: string,
      payment: PaymentInstrumentRequest,
      { isFromCart, useAnswer }: PaymentOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      // No amount is filled in here: the payment is mapped as given.
      const basket = await this.basketRequest(cart.id, 'PATCH', path`/payment_instruments/${paymentId}`, {
        data: paymentBody(payment),
        params: { isFromCart: isFromCart || undefined },
      });
      return useAnswer ? this.refreshCart(basket, cart) : this.calculateBasket();
    }

    async removePayment(paymentId: string): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      // The answer is dropped, so the cart has to come from `calculateBasket()` once the removal
      // is through.
      await this.basketRequest(cart.id, 'DELETE', path`/payment_instruments/${paymentId}`);
      return this.calculateBasket();
    }

    /** A wrong number or PIN is no failure, but an answer whose `Status` is "error". */
    async checkGiftCardBalance(cardNumber: string, pin: string): Promise<GiftCardBalanceAnswer> {
      try {
        const { data } = await this.send<GiftCardBalanceAnswer | undefined>({
          ...(await storefrontOptions({ 'Content-Type': 'application/json' })),
          method: 'POST',
          url: GIFT_CARD_BALANCE_URL,
          data: { Pin: pin, CardNum: cardNumber },
        });
        // This stands inside the `try`, so an empty answer is wrapped in the same error as a
        // failed request.
        const answer = required(data, 'The answer is empty');
        return { ...answer, Balance: amountOf(answer.Balance) };
      } catch (cause) {
        throw new Error('Error while checking Gift Card balance!', { cause });
      }
    }
  }
  return Client;
}
