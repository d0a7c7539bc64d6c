import type { Failure } from '@/sandbox/http/breakages';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { approval, readOrder } from './approvedOrder';
import { shopperOnDevice } from './invariants';
import { memberRoad } from './memberRoad';
import { Phone } from './Phone';
import { pickUpRoad } from './pickUpRoad';
import { poloRoad, type Road } from './poloRoad';
import { untilPayment } from './untilPayment';
import { cardRoad, giftCardRoad, walletRoads } from './walletRoads';

const TIMEOUT_MS = 60_000;

const phone = new Phone();

/** The roads to an order that goes missing, each with the one to the next. */
const ROADS: Record<string, [lost: Road, next: Road]> = {
  'a new card': [poloRoad, cardRoad],
  'a pick-up': [pickUpRoad, cardRoad],
  'a saved card': [memberRoad, cardRoad],
  'a gift card alone': [giftCardRoad, giftCardRoad],
  ...Object.fromEntries(Object.entries(walletRoads).map(([name, road]) => [name, [road, road]])),
};

/**
 * Breaks an order so that nobody can tell what has become of it. If there is none, the website makes one of the bag.
 * The shopper must be able to order another bag by then, and the same way.
 */
export function testNextBagsUnder(failure: Failure): void {
  test.each(Object.entries(ROADS))(
    'another bag can be ordered after an order with %s',
    async (_name, [lost, next]) => {
      phone.quit();
      resetDevice();
      globalThis.__TEST__.resetSandbox();
      const payment = await untilPayment(lost.createSteps(phone));
      const { shop, breakRequest } = sandbox();
      const beginOutage = (of: RegExp) => breakRequest(of, { status: 503 }, { times: Infinity });
      const outage = breakRequest(/POST .*\/orders$/, failure).reached.then(() => {
        beginOutage(/GET .*\/orders/);
        return beginOutage(/GET .*\/baskets/);
      });
      expect(await payment.take()).toMatchObject({ showsSuccess: false });
      (await outage).mend();
      if (shop.orders.length === 0) shop.orderOnWebsite(await shopperOnDevice());

      expect(await (await untilPayment(next.createSteps(phone))).take()).toMatchObject({
        showsSuccess: true,
      });
      expect(shop.orders.map(readOrder)).toEqual([expect.anything(), approval.latest]);
    },
    TIMEOUT_MS,
  );
}
