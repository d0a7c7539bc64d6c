/*
 * Presses an add on its screen and compares what the screen says with the basket at the shop and
 * the bag in the app's state. The first press goes without faults and yields the list of requests;
 * each of these is then broken in a new shop. Baskets are compared as lines of text, built alike
 * for both sides.
 */
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchCart } from '@/state/cart/fetchCart';
import { getCartItems } from '@/state/selectors/cart';
import { sandbox } from '@/testing/sandbox';
import { type Add, adds } from './adds';
import { expectNothingLoading } from './invariants';
import { Phone } from './Phone';
import { settle } from './settle';
import { targetsSince, withBroken } from './targets';
import { signInAfresh } from './testAccountChangesUnder';

const ADD_TIMEOUT_MS = 60_000;
const { member } = shopSamples;
const phone = new Phone();

/**
 * Two of variant V for store S give "2 V at S", and without a store "2 V".
 */
const describeLine = (quantity: number, variantId: string, storeId?: string) =>
  `${quantity} ${variantId}${storeId ? ` at ${storeId}` : ''}`;

function linesAtShop() {
  // A member who has no basket yet has no lines.
  const { lines = [] } = sandbox().shop.readBasket(member.id) ?? {};
  return lines.map((line) => describeLine(line.quantity, line.variantId, line.storeId));
}

const shownLines = () =>
  getCartItems(phone.store.getState()).map((line) =>
    describeLine(line.quantity, line.productId, line.c_fromStoreId),
  );

/** Opens the add's screen in a new shop. */
async function begin({ bag = [], open }: Add) {
  await signInAfresh(phone);
  // The starting bag goes straight into the shop, so the app has to fetch it before the screen
  // opens.
  for (const { variantId, quantity, ...extras } of bag)
    sandbox().shop.putInBasket(member.id, variantId, quantity, extras);
  await settle(() => fetchCart(phone.store.dispatch));
  const press = await open(phone);
  return { press, before: linesAtShop() };
}

/** Takes each add once without faults, and then once for each of its requests, breaking that one. */
export function testAddsUnder(failure: Failure): void {
  describe('the bag', () => {
    test.each(adds)(
      'holds what the screen says whichever request of $name is broken',
      async (add) => {
        const unbroken = await begin(add);
        const earlier = sandbox().requests.length;
        expect({ showsSuccess: await unbroken.press(), lines: linesAtShop() }).toEqual({
          showsSuccess: true,
          lines: add.result,
        });

        for (const target of targetsSince(earlier)) {
          const { press, before } = await begin(add);
          // After an error both the shop and the app must hold the bag as it was before the press,
          // not a half-made add.
          const showsSuccess = await withBroken(target, failure, press);
          expect({ ...target, showsSuccess, lines: linesAtShop(), shown: shownLines() }).toEqual({
            ...target,
            showsSuccess,
            lines: showsSuccess ? add.result : before,
            shown: showsSuccess ? add.result : before,
          });
          expectNothingLoading(phone, { showsSuccess });
          // Pressing again on the same screen has to give exactly the result of one add, so
          // nothing may be counted twice.
          if (!showsSuccess) expect([await press(), linesAtShop()]).toEqual([true, add.result]);
        }
      },
      ADD_TIMEOUT_MS,
    );
  });
}
