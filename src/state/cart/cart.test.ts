/*
 * Runs the cart actions on a store against the sandbox shop, then compares what the store shows
 * with what the shop holds. Failures come from `breakRequest`, which drops, stalls or answers a
 * matching request in a set way until it is used up or mended. A client from `newClient` stands
 * for another device: it changes the basket without the store hearing of it. Reports to vendors
 * may go out after an action has resolved, which is why `add` and `waitFor` wait for them.
 */
import { waitFor } from '@testing-library/react-native';
import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { Notification } from '@/foundation/toast/Notification';
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import {
  getActivePromo,
  getAvailablePayments,
  getCart,
  getCartItems,
  getCartItemsCount,
  getHasNotOrderableLines,
  getHavePaymentsFailed,
} from '@/state/selectors/cart';
import { newClient, requestsTo } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, sentTo } from '@/testing/vendors';
import { addMultiVariantsToCart } from './addMultiVariantsToCart';
import { addToCart } from './addToCart';
import { catchUpWithBasket } from './changeBasket';
import { checkBag } from './checkBag';
import { fetchCart } from './fetchCart';
import { fetchAvailablePayments } from './payments';
import { applyPromo } from './promos';
import { removeCartItem } from './removeCartItem';
import { removeUnAvailableItems } from './removeUnAvailableItems';
import { addGift, movePickUps, updateCartItem, updateCartItemShipment } from './updateCartItem';

const { polo, sale, promoted, monogram, giftBox, towel } = samples;
const OUTAGE = { status: 500, body: {} };

/**
 * Made anew before each test. The tables of `it.each` are built earlier than that, so their rows
 * reach it through functions instead of holding `dispatch` itself.
 */
let store: AppStore;
beforeEach(() => {
  store = createTestStore();
  // `addToCart` reports through the instance only if there is one; without it, `add` below would
  // wait for an event that does not come.
  BrazeAnalyticsSingleton.createInstance();
});

/**
 * Lines of the same product fall together under one key and the last one wins: lines of 1 and 2
 * give 2, not 3. Where that matters, a test looks at the shop's lines instead.
 */
const storedQuantities = () =>
  Object.fromEntries(getCartItems(store.getState()).map((line) => [line.productId, line.quantity]));
const named = (vendor: string, method: string, name: string) =>
  sentTo(vendor, method).filter(([first]) => first === name);
const brazeAdds = () => named('braze', 'logCustomEvent', 'Add to Cart');

/** Adds a line and waits for the last of its reports, so that nothing of it runs into the next step. */
async function add(...args: Parameters<typeof addToCart> extends [unknown, ...infer Rest] ? Rest : never) {
  // `addToCart` resolves before it has read the pick-up store and sent this event. The count is
  // taken first, so that one more than before marks the end, also on a second add in a test.
  const before = brazeAdds().length;
  const cart = await addToCart(store.dispatch, ...args);
  await waitFor(() => expect(brazeAdds()).toHaveLength(before + 1));
  return cart;
}

/** Fills the bag as an earlier run of the app did, every line in gift boxes. */
async function leaveGiftsInBag(quantities: Record<string, number>) {
  const client = newClient();
  for (const [variantId, quantity] of Object.entries(quantities)) {
    const { items } = await client.addLines([{ productId: variantId, quantity }]);
    const line = items.find(({ productId }) => productId === variantId);
    await client.addGiftToCart(line?.itemId ?? '', { c_hasGiftBox: true });
  }
}

describe('adding to the bag', () => {
  it('stores the bag and reports the line once to personalisation and to customer engagement', async () => {
    await add(polo.variantId, 2);

    expect(storedQuantities()).toEqual({ [polo.variantId]: 2 });
    expect(sentTo('monetate', 'report')).toHaveLength(1);
    expect(brazeAdds()).toHaveLength(1);
    expect([...adobeHits(), ...sentTo('appsFlyer', 'logEvent')]).toEqual([]);
  });

  it('keeps the last bag and reports nothing when the shop refuses the line', async () => {
    await fetchCart(store.dispatch);
    const before = getCart(store.getState());

    await expect(addToCart(store.dispatch, polo.soldOutVariantId)).rejects.toThrow();

    expect(store.getState().cart.data).toEqual({ loading: false, value: before, error: expect.any(Error) });
    expect([...sentTo('monetate', 'report'), ...brazeAdds()]).toEqual([]);
  });

  it('reads the bag once before each line, be it empty or not', async () => {
    // The first pass finds an empty bag and the second one a line. The requests add up over the
    // test, so the expected total is 1 and then 2.
    for (const times of [1, 2]) {
      await add(polo.variantId);
      expect(requestsTo(/GET .*\/baskets/)).toHaveLength(times);
    }
  });

  it('counts when only the answer was lost, and fails when the shop has not heard of it', async () => {
    // With 'lose-answer' the shop carries out the request and only its reply is lost; with 'drop'
    // the shop does not get it. The three adds therefore come to 1 + 1 + 0 = 2.
    sandbox().breakRequest(/POST .*\/items/, 'lose-answer');
    await add(polo.variantId);
    await add(polo.variantId);
    sandbox().breakRequest(/POST .*\/items/, 'drop');
    await expect(addToCart(store.dispatch, polo.variantId)).rejects.toThrow();

    expect(storedQuantities()).toEqual({ [polo.variantId]: 2 });
  });

  it('leaves in the bag what another device adds of the same product meanwhile', async () => {
    await fillBag([polo], store);
    const { shop, breakRequest } = sandbox();
    const request = breakRequest(/POST .*\/items/, 'stall');
    const adding = add(polo.variantId);
    // The add has read the bag by now and is held at its POST, so what the other device puts in
    // falls between the two.
    await request.reached;
    shop.putInBasket(shop.readBasket()?.customerId ?? '', polo.variantId);
    request.mend();
    await adding;
    expect(storedQuantities()).toEqual({ [polo.variantId]: 3 });
  });

  it.each([
    ['in the bag by then', 'lose-answer'],
    ['not', 'drop'],
  ] as const)(
    'puts what is asked for again after an outage into the bag once, was it %s',
    async (_, fate) => {
      await fillBag([polo], store);
      // With a limit of 3, the 2 asked for fit beside none, but only 1 would fit beside 2 that a
      // lost add has left in the bag. The repeat must thus be fitted to the bag from before that
      // add.
      const towels = {
        lines: [towel, sale].map(({ variantId }) => ({ productId: variantId, quantity: 2 })),
        maxQuantity: 3,
      };
      // Goes with the first ask for the polo only. The later asks come without these properties
      // and must still count as the same add.
      const fromItsPage = { customProperties: { c_isMonogramProduct: false, c_masterProdId: polo.id } };
      const asks = [
        (from?: typeof fromItsPage) => addToCart(store.dispatch, polo.variantId, 1, from),
        () => addMultiVariantsToCart(store.dispatch, towels),
      ];
      for (const ask of asks) {
        const lost = sandbox().breakRequest(/POST .*\/items/, fate);
        // The expectation is attached at once, so that the rejection has a handler while the test
        // waits for `reached`.
        const failed = expect(ask(fromItsPage)).rejects.toThrow();
        await lost.reached;
        // Cuts off the basket requests that follow too, so it cannot be found out whether the
        // lines went in. That is why even 'lose-answer' ends in a rejection here.
        const outage = sandbox().breakRequest(/baskets/, 'drop', { times: Infinity });
        await failed;
        await expect(ask()).rejects.toThrow();
        outage.mend();
        await catchUpWithBasket(store.dispatch);
        // Under 'lose-answer' nothing new is put in, yet the result has to name the line as added:
        // 1 polo, or 2 of `sale`, the last line asked for.
        expect((await ask()).addedLine).toMatchObject({ quantity: ask === asks[0] ? 1 : 2 });
      }

      const once = { [polo.variantId]: 2, [towel.variantId]: 2, [sale.variantId]: 2 };
      expect(sandbox().shop.readBasket()?.quantities).toEqual(once);
      // The repeat has settled the lost add, so the same request now counts as a new one and takes
      // the polo from 2 to 3.
      await addToCart(store.dispatch, polo.variantId);
      expect(storedQuantities()).toEqual({ ...once, [polo.variantId]: 3 });
    },
  );

  it('takes no other add of the product for the one that has failed', async () => {
    await fillBag([sale], store);
    sandbox().breakRequest(/POST .*\/items/, 'drop');
    await expect(addToCart(store.dispatch, polo.variantId)).rejects.toThrow();
    // The same product, but for pick-up: it must not be taken for the home delivery that failed.
    await addToCart(store.dispatch, polo.variantId, 1, { fromStoreId: sampleStores.stocked });

    await addToCart(store.dispatch, polo.variantId);
    // Lines are counted because both polo lines share one product id: there is `sale`, the polo
    // for pick-up and the polo for delivery.
    expect(sandbox().shop.readBasket()?.lines).toHaveLength(3);
  });

  it('leaves a sold-out line for the bag to take out, and counts what can be bought', async () => {
    await newClient().addLines([{ productId: sale.variantId, quantity: 2 }]);
    sandbox().shop.sellOut(sale.variantId);

    await add(polo.variantId);

    expect(storedQuantities()).toEqual({ [polo.variantId]: 1, [sale.variantId]: 2 });
    expect(getCartItemsCount(store.getState())).toBe(1);
    expect(getHasNotOrderableLines(store.getState())).toBe(true);
  });

  it.each([
    [false, 1],
    [true, 0],
  ])(
    'with skipCalculateBasket %s, calculates a monogram line %i times',
    async (skipCalculateBasket, times) => {
      const customProperties = { c_isMonogramProduct: true };
      await add(monogram.variantId, 1, { customProperties, skipCalculateBasket });
      // The pattern wants a `?` after the basket's id with no slash between, so a PATCH of one
      // line, which goes on with `/items/`, is not counted.
      expect(requestsTo(/PATCH .*\/baskets\/[^/]+\?/)).toHaveLength(times);
    },
  );

  it('stands when only the price of its monogram cannot be worked out', async () => {
    // Breaks the calculation alone; the POST that puts the line in gets through before it.
    sandbox().breakRequest(/PATCH .*\/baskets\/[^/]+\?/, OUTAGE);
    await add(monogram.variantId, 1, { customProperties: { c_isMonogramProduct: true } });
    expect(storedQuantities()).toEqual({ [monogram.variantId]: 1 });
  });

  it('on back-order stays, however many are asked for, and can be ordered', async () => {
    const { items } = await add(polo.backOrderedVariantId);
    await updateCartItem(store.dispatch, items[0]?.itemId ?? '', { quantity: 12 });
    await fetchCart(store.dispatch);
    await removeUnAvailableItems(store.dispatch, () => false, jest.fn());

    expect(storedQuantities()).toEqual({ [polo.backOrderedVariantId]: 12 });
    expect(getHasNotOrderableLines(store.getState())).toBe(false);
  });

  it('for pick-up stands, at every later read too, while its store has the product', async () => {
    // Without a store id this empties the stock for delivery only; the stores keep theirs, so the
    // pick-up below goes through.
    sandbox().shop.sellOut(polo.variantId);
    await add(polo.variantId, 1, { fromStoreId: sampleStores.stocked });
    await fetchCart(store.dispatch);
    await removeUnAvailableItems(store.dispatch, () => false, jest.fn());

    expect(storedQuantities()).toEqual({ [polo.variantId]: 1 });
  });

  it('for pick-up can be delivered once the shop has the product again', async () => {
    sandbox().shop.sellOut(polo.variantId);
    const { items } = await add(polo.variantId, 1, { fromStoreId: sampleStores.stocked });
    sandbox().shop.stock.set(polo.variantId, 5);
    await updateCartItem(store.dispatch, items[0]?.itemId ?? '', { quantity: 1, c_fromStoreId: null });
    expect(getCartItems(store.getState())).toMatchObject([{ bopis: false, available: true }]);
  });

  it('makes the store of a pick-up line the preferred one', async () => {
    await add(polo.variantId, 1, { fromStoreId: sampleStores.stocked });
    // Can be read at once, since `add` waits for an event that is sent only after the pick-up
    // store has been dealt with.
    expect(preferredStoreSelector(store.getState())?.id).toBe(sampleStores.stocked);
  });
});

describe('adding several variants', () => {
  const [bath, hand] = [towel.variantId, '100030102'];
  const addTowels = (quantities: Record<string, number>, maxQuantity = 30) =>
    addMultiVariantsToCart(store.dispatch, {
      lines: Object.entries(quantities).map(([productId, quantity]) => ({ productId, quantity })),
      maxQuantity,
    });
  const atShop = () => sandbox().shop.readBasket()?.quantities;

  // The bag holds 3 and 2 more are asked for. A limit of 4 leaves room for 1, which gives 4 and a
  // message; a limit of 6 leaves room for 3, so both go in and make 5.
  it.each([
    [4, 4, 1],
    [6, 5, 0],
  ])(
    'with a limit of %i raises a line to %i, and says when that is less than was asked for',
    async (limit, raised, notes) => {
      const toast = jest.spyOn(Notification, 'showToast').mockReset();
      await newClient().addLines([{ productId: bath, quantity: 3 }]);
      await addTowels({ [bath]: 2, [hand]: 2 }, limit);

      expect(storedQuantities()).toEqual({ [bath]: raised, [hand]: 2 });
      expect(toast).toHaveBeenCalledTimes(notes);
      await waitFor(() => expect(sentTo('monetate', 'report')).toHaveLength(1));
    },
  );

  it('leaves a line that another device has filled above the limit as it is, and says what that is', async () => {
    await addTowels({ [hand]: 1 });
    await newClient().addLines([{ productId: bath, quantity: 16 }]);
    // The room is 10 - 16 = -6, so the line is left out. As it was the only one, nothing fits and
    // the add fails before any line is sent.
    await expect(addTowels({ [bath]: 1 }, 10)).rejects.toThrow('up to 10');
    expect(atShop()).toEqual({ [hand]: 1, [bath]: 16 });
  });

  it('packs what it adds to a gift-boxed line as well', async () => {
    await leaveGiftsInBag({ [bath]: 2 });
    await addTowels({ [bath]: 1 });
    // The boxes are a line of their own with one unit for each boxed item: 2 + 1 towels need 3.
    expect(storedQuantities()).toEqual({ [bath]: 3, [giftBox.variantId]: 3 });
  });

  it('adds none when there is too little of one, and says how much', async () => {
    sandbox().shop.stock.set(hand, 1);
    await expect(addTowels({ [bath]: 2, [hand]: 2 })).rejects.toThrow('Only 1 left in stock.');

    expect(atShop()).toEqual({});
    expect(store.getState().cart.data.loading).toBe(false);
  });
});

describe('reading the bag', () => {
  it('is followed by the removal of sold-out lines, with their gift boxes, which is told once', async () => {
    // Makes 1 + 2 + 3 = 6 gift boxes, of which only the polo's is due once the other two products
    // have sold out.
    await leaveGiftsInBag({ [polo.variantId]: 1, [sale.variantId]: 2, [promoted.variantId]: 3 });
    sandbox().shop.sellOut(sale.variantId);
    sandbox().shop.sellOut(promoted.variantId);

    await fetchCart(store.dispatch);
    const tell = jest.fn();
    await Promise.all([1, 2].map(() => removeUnAvailableItems(store.dispatch, () => false, tell)));
    expect(tell.mock.calls).toEqual([[true]]);

    const left = { [polo.variantId]: 1, [giftBox.variantId]: 1 };
    expect(storedQuantities()).toEqual(left);
    expect(sandbox().shop.readBasket()?.quantities).toEqual(left);
    await waitFor(() => expect(adobeHits()).toHaveLength(2));
  });

  it('has nothing packed in gift boxes once these have sold out', async () => {
    await leaveGiftsInBag({ [polo.variantId]: 2, [sale.variantId]: 1 });
    sandbox().shop.sellOut(giftBox.variantId);
    await removeUnAvailableItems(store.dispatch, () => false, jest.fn());
    await checkBag(store);

    expect(storedQuantities()).toEqual({ [polo.variantId]: 2, [sale.variantId]: 1 });
    // The mark on each line has to go along with the boxes; a missing box line alone would not
    // show that.
    const notBoxed = { gift: false, custom: { c_hasGiftBox: false } };
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([notBoxed, notBoxed]);
  });

  it('keeps a line that is back in stock before the bag takes it out', async () => {
    await add(polo.variantId);
    sandbox().shop.sellOut(polo.variantId);
    await fetchCart(store.dispatch);
    expect(getHasNotOrderableLines(store.getState())).toBe(true);

    // The stored bag still counts the line as sold out at this point. The removal must therefore
    // go by a later reading than that one.
    sandbox().shop.stock.set(polo.variantId, 3);
    await removeUnAvailableItems(
      store.dispatch,
      () => false,
      () => undefined,
    );
    expect(storedQuantities()).toEqual({ [polo.variantId]: 1 });
    expect(getHasNotOrderableLines(store.getState())).toBe(false);
  });

  it('drops the bag when it fails', async () => {
    await fetchCart(store.dispatch);
    sandbox().breakRequest('/baskets', OUTAGE, { times: 2 });

    await expect(fetchCart(store.dispatch)).rejects.toThrow();

    expect(getCart(store.getState())).toBeNull();
  });
});

it('changes and removes a line', async () => {
  const itemId = (await add(polo.variantId)).items[0]?.itemId ?? '';

  await updateCartItem(store.dispatch, itemId, { quantity: 3 });
  expect(storedQuantities()).toEqual({ [polo.variantId]: 3 });

  await removeCartItem(store.dispatch, itemId);
  expect(storedQuantities()).toEqual({});
});

it('shows a pick-up line’s change without waiting for its store, and the store that was chosen last', async () => {
  const itemId =
    (await add(polo.variantId, 1, { fromStoreId: sampleStores.alsoStocked })).items[0]?.itemId ?? '';
  // Holds back the read of the store's details that follows a change of a pick-up line. The update
  // below has to resolve all the same.
  const slow = sandbox().breakRequest(`/stores/${sampleStores.alsoStocked}`, 'stall');
  await updateCartItem(store.dispatch, itemId, { quantity: 2 });
  expect(storedQuantities()).toEqual({ [polo.variantId]: 2 });

  await updateCartItemShipment(store.dispatch, itemId, sampleStores.stocked);
  const chosen = () => preferredStoreSelector(store.getState())?.id;
  await waitFor(() => expect(chosen()).toBe(sampleStores.stocked));
  slow.mend();
  // Gives the late answer about the first store time to arrive. It has been overtaken by a later
  // choice and must not replace it.
  await sleep(100);
  expect(chosen()).toBe(sampleStores.stocked);
});

describe('another store for pick-up', () => {
  const [MADISON, SOHO] = [sampleStores.stocked, sampleStores.alsoStocked];
  const none = 'The store has none of these left. You can have them delivered.';

  // The pick-ups of a bag share one store, so moving the towel to SOHO or adding a product there
  // would draw the polo and `sale` along. One of these two missing there is enough to stop the
  // whole change.
  it.each<[string, { variantId: string; name: string }, () => Promise<unknown>]>([
    ['all pick-ups, of which the first', polo, () => movePickUps(store.dispatch, SOHO)],
    ['all pick-ups, of which the last', sale, () => movePickUps(store.dispatch, SOHO)],
    [
      'a line that would take along what',
      sale,
      () => updateCartItemShipment(store.dispatch, getCartItems(store.getState())[2]?.itemId ?? '', SOHO),
    ],
    [
      'an add that would take along what',
      polo,
      () => addToCart(store.dispatch, promoted.variantId, 1, { fromStoreId: SOHO }),
    ],
  ])('moves nothing for %s is not there', async (_, missing, change) => {
    // The towel comes last and is delivered: the third row finds it by its index, 2.
    await fillBag([...[polo, sale].map((line) => ({ ...line, storeId: MADISON })), towel], store);
    const before = sandbox().shop.readBasket();
    sandbox().shop.sellOut(missing.variantId, SOHO);
    await expect(change()).rejects.toThrow(new ExplainedError(`${missing.name}: ${none}`));
    expect(sandbox().shop.readBasket()).toEqual(before);
  });

  it('is not left for a delivery that could be made of some lines only', async () => {
    await fillBag(
      [polo, sale].map((line) => ({ ...line, quantity: 2, storeId: MADISON })),
      store,
    );
    // One unit for two that are wanted: `sale` cannot be delivered in full, so the polo must not
    // be changed either.
    sandbox().shop.stock.set(sale.variantId, 1);
    await expect(movePickUps(store.dispatch)).rejects.toThrow(`${sale.name}: Only 1 left in stock.`);
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { storeId: expect.any(String) },
      { storeId: expect.any(String) },
    ]);

    sandbox().shop.stock.set(sale.variantId, 2);
    await movePickUps(store.dispatch);
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { storeId: undefined },
      { storeId: undefined },
    ]);
  });
});

it('makes one change at a time, each to the line as the one before it left it', async () => {
  const itemId = (await add(polo.variantId)).items[0]?.itemId ?? '';
  const { dispatch } = store;
  // Gets the line as it stands when its turn comes. With a fixed quantity worked out beforehand,
  // both calls would write 2 and one unit would be lost.
  const addOne = () => updateCartItem(dispatch, itemId, ({ quantity }) => ({ quantity: quantity + 1 }));

  const slow = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  const changes = [
    addOne(),
    addGift(dispatch, itemId, { gift: true, c_hasGiftBox: true }),
    addOne(),
    updateCartItemShipment(dispatch, itemId, sampleStores.stocked),
  ];
  await slow.reached;
  slow.mend();
  await Promise.all(changes);

  // The boxes were asked for when the line had 2 units, and the third unit has to bring its own.
  expect(storedQuantities()).toEqual({ [polo.variantId]: 3, [giftBox.variantId]: 3 });
  expect(sandbox().shop.readBasket()?.lines[0]?.storeId).toBe(sampleStores.stocked);
});

describe('what another device has changed meanwhile', () => {
  it.each<[string, string | undefined, (itemId: string) => Promise<unknown>, object]>([
    [
      'picked up',
      undefined,
      (itemId) => updateCartItemShipment(store.dispatch, itemId, sampleStores.stocked),
      { storeId: expect.any(String) },
    ],
    [
      'delivered',
      sampleStores.stocked,
      (itemId) => updateCartItemShipment(store.dispatch, itemId),
      { storeId: undefined },
    ],
    [
      'delivered with all others',
      sampleStores.stocked,
      () => movePickUps(store.dispatch),
      { storeId: undefined },
    ],
    [
      'another size',
      undefined,
      (itemId) =>
        updateCartItem(store.dispatch, itemId, ({ quantity }) => ({
          quantity,
          product_id: polo.largeVariantId,
        })),
      { variantId: polo.largeVariantId },
    ],
    [
      'a gift',
      undefined,
      (itemId) => addGift(store.dispatch, itemId, { gift: true, c_greeting: 'Dear Ann' }),
      { gift: true },
    ],
  ])('is kept by a line that is to be %s', async (_, fromStoreId, change, outcome) => {
    const itemId = (await add(polo.variantId, 1, { fromStoreId })).items[0]?.itemId ?? '';
    // The store still holds a quantity of 1 after this. A change that wrote the stored line back
    // would undo the 3.
    await newClient().updateCartItem(itemId, { quantity: 3 });
    await change(itemId);
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([{ quantity: 3, ...outcome }]);
  });

  it('has its gift boxes, also when the boxes of another line change', async () => {
    await fillBag(
      [polo, sale].map((line) => ({ ...line, custom: { c_hasGiftBox: true } })),
      store,
    );
    const idOf = ({ variantId }: { variantId: string }) =>
      getCartItems(store.getState()).find(({ productId }) => productId === variantId)?.itemId ?? '';
    await newClient().updateCartItem(idOf(polo), { quantity: 3 });
    await updateCartItem(store.dispatch, idOf(sale), { quantity: 2 });
    // 3 for the polo and 2 for `sale`. With the polo still counted as 1, as the store last saw it,
    // there would be 3 boxes.
    expect(storedQuantities()).toEqual({ [polo.variantId]: 3, [sale.variantId]: 2, [giftBox.variantId]: 5 });
  });
});

// The last row starts with a new store, as after a restart, so the repair cannot depend on the
// state of the old one.
it.each([
  ['the next return', 3, () => catchUpWithBasket(store.dispatch)],
  ['the next return', 0, () => catchUpWithBasket(store.dispatch)],
  ['the next start of the app', 3, async () => checkBag(await fillBag([], createTestStore()))],
])('has its gift boxes at %s when an outage cut off its change to %i', async (_, quantity, comeBack) => {
  await fillBag([{ ...polo, quantity: 2, custom: { c_hasGiftBox: true } }], store);
  // Lets the first change of a line through and drops those after it, so the whole change is cut
  // off halfway.
  const outage = sandbox().breakRequest(/PATCH .*\/items\//, 'drop', { skip: 1, times: Infinity });
  const [line] = getCartItems(store.getState());
  await expect(updateCartItem(store.dispatch, line?.itemId ?? '', { quantity })).rejects.toThrow();
  // Comes too early, while the changes still fail. It must not reject, and the repair has to
  // remain due for the next time.
  await catchUpWithBasket(store.dispatch);
  outage.mend();

  await comeBack();
  // The polo is left at its 2 units whether 3 or 0 was asked for, so 2 boxes belong to it.
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [polo.variantId]: 2, [giftBox.variantId]: 2 });
});

it('says that a line to change was removed on another device, and shows the bag as it stands', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockReset();
  const itemId = (await add(polo.variantId)).items[0]?.itemId ?? '';
  await newClient().customUpdateCartItemQty(itemId, 0);

  // Resolves instead of failing: the message tells the shopper, and the bag is brought up to date.
  await updateCartItem(store.dispatch, itemId, { quantity: 2 });
  expect(toast).toHaveBeenCalledWith('This item is no longer in your bag.', { type: 'error' });
  expect(storedQuantities()).toEqual({});
});

// What the shopper wants has happened already, so a missing line counts as a success here. A
// quantity of 0 is a removal too.
it.each([
  ['removed', removeCartItem],
  ['moved to the wishlist', (...line: [Dispatch, string]) => updateCartItem(...line, { quantity: 0 })],
])('lets a line be %s that another device has taken out', async (_, remove) => {
  const itemId = (await add(polo.variantId)).items[0]?.itemId ?? '';
  await add(sale.variantId);
  await newClient().customUpdateCartItemQty(itemId, 0);

  await remove(store.dispatch, itemId);
  expect(storedQuantities()).toEqual({ [sale.variantId]: 1 });
});

it('counts a promo code whose answer alone was lost or that another device had entered, and no other that failed', async () => {
  const { tenPercentOff, twentyFiveOffHundred } = shopSamples.coupons;
  await add(polo.variantId);
  sandbox().breakRequest('/coupons', 'lose-answer');
  // Spaces and small letters are as a shopper may type them; the code must match all the same.
  await applyPromo(store.dispatch, ` ${tenPercentOff.toLowerCase()} `);
  await newClient().applyPromo(twentyFiveOffHundred);
  await applyPromo(store.dispatch, twentyFiveOffHundred);
  expect(getActivePromo(store.getState())).toMatchObject([
    { code: tenPercentOff },
    { code: twentyFiveOffHundred },
  ]);

  sandbox().breakRequest('/coupons', 'drop');
  await expect(applyPromo(store.dispatch, 'ANOTHER')).rejects.toThrow();
});

it('leaves a refused promo code to the caller, and stores an accepted one', async () => {
  // `addedLine` is part of what the add gives back, but not of the bag in the store.
  const { addedLine: _added, ...cart } = await add(polo.variantId);

  await expect(applyPromo(store.dispatch, 'NO-SUCH-CODE')).rejects.toThrow();
  expect(store.getState().cart.data).toEqual({ loading: false, value: cart });

  await applyPromo(store.dispatch, shopSamples.coupons.tenPercentOff);
  expect(getActivePromo(store.getState())).toMatchObject([{ valid: true }]);
});

it('keeps only the payment switches of the payment settings, and keeps them while they cannot be read', async () => {
  await fetchAvailablePayments(store.dispatch);
  // The second read fails, so the switches checked below can only come from the first.
  sandbox().breakRequest('/content/', 'drop');
  await expect(fetchAvailablePayments(store.dispatch)).rejects.toThrow();

  expect(getHavePaymentsFailed(store.getState())).toBe(true);
  expect(getAvailablePayments(store.getState())).toMatchObject({ payPal: true, giftCard: true });
  expect(getAvailablePayments(store.getState())).not.toHaveProperty('searchRedirects');
});

it('lets no answer overtake a later one while its products are being read', async () => {
  const { items } = await commerceDataSource.addLines([{ productId: polo.variantId }]);
  sandbox().shop.sellOut(polo.variantId);
  // Holds up an answer that still contains the line, since its product has to be read before it
  // can be stored.
  const productRead = sandbox().breakRequest('/products/', 'stall', { times: 1 });
  const removal = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  const removing = updateCartItem(store.dispatch, items[0]?.itemId ?? '', { quantity: 0 });
  await removal.reached;
  const reading = fetchCart(store.dispatch);

  removal.mend();
  await waitFor(() => expect(sandbox().shop.readBasket()?.lines ?? []).toEqual([]));
  // Gives the removal's answer time to arrive, so that the held-up one is the later to finish and
  // must not bring the line back.
  await sleep(50);
  productRead.mend();
  await Promise.all([removing, reading]);

  expect(storedQuantities()).toEqual({});
});
