/*
 * Checks that the pick-up lines of a bag and their shipment come to name one store, however it was
 * chosen, and that no order is submitted while they disagree. The tests fill a bag, then change it
 * through the app or directly in the sandbox shop, as another device would. What they compare is
 * mostly the sandbox's own basket, not the app's state. Where a request has failed halfway, the
 * next `checkBag` is what has to bring the rest along.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { OrderChangedError, orderParts } from '@/commerce/orders/orderParts';
import { doNothing } from '@/foundation/utils/noop';
import type { AppStore } from '@/framework/app/types';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { login } from '@/state/account/login';
import { getCartItems, getHasNotOrderableLines } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { addToCart } from './addToCart';
import { checkBag } from './checkBag';
import { preparePickUp } from './pickUps';
import { placeApprovedOrder } from './placeApprovedOrder';
import { movePickUps, updateCartItemShipment } from './updateCartItem';

const [MADISON, SOHO] = [sampleStores.stocked, sampleStores.alsoStocked];
const { polo, sale, promoted } = samples;

/** The stores of the shipment and of each line. */
function stores() {
  // The shipment's store comes first, then one entry for each line in basket order. `[SOHO,
  // undefined, SOHO]` is thus a shipment at SoHo, a line that is not picked up and a line at SoHo.
  // Without a basket, the result is `[undefined]`.
  const { pickUpStoreId, lines = [] } = sandbox().shop.readBasket() ?? {};
  return [pickUpStoreId, ...lines.map(({ storeId }) => storeId)];
}

/** A bag that has been looked at, with its pick-ups at Madison Avenue. */
async function bagOf(...lines: { variantId: string }[]) {
  const store = await fillBag(lines.map((line) => ({ ...line, storeId: MADISON })));
  // Gives the shipment its store before a test goes on, so that later changes start from lines and
  // shipment that agree.
  await checkBag(store);
  return store;
}

/** The next look at the bag. */
const look = async (store: AppStore) => checkBag(await fillBag([], store));

/**
 * Each entry has a name for the test's title and a way to choose SoHo. The second names just the
 * line at index 1, and the third only adds a new one, so the lines that were there before have to
 * follow without being named.
 */
const choices: [string, (store: AppStore) => Promise<unknown>][] = [
  ['all pick-ups', ({ dispatch }) => movePickUps(dispatch, SOHO)],
  [
    'one line of the bag',
    ({ dispatch, getState }) =>
      updateCartItemShipment(dispatch, getCartItems(getState())[1]?.itemId ?? '', SOHO),
  ],
  ['an add', ({ dispatch }) => addToCart(dispatch, promoted.variantId, 1, { fromStoreId: SOHO })],
];

it('gives pick-ups a shipment, and sends nothing more as long as both name one store', async () => {
  const store = await bagOf(polo);
  expect(stores()).toEqual([MADISON, MADISON]);

  // Another device moves them, of which this one has yet to hear.
  sandbox().shop.movePickUps(SOHO);
  await checkBag(store);
  await preparePickUp(store.dispatch);
  expect(stores()).toEqual([SOHO, SOHO]);
  // The one request is from filling and checking the bag at Madison Avenue. Neither the later
  // check nor `preparePickUp` may add another, as the other device has moved line and shipment
  // together.
  expect(requestsTo(/\/shipments/)).toHaveLength(1);
});

it.each(choices)(
  'has all pick-ups and their shipment at the store that is chosen for %s',
  async (_, choose) => {
    const store = await bagOf(polo, sale);
    await choose(store);
    // A set, because the number of lines differs by choice: an add leaves three, the others two.
    expect(new Set(stores())).toEqual(new Set([SOHO]));
  },
);

it.each(choices)('brings along at the next look what did not follow %s', async (_, choose) => {
  const store = await bagOf(polo, sale);
  // Lets the first matching request through and breaks the one after it, so that the choice stops
  // halfway.
  sandbox().breakRequest(/(POST|PATCH) .*\/items/, { status: 500 }, { skip: 1 });
  await choose(store).catch(doNothing);
  // Makes sure that the bag really is split; otherwise the look below would have nothing to mend.
  expect(new Set(stores())).toEqual(new Set([MADISON, SOHO]));
  await look(store);
  expect(new Set(stores())).toEqual(new Set([SOHO]));
});

it('moves the shipment that an earlier pick-up has left behind', async () => {
  const store = await bagOf(polo);
  // Without a store, the line stops being a pick-up, while the shipment keeps Madison Avenue.
  await movePickUps(store.dispatch);
  expect(stores()).toEqual([MADISON, undefined]);
  await addToCart(store.dispatch, sale.variantId, 1, { fromStoreId: SOHO });
  await look(store);
  // The shipment follows the new pick-up, and the first line must stay without a store.
  expect(stores()).toEqual([SOHO, undefined, SOHO]);
});

describe('a guest’s pick-ups that join a member’s', () => {
  const { member } = shopSamples;
  const signIn = async (memberLine: { variantId: string }) => {
    // Has to be in the member's basket before the login, which joins the guest's line to it.
    sandbox().shop.putInBasket(member.id, memberLine.variantId, 1, { storeId: MADISON });
    const store = await fillBag([{ ...sale, storeId: SOHO }]);
    await login(store.dispatch, member, { skipAdditionalData: true, waitForCart: true });
    return store;
  };

  it('have all of them wait at the guest’s store', async () => {
    await look(await signIn(polo));
    expect(stores()).toEqual([SOHO, SOHO, SOHO]);
  });

  it('keep the bag from being ordered as long as that store lacks one of them', async () => {
    sandbox().shop.sellOut(polo.variantId, SOHO);
    const store = await signIn(polo);
    // Nothing counts as lacking right after the login. The look brings the polo to SoHo, where it
    // is sold out, and only then is the bag held back.
    expect(getHasNotOrderableLines(store.getState())).toBe(false);
    await look(store);
    expect(getHasNotOrderableLines(store.getState())).toBe(true);

    await movePickUps(store.dispatch, MADISON);
    await look(store);
    expect(stores()).toEqual([MADISON, MADISON, MADISON]);
    expect(getHasNotOrderableLines(store.getState())).toBe(false);
  });
});

it('orders no pick-up that could not be given a shipment', async () => {
  const { dispatch } = await fillBag([{ ...polo, storeId: MADISON }]);
  // Without an end to the failures, a repeated request could still give the shipment its store and
  // let the order through.
  sandbox().breakRequest(/POST .*\/shipments/, { status: 500 }, { times: Infinity });
  const approved = orderParts(await commerceDataSource.fetchCart());
  const submit = jest.fn();
  const order = placeApprovedOrder(dispatch, { approved, prepare: (basket) => basket.fetchCart(), submit });

  await expect(order).rejects.toThrow(new OrderChangedError(['store']));
  expect(submit).not.toHaveBeenCalled();
});

it('orders nothing for which the screen, the lines and their shipment name different stores', async () => {
  const store = await bagOf(polo);
  const submit = jest.fn();
  const order = (approved: ReturnType<typeof orderParts>) =>
    placeApprovedOrder(store.dispatch, { approved, prepare: (basket) => basket.fetchCart(), submit });

  // Read before the move, so the approved parts name Madison Avenue while the line is at SoHo and
  // the shipment still at Madison Avenue.
  const shown = orderParts(await commerceDataSource.fetchCart());
  // Another device has moved the line, and has yet to move the shipment.
  sandbox().shop.movePickUps(SOHO, { leavesShipment: true });
  await expect(order(shown)).rejects.toThrow(OrderChangedError);
  // Though it is refused, the attempt has brought the shipment to the line's store; what the
  // screen showed does not move the line back.
  expect(stores()).toEqual([SOHO, SOHO]);
  expect(submit).not.toHaveBeenCalled();
});
