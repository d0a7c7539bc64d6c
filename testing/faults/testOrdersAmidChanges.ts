/*
 * Walks a road up to payment, then alters the basket at the shop while one of the payment's
 * requests is held back, and checks any order against what was approved. `findTargets` pays once
 * undisturbed to learn which requests there are. `testRoad` pairs these with the changes and
 * starts each pair from a new shop. The walks share one phone and one sandbox, so they run in
 * turn.
 */
import { Decimal } from 'decimal.js';
import { sampleStores } from '@/sandbox/catalogue/samples';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket } from '@/sandbox/shop/types';
import { updateShippingAddress } from '@/state/cart/shipping';
import { newYorkAddress } from '@/testing/commerce';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { expectOrderAsApproved } from './invariants';
import { memberRoad } from './memberRoad';
import { Phone } from './Phone';
import { pickUpRoad } from './pickUpRoad';
import { poloRoad, type Road, type Step } from './poloRoad';
import { holdTheClock } from './settle';
import { breakTarget, type Target, targetsSince } from './targets';
import { untilPayment } from './untilPayment';
import { giftCardRoad, walletRoads } from './walletRoads';

/**
 * A road takes one walk to find its targets and three more for each: five targets make sixteen
 * walks.
 */
const ROAD_TIMEOUT_MS = 300_000;
const { addresses, giftCards } = shopSamples;

const phone = new Phone();

const onAnotherDevice = (change: (basket: Basket) => void) => () => {
  const { shop } = sandbox();
  // Looked up only when the change runs, since the basket does not exist yet when the table below
  // is built. The change alters the shop's own object, so the app hears nothing of it.
  const basket = shop.baskets.get(shop.readBasket()?.id ?? '');
  // By now it may be an order.
  if (basket) change(basket);
};

/** What happens to the basket behind the shopper's back. */
const CHANGES: Record<string, () => void> = {
  'another line': onAnotherDevice(({ lines: [line] }) => {
    if (line) line.quantity += 1;
  }),
  'another address': onAnotherDevice((basket) => {
    basket.shippingAddress = addresses.boston;
  }),
  'another method': onAnotherDevice((basket) => {
    basket.shippingMethodId = 'Standard';
  }),
  'another store': () => void sandbox().shop.movePickUps(sampleStores.alsoStocked),
  'another store, of which the shipment has yet to hear': () =>
    void sandbox().shop.movePickUps(sampleStores.alsoStocked, { leavesShipment: true }),
  'another billing address': onAnotherDevice((basket) => {
    basket.billingAddress = addresses.boston;
  }),
  'another e-mail': onAnotherDevice((basket) => {
    basket.email = 'other@example.com';
  }),
  'a gift card': onAnotherDevice(({ payments }) =>
    payments.push({
      method: 'GIFT_CERTIFICATE',
      giftCardNumber: giftCards.medium.number,
      id: newId(),
      amount: new Decimal(10),
    }),
  ),
  'another tab': () =>
    void updateShippingAddress(phone.store.dispatch, {
      shipmentId: 'me',
      address: { ...newYorkAddress, address1: '9 Elm St' },
    }).catch(() => undefined),
};

/**
 * Each walk begins with an empty device and a new sandbox, so an order or change from the last
 * pair cannot count in this one.
 */
function walkToPayment(road: Road): Promise<Step> {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  return untilPayment(road.createSteps(phone));
}

/** Pays while somebody else changes the basket, just before the target reaches the shop. */
function payAmid(change: () => void, target: Target, payment: Step) {
  // The stall is set before the payment starts. Once the target arrives, the change is made first
  // and only then is the request let go, so the shop answers it with the basket already altered.
  const { reached, mend } = breakTarget(target, 'stall');
  void reached.then(() => {
    change();
    mend();
  });
  return payment.take();
}

/** The order's own request is left out: against a change as late as that, only the shop could hold what was approved. */
async function findTargets(road: Road) {
  const payment = await walkToPayment(road);
  const earlier = sandbox().requests.length;
  expect(await payment.take()).toMatchObject({ showsSuccess: true });
  const targets = targetsSince(earlier);
  // Of a basket read, a basket update and the order, in that sequence, the first two remain.
  return targets.slice(
    0,
    targets.findIndex(({ kind }) => /^POST .*\/orders$/.test(kind)),
  );
}

/** Each request of the payment meets a third of the changes, and so each road meets all. */
function testRoad(road: Road): void {
  test(
    'orders what was on screen, or nothing until the shopper has seen what has changed',
    async () => {
      const problems: string[] = [];
      for (const [place, target] of (await findTargets(road)).entries()) {
        // Target 0 meets changes 0, 3 and 6, target 1 meets 2, 5 and 8, and target 2 meets 1, 4
        // and 7; then it starts over. Three targets thus cover all nine.
        const changes = Object.entries(CHANGES).filter((_, index) => (index + place) % 3 === 0);
        for (const [name, change] of changes) {
          try {
            const payment = await walkToPayment(road);
            // The result is not looked at, because the payment may go through or be held up. What
            // counts is whether an order, if there is one, matches the approval.
            await payAmid(change, target, payment);
            expectOrderAsApproved();
            // What is on screen by now can be ordered, unless a step has to be taken again first.
            if (sandbox().shop.orders.length === 0) await payment.take();
            expectOrderAsApproved();
          } catch (error) {
            // Collected rather than thrown, so that one failing pair does not hide the others. A
            // `skip` of 0 reads as "no. 1".
            problems.push(`${name} before ${target.kind} (no. ${target.skip + 1})\n${error}`);
          }
        }
      }
      if (problems.length > 0) throw new Error(problems.join('\n\n'));
    },
    ROAD_TIMEOUT_MS,
  );
}

export function testOrdersAmidChanges(): void {
  // `settle` reads the results of the transport spy and moves the fake timers, both set up here,
  // so this has to come before any walk that uses it.
  beforeAll(holdTheClock);
  const roads = {
    'a new card': poloRoad,
    'a pick-up': pickUpRoad,
    'a saved card': memberRoad,
    'a gift card': giftCardRoad,
    ...walletRoads,
  };
  describe.each(Object.entries(roads))('%s', (_name, road) => testRoad(road));
}
