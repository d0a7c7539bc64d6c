/*
 * Describes ways to put something into the bag or to change how a line reaches the shopper, each
 * with the bag before, the press and the lines expected after. `open` loads what the screen needs
 * and returns the press, so a failure can be brought in between the two. The press resolves to
 * whether the shopper is shown success, which a test can hold against `result`. The phone's store
 * is shared by both steps.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { useDeliveryMode } from '@/features/bag/CartItem/useDeliveryMode';
import { addQuantitiesToBag, addVariantToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import { usePickUp } from '@/features/stores/finder/usePickUp';
import type { FindStoreRouteData } from '@/features/stores/types';
import { getProductWebViewUrl } from '@/features/tiles/customizer/designerPage';
import { onAddCartWebView } from '@/features/tiles/customizer/onAddCartWebView';
import { useWishlistItem } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import { doNothing } from '@/foundation/utils/noop';
import { cookieStore } from '@/platform/http/cookieStore';
import { fetch } from '@/platform/http/fetch';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import type { LineExtras } from '@/sandbox/shop/createHandles';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { addToProductList } from '@/state/productLists/addToProductList';
import { getCartItems } from '@/state/selectors/cart';
import { getWishlistId, getWishlistItem } from '@/state/selectors/wishlist';
import type { Phone } from './Phone';
import { succeeds } from './poloRoad';
import { settle } from './settle';

const { polo, towel, designed } = samples;
const { stocked: MADISON, alsoStocked: SOHO } = sampleStores;
const HAND_TOWEL = '100030102';

/** Presses the button, and tells whether the shopper is shown that it is done. */
type Press = () => Promise<boolean>;

/**
 * `result` has one entry for a line: the quantity, the variant and, for a pick-up, " at " with the
 * store. Two equal entries therefore mean two separate lines, not a mistake in the list.
 */
export interface Add {
  name: string;
  /** What the bag holds before. */
  bag?: (LineExtras & { variantId: string; quantity?: number })[];
  open(phone: Phone): Promise<Press>;
  /** What it holds after: how many of which variant, and where they are picked up. */
  result: string[];
}

/**
 * Loads the product and builds the page's state around it, with the same product as the original
 * and the selected one. A missing variant throws, so a changed catalogue shows up as a broken
 * set-up and not as a failed add.
 */
async function pageOf({ id, variantId }: { id: string; variantId: string }) {
  const product = await commerceDataSource.fetchProduct(id);
  const item = product.variants.find((variant) => variant.id === variantId);
  if (!item) throw new Error('The product page lacks the variant.');
  return {
    item,
    product,
    page: {
      originalProduct: product,
      selectedProduct: product,
      personalizedProducts: {},
      variantsFullData: {},
    },
  };
}

/**
 * Reads the store anew at each call, so after a press it gives the line as it has become.
 */
const firstLine = (phone: Phone) => {
  const [line] = getCartItems(phone.store.getState());
  if (!line) throw new Error('The bag is empty.');
  return line;
};

/**
 * Opens the store finder and, on the press, proceeds with SOHO. For a line from the bag, success
 * is that the finder has closed; for a product, it is that the finder holds the added line.
 */
const pickingUp = async (phone: Phone, route: FindStoreRouteData): Promise<Press> => {
  const store = await settle(() => commerceDataSource.getMyStore(SOHO));
  const finder = await phone.open(() => usePickUp(route));
  return async () => {
    await settle(() => finder.state().handleProceed(store));
    return route.isFromCart ? finder.hasGoneBack() : Boolean(finder.state().addedLine);
  };
};

/** The designer's page puts the design into the basket of its session, which is the member's until it ends. */
const designing = (colour: string, isVisitor: boolean) => async (phone: Phone) => {
  const uri = getProductWebViewUrl({ id: designed.id, title: designed.name });
  const onMessage = onAddCartWebView({
    uri,
    navigator: { open: jest.fn() },
    store: phone.store,
  });
  // Speaks as the page does, in JSON with a `type`. `hasLeft` stays false, so the shopper counts
  // as still being there.
  const post = (type: string) =>
    onMessage({ url: uri, data: JSON.stringify({ type }) }, { close: doNothing, hasLeft: () => false });
  const pressOnPage = () => settle(() => fetch(uri, { method: 'POST', body: JSON.stringify({ colour }) }));
  // The cookies must go before the page's request, so that the design is made outside the member's
  // session.
  if (isVisitor) await settle(() => cookieStore.clearAll());
  await pressOnPage();
  return async () => {
    await settle(() => post('StartAddingToCart'));
    const showsSuccess = await succeeds(() => post('AddToCart'));
    // Without success the page's request is made again, so a further press has a fresh design to
    // work with.
    if (!showsSuccess) await pressOnPage();
    return showsSuccess;
  };
};

export const adds: Add[] = [
  {
    name: 'a polo',
    bag: [polo],
    // The bag has one polo already, so the add must raise that line to 2 and not start a second.
    async open({ store }) {
      const { page, item } = await settle(() => pageOf(polo));
      return () => succeeds(() => addVariantToBag(store, page, item));
    },
    result: [`2 ${polo.variantId}`],
  },
  {
    name: 'a polo for pick-up',
    bag: [{ ...polo, quantity: 3 }],
    // A pick-up does not merge with the delivered line of the same variant: the 3 stay as they
    // are, and 1 is added at the store.
    async open(phone) {
      const { page, item } = await settle(() => pageOf(polo));
      return pickingUp(phone, {
        productVariantId: polo.variantId,
        // Only the third argument, the chosen store, matters here.
        addToCart: (_update, _notify, storeId) => addVariantToBag(phone.store, page, item, storeId),
      });
    },
    result: [`3 ${polo.variantId}`, `1 ${polo.variantId} at ${SOHO}`],
  },
  {
    name: 'towels in two sizes, one of which the bag has',
    bag: [{ ...towel, quantity: 8 }],
    // The known size goes from 8 to 10, while the other gets a line of its own with 2.
    async open({ store }) {
      const { page, product } = await settle(() => pageOf(towel));
      // Keeps the order of the ids, whatever the order of the product's variants, and drops an id
      // that the product lacks.
      const variants = [towel.variantId, HAND_TOWEL].flatMap((id) =>
        product.variants
          .filter((variant) => variant.id === id)
          .map((variant) => ({ ...variant, quantity: 2 })),
      );
      return () => succeeds(() => addQuantitiesToBag(store, page, variants));
    },
    result: [`10 ${towel.variantId}`, `2 ${HAND_TOWEL}`],
  },
  {
    name: 'a wish',
    async open(phone) {
      const { dispatch, getState } = phone.store;
      const listId = getWishlistId(getState()) ?? '';
      await settle(() => addToProductList(dispatch, listId, polo.variantId, shopSamples.member.id));
      // The state is read again because the wish was added after the first read; the card needs
      // the item as the store holds it.
      const item = getWishlistItem(getState(), polo.variantId);
      if (!item) throw new Error('The wishlist lacks the polo.');
      const onAdded = jest.fn();
      const card = await phone.open(() => useWishlistItem({ item, listId, onAdded }));
      return async () => {
        // Calls from an earlier press are forgotten, so each press is judged by its own outcome.
        onAdded.mockClear();
        await settle(() => card.state().moveToBag());
        // A wish that could not be taken off the list says so, and its sheet tells of the add all the same.
        return onAdded.mock.calls.length > 0;
      };
    },
    result: [`1 ${polo.variantId}`],
  },
  {
    name: 'a second design, made in the member’s session',
    bag: [{ ...designed, custom: { c_fluidRecipeId: 'first' } }],
    open: designing('Navy', false),
    result: [`1 ${designed.variantId}`, `1 ${designed.variantId}`],
  },
  {
    name: 'a second design, made as a visitor',
    bag: [{ ...designed, custom: { c_fluidRecipeId: 'first' } }],
    open: designing('Navy', true),
    result: [`1 ${designed.variantId}`, `1 ${designed.variantId}`],
  },
  {
    name: 'a line to another store',
    bag: [{ ...polo, quantity: 2, storeId: MADISON }],
    // The route names the line to move by its variant; both units leave MADISON and end in one
    // line at SOHO.
    open: (phone) => pickingUp(phone, { isFromCart: true, pickUpListId: [polo.variantId] }),
    result: [`2 ${polo.variantId} at ${SOHO}`],
  },
  {
    name: 'a pick-up to delivery',
    bag: [{ ...polo, quantity: 2, storeId: MADISON, custom: { c_hasGiftBox: true } }],
    // Success is read from the bag itself: the line is no longer marked for pick-up. Its gift box
    // stays with it, so 2 polos are expected together with 2 boxes.
    async open(phone) {
      const buttons = await phone.open(() => useDeliveryMode(firstLine(phone)));
      return async () => {
        await settle(buttons.state().setItemToDelivery);
        return !firstLine(phone).bopis;
      };
    },
    result: [`2 ${polo.variantId}`, `2 ${samples.giftBox.variantId}`],
  },
];
