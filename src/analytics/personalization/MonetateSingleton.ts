/*
 * Sends the lines of a cart or a placed order to the personalisation service. Both kinds of report
 * build their context, wait for the shared client and send through it; the client is made when
 * first needed, and again after a failed attempt. Failures end in recordFailure, so callers have
 * nothing to catch, and without a configured service nothing is sent.
 */
import { findLineProduct } from '@/commerce/cart/lines';
import type { CartItemRecord, NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Currency } from '@/foundation/money/types';
import { env } from '@/framework/env/env';
import { device } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { createMonetateClient } from '@/platform/vendors/monetate/monetate';
import { EventTypes, type MonetateClient } from '@/platform/vendors/monetate/types';

interface MonetateCartLine {
  currency: 'USD';
  pid: string;
  quantity: number;
  sku: string;
  value: string;
}

function toLine(
  line: CartItemRecord,
  price: Currency | undefined,
  productDetails?: NormalizedProduct[],
): MonetateCartLine {
  // Variant V1 of master M1 gives pid M1 and sku V1; when no master is found, both are V1. A
  // missing price is sent as "0.00".
  return {
    currency: 'USD',
    pid: findLineProduct(line, productDetails)?.master?.id ?? line.productId,
    quantity: line.quantity,
    sku: line.productId,
    value: price?.value.toString() ?? '0.00',
  };
}

async function createClient() {
  if (!env.app.monetate) throw new Error('No personalisation service is configured');
  const { accountName, ...account } = env.app.monetate;
  const deviceId = await device.getUniqueId();
  return createMonetateClient({ ...account, name: accountName }, { deviceId, monetateId: '' });
}

/** Owns the one personalisation client, and tells it what is in the bag and what was bought. */
export class MonetateSingleton {
  private static instance?: MonetateSingleton;

  static getInstance(): MonetateSingleton {
    MonetateSingleton.instance ??= new MonetateSingleton();
    return MonetateSingleton.instance;
  }

  /** The creation itself is kept, so that reports issued while it is under way share it. */
  private personalizationInstance?: Promise<MonetateClient>;

  getPersonalizationInstance(): Promise<MonetateClient> {
    // A rejected promise that was kept would fail every later report, so it is cleared. Reports
    // already waiting on it still receive the error.
    this.personalizationInstance ??= createClient().catch((error) => {
      this.personalizationInstance = undefined;
      throw error;
    });
    return this.personalizationInstance;
  }

  reportAddCartRows(cart: NormalizedCart): void {
    // An empty cart is reported too, with no lines, unlike an order without lines.
    void this.report(EventTypes.ContextCart, () => ({
      cartLines: cart.items.map((line) => toLine(line, line.price, cart.productDetails)),
    }));
  }

  reportAddPurchaseRows(order: PlacedOrder, productDetails?: NormalizedProduct[]): void {
    if (!order.productItems?.length) return;

    // A line's total is preferred to its price, so a line with a total of 27 is sent with the
    // value "27".
    void this.report(EventTypes.ContextPurchase, () => ({
      account: env.app.monetate?.accountName,
      domain: env.app.monetate?.domain,
      instance: env.app.monetate?.instance,
      purchaseId: order.orderId,
      purchaseLines: order.productItems.map((line) =>
        toLine(line, line.totalPrice ?? line.price, productDetails),
      ),
    }));
  }

  private async report(type: EventTypes, buildContext: () => object) {
    // Checked before the client is asked for, as createClient throws without a configuration and
    // each report would then be recorded as a failure.
    if (!env.app.monetate) return;
    try {
      // Built before the first await, so the context describes the cart or order at the moment of
      // the call. Being inside the try, a throw while building is recorded as well.
      const context = buildContext();
      const client = await this.getPersonalizationInstance();
      await client.report(type, context);
    } catch (error) {
      recordFailure(error);
    }
  }
}
