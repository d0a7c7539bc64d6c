import { clearCookies, hasStorefrontSession } from '@/commerce/client/cookies';
import { withPlainFailure } from '@/commerce/client/errors';
import {
  getSessionCookies,
  ORDER_DETAILS_URL,
  ORDER_HISTORY_URL,
  storefrontOptions,
} from '@/commerce/client/storefront';
import type { RequestHeaders } from '@/commerce/client/types';
import { normalizeOrders, normalizeSelectedOrder } from '@/commerce/normalizers/orderHistory';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import { getToken } from '@/commerce/storage/credentials';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { OrderHistoryPage } from '@/commerce/types';
import type {
  HistoryOrderDocument,
  OrderDetailDocument,
  OrderHistoryResult,
} from '@/commerce/wire/orderHistory';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { cookieStore } from '@/platform/http/cookieStore';
import type { ShopperTokenMixin } from './ShopperTokenMixin';

// These services answer 200 with this status in the body when they fail.
const ERROR_STATUS = 'Error';

/** A failure may count no orders, and a success need not count or list any. */
const isOrderHistory = ({ status, Order, TotalNumberOfRecords }: OrderHistoryResult) =>
  status ? status !== ERROR_STATUS : Order !== undefined || TotalNumberOfRecords !== undefined;

const hasSession = async () => hasStorefrontSession(await getSessionCookies());

interface SessionOptions {
  /** The session at hand may be another shopper's, or has ended. */
  newSession?: boolean;
  mayRepeat?: boolean;
}

/** A member's orders, which the storefront serves to whoever holds the session's cookies. */
export function OrderHistoryMixin(Base: ReturnType<typeof ShopperTokenMixin>) {
  abstract class Client extends Base {
    /** The storefront sessions that are being made, by the shopper's own. */
    private readonly beginnings = new Map<number, Promise<void>>();

    /** Trades the shopper's token for a storefront session, which those who ask meanwhile share. Never fails. */
    initSession(): Promise<void> {
      const shopper = getSessionId();
      const beginning =
        this.beginnings.get(shopper) ?? this.beginSession().finally(() => this.beginnings.delete(shopper));
      this.beginnings.set(shopper, beginning);
      return beginning;
    }

    async fetchOrdersList(
      _customerNumber?: string,
      pagingKey?: string,
      newSession = false,
      mayRepeat = false,
    ): Promise<OrderHistoryResult> {
      const headers = { 'x-last-order-header-key': pagingKey || undefined };
      const session = { newSession, mayRepeat };
      const answer = await this.askOrderService<OrderHistoryResult>(ORDER_HISTORY_URL, headers, session);
      // The service has nothing to say of a member without orders.
      return answer ?? { Order: [] };
    }

    /** One page of orders. Their details and the paging members come only with a customer number. */
    fetchOrders(customerNumber?: string, pagingKey?: string): Promise<OrderHistoryPage> {
      return withPlainFailure(async () => {
        const tokenChanged = await this.checkAndGetRefreshedToken();
        const answer = await this.fetchOrdersList(customerNumber, pagingKey, tokenChanged, true);
        if (!isOrderHistory(answer)) throw new Error(answer.description || 'Cannot get order history');

        const orders = answer.Order ?? [];
        if (orders.length === 0 || !customerNumber) return { orders: normalizeOrders(orders) };
        return {
          orders: normalizeOrders(orders, await this.fetchDetailedOrderInformation(orders, customerNumber)),
          lastOrderHeaderKey: answer.lastOrderHeaderKey,
          numRecords: answer.TotalNumberOfRecords,
        };
      });
    }

    /** The details that could be read. One that cannot does not fail the page. */
    async fetchDetailedOrderInformation(
      orders: HistoryOrderDocument[],
      customerNumber?: string,
    ): Promise<OrderDetail[]> {
      const details = await Promise.all(
        orders.map(({ OrderNo }) => this.fetchOrder(OrderNo, customerNumber).catch(recordFailure)),
      );
      return details.flatMap((detail) => (detail && detail.status !== ERROR_STATUS ? [detail] : []));
    }

    /** The service's own failure comes as a detail whose `status` is "Error". */
    fetchOrder(orderNumber: string, customerNumber = ''): Promise<OrderDetail | undefined> {
      return withPlainFailure(async () => {
        await this.checkAndGetRefreshedToken();
        if (!(await hasSession())) await this.fetchOrdersList(customerNumber);
        const answer = await this.askOrderService<OrderDetailDocument>(ORDER_DETAILS_URL, {
          'x-order-no': orderNumber,
          'dw-customer-no': customerNumber,
        });
        return normalizeSelectedOrder(answer);
      });
    }

    private async beginSession(): Promise<void> {
      let holderId: string | undefined;
      const url = ({ token }: CommerceToken) => {
        holderId = token.customer_id;
        return `/sessions?client_id=${this.clientId}`;
      };
      try {
        const answer = await this.authRequest('POST', url);
        for (const cookie of answer.setCookies) await cookieStore.setFromResponse(answer.url, cookie);
        // The holder may have signed out meanwhile, and the next member would be served their orders.
        if (holderId !== (await getToken())?.token.customer_id) await clearCookies();
      } catch (error) {
        recordFailure(error);
      }
    }

    /**
     * Asks within the shopper's session and, when the service says that it has ended, or says nothing at all, once more in a
     * new one.
     */
    private async askOrderService<Answer extends OrderHistoryResult | OrderDetailDocument>(
      url: string,
      headers: RequestHeaders,
      { newSession = false, mayRepeat = true }: SessionOptions = {},
    ): Promise<Answer | undefined> {
      if (newSession || !(await hasSession())) await this.initSession();
      const options = await storefrontOptions(headers);
      const { data } = await this.send<Answer | ''>({ ...options, method: 'GET', url });
      const answer = data || undefined;

      const hasEnded = !answer || (answer.status === ERROR_STATUS && answer.description?.includes('session'));
      return hasEnded && mayRepeat
        ? this.askOrderService(url, headers, { newSession: true, mayRepeat: false })
        : answer;
    }
  }
  return Client;
}
