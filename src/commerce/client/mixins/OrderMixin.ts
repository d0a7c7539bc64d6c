import { compact } from 'es-toolkit/array/compact';
import {
  BagLostError,
  isBasketGone,
  isConcurrentChange,
  NoAnswerError,
  OrderFailedError,
  UnsettledOrderError,
} from '@/commerce/client/errors';
import { customerPath } from '@/commerce/client/paths';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import type { RequestHeaders } from '@/commerce/client/types';
import { report } from '@/commerce/commerceReporter';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { findDeclined, hasFailed, matchOrder } from '@/commerce/orders/matchOrder';
import { forgetSentOrder, getSentOrders, keepSentOrder, type SentOrder } from '@/commerce/orders/sentOrders';
import type { PlacedOrder } from '@/commerce/records/order';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { OrderDocument } from '@/commerce/wire/order';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { path } from '@/foundation/utils/path';
import { recordFailure } from '@/platform/failures/recordFailure';
import { responseOf } from '@/platform/http/HttpClient';
import type { PaymentMixin } from './PaymentMixin';

/**
 * A request that found no token to go out with was never sent. Any other may have placed the order, even where it is refused: a
 * gateway can send it twice, and give the second answer.
 */
const mayHaveArrived = (failure: unknown) =>
  failure !== CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR && !(failure instanceof NoAnswerError);

/**
 * Whether the shop itself says that it has failed. A gateway that gives up says no more than a time-out does, and a shop that is
 * busy with the same bag may be ordering it.
 */
const isAnswered = (failure: unknown) =>
  failure instanceof OrderFailedError ||
  !([undefined, 502, 504].includes(responseOf(failure)?.status) || isConcurrentChange(failure));

function assertPlaced(order: OrderDocument): OrderDocument {
  if (hasFailed(order)) throw new OrderFailedError('The order has failed');
  return order;
}

/**
 * Places orders, and finds those whose answer was lost: what was sent is noted before it goes out (`sentOrders.ts`), and the
 * note is settled by asking what has become of the bag.
 */
export function OrderMixin(Base: ReturnType<typeof PaymentMixin>) {
  abstract class Client extends Base {
    submitOrder(basketId: string): Promise<PlacedOrder> {
      return this.submitNoted(basketId);
    }

    /** Places an order that was paid on a provider's page, under the number reserved for it. */
    customSubmitOrder(basketId: string, orderNumber: string, redirectResult?: string): Promise<PlacedOrder> {
      return this.submitNoted(basketId, orderNumber, {
        'x-custom-orderno': orderNumber,
        'x-klarna-redirect-result': redirectResult || undefined,
      });
    }

    /** The order that this basket has become, when it was sent and its confirmation has yet to show. */
    async findOrderOfBag(basketId: string): Promise<PlacedOrder | undefined> {
      const sent = (await getSentOrders()).find((each) => each.basketId === basketId);
      const order = sent && (await this.insistOnOrder(sent));
      return order && this.toPlacedOrder(order, basketId);
    }

    /** The first such order of those baskets whose confirmation may show now. It can have failed (`hasFailed`). */
    async findUnconfirmedOrder(mayShow: (basketId: string) => boolean): Promise<PlacedOrder | undefined> {
      for (const sent of await getSentOrders()) {
        if (!mayShow(sent.basketId)) continue;
        const order = await this.askForOrder(sent).catch(recordFailure);
        if (order) return this.toPlacedOrder(order, sent.basketId);
      }
      return undefined;
    }

    private async submitNoted(
      basketId: string,
      reservedNumber?: string,
      headers?: RequestHeaders,
    ): Promise<PlacedOrder> {
      const latest = await this.fetchCart({ noNewRequest: true }).catch(recordFailure);
      const cart = latest?.id === basketId ? latest : undefined;
      const sent: SentOrder = {
        basketId,
        basketCreatedAt: cart?.creationDate?.toISOString(),
        basketChangedAt: cart?.lastModified?.toISOString(),
        reservedNumber,
        sentAt: Date.now(),
      };
      const earlier = await keepSentOrder(sent);
      try {
        const order = await this.postOrder(sent, headers);
        if (cart) void report((reporter) => reporter.orderPlaced?.(cart));
        return this.toPlacedOrder(order, basketId);
      } catch (error) {
        // There is no order of this press. One before it may still be on its way, but not without the bag.
        if (!(error instanceof UnsettledOrderError || error instanceof BagLostError))
          await (earlier ? keepSentOrder(await this.withDeclined(earlier, sent)) : forgetSentOrder(basketId));
        throw error;
      }
    }

    /** The earlier order may yet come through, and must be told from the one that was declined since. */
    private async withDeclined(earlier: SentOrder, refused: SentOrder): Promise<SentOrder> {
      const orders = await this.listOrders(refused).catch(recordFailure);
      const numbers = findDeclined(refused, orders ?? []).map(({ order_no }) => order_no);
      return numbers.length > 0
        ? { ...earlier, declined: compact([...(earlier.declined ?? []), ...numbers]) }
        : earlier;
    }

    private async postOrder(sent: SentOrder, headers?: RequestHeaders): Promise<OrderDocument> {
      const { basketId } = sent;
      const url = (session: CommerceToken) => {
        if (session.basketId !== basketId) throw CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR;
        return '/orders';
      };
      const data = { basket_id: basketId };
      try {
        return assertPlaced(await this.authDocument('POST', url, { data, headers, ofBag: true }));
      } catch (failure) {
        if (!mayHaveArrived(failure)) throw failure;
        const placed = await this.insistOnOrder(sent);
        if (placed) return placed;
        if (isAnswered(failure)) throw failure;
        // The basket is still there: the order was declined, or is slow.
        const orders = await repeatOnFailure(() => this.listOrders(sent)).catch(recordFailure);
        throw orders && findDeclined(sent, orders).length > 0
          ? new OrderFailedError('The order was declined')
          : new UnsettledOrderError(failure);
      }
    }

    private toPlacedOrder(document: OrderDocument, basketId: string): PlacedOrder {
      const order = DemandwareNormalizer.order(document, this.storeCurrencyCode);
      return { ...this.middleware.submitOrder(document, order), basketId };
    }

    /** Gives nothing while the basket still exists, and fails when there is no telling what has become of it. */
    private async insistOnOrder(sent: SentOrder): Promise<OrderDocument | undefined> {
      const order = await repeatOnFailure(() => this.askForOrder(sent)).catch((cause) => {
        throw new UnsettledOrderError(cause);
      });
      if (!order || !hasFailed(order)) return order;
      await forgetSentOrder(sent.basketId);
      throw new BagLostError('The order has failed, and the bag has gone with it');
    }

    private async askForOrder(sent: SentOrder): Promise<OrderDocument | undefined> {
      const { basketId, reservedNumber, sender: shopper } = sent;
      try {
        await this.authDocument('GET', path`/baskets/${basketId}`, { shopper });
        return undefined;
      } catch (error) {
        if (!isBasketGone(error)) throw error;
      }
      if (reservedNumber) return this.authDocument('GET', path`/orders/${reservedNumber}`, { shopper });
      return matchOrder(sent, await this.listOrders(sent));
    }

    private listOrders({ sender: shopper }: SentOrder): Promise<OrderDocument[]> {
      return this.authList(customerPath('/orders'), { shopper });
    }
  }
  return Client;
}
