import { isAxiosError } from 'axios';
import {
  isBasketGone,
  isMissing,
  isRefusal,
  NoAnswerError,
  UnsettledOrderError,
} from '@/commerce/client/errors';
import { customerPath } from '@/commerce/client/paths';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { GIFT_CARD_BALANCE_URL, storefrontOptions } from '@/commerce/client/storefront';
import type { RequestHeaders } from '@/commerce/client/types';
import { report } from '@/commerce/commerceReporter';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { findOrderOf } from '@/commerce/orders/findOrderOf';
import { forgetSentOrder, getSentOrders, keepSentOrder, type SentOrder } from '@/commerce/orders/sentOrders';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { GiftCardBalanceAnswer, PaymentOptions } from '@/commerce/types';
import type { ListResult } from '@/commerce/wire/common';
import type { OrderDocument } from '@/commerce/wire/order';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { path } from '@/foundation/utils/path';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { ShippingMixin } from './ShippingMixin';

const paymentBody = (payment: PaymentInstrumentRequest) => ({
  ...DemandwareDenormalizer.payment(payment),
  ...CommerceCloudRequestMapping.payment(payment),
});

/** A request that found no token to go out with was never sent. What is missing has been ordered before. */
const mayHaveArrived = (failure: unknown) =>
  failure !== CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR &&
  !(failure instanceof NoAnswerError) &&
  (!isRefusal(failure) || isMissing(failure));

/** Whether the shop itself says that it has failed. A gateway that gives up says no more than a time-out does. */
const isAnswered = (failure: unknown) =>
  isAxiosError(failure) && Boolean(failure.response) && ![502, 504].includes(failure.response?.status ?? 0);

/** Paying and placing the order. */
export function PaymentMixin(Base: ReturnType<typeof ShippingMixin>) {
  abstract class Client extends Base {
    /** A payment without an amount pays the cart's total. */
    async addPayment(
      _cartId: string | undefined,
      payment: PaymentInstrumentRequest,
      { isFromCart, useAnswer }: PaymentOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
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
      const basket = await this.basketRequest(cart.id, 'PATCH', path`/payment_instruments/${paymentId}`, {
        data: paymentBody(payment),
        params: { isFromCart: isFromCart || undefined },
      });
      return useAnswer ? this.refreshCart(basket, cart) : this.calculateBasket();
    }

    async removePayment(paymentId: string): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      await this.basketRequest(cart.id, 'DELETE', path`/payment_instruments/${paymentId}`);
      return this.calculateBasket();
    }

    /** A wrong number or PIN is no failure, but an answer whose `Status` is "error". */
    async checkGiftCardBalance(cardNumber: string, pin: string): Promise<GiftCardBalanceAnswer> {
      try {
        return await this.document({
          ...(await storefrontOptions({ 'Content-Type': 'application/json' })),
          method: 'POST',
          url: GIFT_CARD_BALANCE_URL,
          data: { Pin: pin, CardNum: cardNumber },
        });
      } catch (cause) {
        throw new Error('Error while checking Gift Card balance!', { cause });
      }
    }

    submitOrder(basketId: string): Promise<PlacedOrder> {
      return this.placeOrder(basketId);
    }

    /** Places an order that was paid on a provider's page, under the number reserved for it. */
    customSubmitOrder(basketId: string, orderNumber: string, redirectResult?: string): Promise<PlacedOrder> {
      return this.placeOrder(basketId, orderNumber, {
        'x-custom-orderno': orderNumber,
        'x-klarna-redirect-result': redirectResult || undefined,
      });
    }

    /** The order that this basket has become, when it was sent and its confirmation has yet to show. */
    async recoverOrder(basketId: string): Promise<PlacedOrder | undefined> {
      const sent = (await getSentOrders()).find((each) => each.basketId === basketId);
      const order = sent && (await this.findPlacedOrder(sent));
      return order && this.finishOrder(order, basketId);
    }

    /** The first such order of those baskets whose confirmation may show now. */
    async recoverMissedOrder(mayShow: (basketId: string) => boolean): Promise<PlacedOrder | undefined> {
      for (const sent of await getSentOrders()) {
        if (!mayShow(sent.basketId)) continue;
        const order = await this.lookForOrder(sent).catch(recordFailure);
        if (order) return this.finishOrder(order, sent.basketId);
      }
      return undefined;
    }

    private async placeOrder(
      basketId: string,
      reservedNumber?: string,
      headers?: RequestHeaders,
    ): Promise<PlacedOrder> {
      const latest = await this.fetchCart({ noNewRequest: true }).catch(recordFailure);
      const cart = latest?.id === basketId ? latest : undefined;
      const sent: SentOrder = {
        basketId,
        basketCreatedAt: cart?.creationDate?.toISOString(),
        reservedNumber,
        sentAt: Date.now(),
      };
      const earlier = await keepSentOrder(sent);
      try {
        const order = await this.sendOrder(sent, headers);
        if (cart) void report((reporter) => reporter.orderPlaced?.(cart));
        return this.finishOrder(order, basketId);
      } catch (error) {
        // There is no order of this press. One before it may still be on its way.
        if (!(error instanceof UnsettledOrderError))
          await (earlier ? keepSentOrder(earlier) : forgetSentOrder(basketId));
        throw error;
      }
    }

    private async sendOrder(sent: SentOrder, headers?: RequestHeaders): Promise<OrderDocument> {
      const { basketId } = sent;
      const url = (session: CommerceToken) => {
        if (session.basketId !== basketId) throw CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR;
        return '/orders';
      };
      const data = { basket_id: basketId };
      try {
        return await this.authDocument('POST', url, { data, headers, ofBag: true });
      } catch (failure) {
        if (!mayHaveArrived(failure)) throw failure;
        const placed = await this.findPlacedOrder(sent);
        if (placed) return placed;
        // The basket is still there, as it also is while a slow order is being placed.
        throw isAnswered(failure) ? failure : new UnsettledOrderError(failure);
      }
    }

    private finishOrder(document: OrderDocument, basketId: string): PlacedOrder {
      const order = DemandwareNormalizer.order(document, this.storeCurrencyCode);
      return { ...this.middleware.submitOrder(document, order), basketId };
    }

    /** Gives nothing while the basket still exists, and fails when there is no telling what has become of it. */
    private findPlacedOrder(sent: SentOrder): Promise<OrderDocument | undefined> {
      return repeatOnFailure(() => this.lookForOrder(sent)).catch((cause) => {
        throw new UnsettledOrderError(cause);
      });
    }

    private async lookForOrder(sent: SentOrder): Promise<OrderDocument | undefined> {
      const { basketId, reservedNumber, sender: shopper } = sent;
      try {
        await this.authDocument('GET', path`/baskets/${basketId}`, { shopper });
        return undefined;
      } catch (error) {
        if (!isBasketGone(error)) throw error;
      }
      if (reservedNumber) return this.authDocument('GET', path`/orders/${reservedNumber}`, { shopper });
      const url = customerPath('/orders');
      const { data = [] } = await this.authDocument<ListResult<OrderDocument>>('GET', url, { shopper });
      return findOrderOf(sent, data);
    }
  }
  return Client;
}
