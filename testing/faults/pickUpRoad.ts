/*
 * Has a guest search for stores, add a polo for pick-up, switch the line to delivery and back,
 * move it to another store and pay by card. A search leaves its stores in a variable from which
 * the later pick-up steps choose, so a search must have succeeded before them. The shop's basket
 * tells through the line's storeId where the polo is collected. Checkout is shorter than on the
 * polo road: it asks for an email and saves the delivery step without choosing a shipping method.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedStore } from '@/commerce/records/store';
import { useDeliveryMode } from '@/features/bag/CartItem/useDeliveryMode';
import { addVariantToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import { usePickUp } from '@/features/stores/finder/usePickUp';
import { useStoreSearch } from '@/features/stores/finder/useStoreSearch';
import type { FindStoreRouteData } from '@/features/stores/types';
import { sampleStores, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { useBagLoading } from '@/screens/Cart/useBagLoading';
import { useCheckoutDelivery } from '@/screens/Checkout/delivery/useCheckoutDelivery';
import { CheckoutSteps } from '@/screens/Checkout/types';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import { getCartItems } from '@/state/selectors/cart';
import { sandbox } from '@/testing/sandbox';
import type { OpenScreen, Phone } from './Phone';
import { launch, payingByCard, type Road, type Step, succeeds, useCheckout } from './poloRoad';
import { settle } from './settle';

const { variantId, id: productId } = samples.polo;
const FIRST_STORE = sampleStores.alsoStocked;
const LAST_STORE = sampleStores.stocked;

/**
 * Looks at the first line only, as this road buys a single variant. A line without a store is one
 * to be delivered, so the switch to delivery is checked with undefined.
 */
const isPickedUpAt = (storeId?: string) => sandbox().shop.readBasket()?.lines[0]?.storeId === storeId;

function choosingAStore(phone: Phone): Step[] {
  const line = () => getCartItems(phone.store.getState())[0];
  // The stores of the last search that succeeded; pickUpAt finds its store here by id.
  let found: NormalizedStore[] = [];
  // Empty until the add step is prepared, then carries the addToCart that the store finder calls.
  let productPage: FindStoreRouteData = {};

  // The caller picks the kind of search. Opening the finder, waiting and judging the result are
  // the same for both.
  async function search(start: (finder: ReturnType<typeof useStoreSearch>) => unknown) {
    const finder = await phone.open(() => useStoreSearch(true, { productVariantId: variantId }));
    await settle(() => start(finder.state()));
    const { search, isLoading } = finder.state();
    const findResult = search?.read.data;
    const hasFailed = Boolean(search?.read.error);
    // A failure must pass neither for an empty result nor for an empty shelf.
    if (!hasFailed) expect(findResult?.[0]).toMatchObject({ id: FIRST_STORE, product: { available: true } });
    // A failed search leaves the earlier stores in place.
    found = findResult ?? found;
    return { showsSuccess: !hasFailed, isLoading };
  }

  async function pickUpAt(storeId: string, route: FindStoreRouteData) {
    const choice = () => preferredStoreSelector(phone.store.getState());
    // Noted before the press, so that a failure can be shown to have left the preferred store
    // alone.
    const before = choice();
    const finder = await phone.open(() => usePickUp(route));
    const store = found.find(({ id }) => id === storeId);
    await settle(() => finder.state().handleProceed(store));
    // The finder ends differently by where it was opened: from the cart it goes back, and from a
    // product page it shows the added line.
    const showsSuccess = route.isFromCart ? finder.hasGoneBack() : Boolean(finder.state().addedLine);
    if (!showsSuccess) expect(choice()).toEqual(before);
    return { showsSuccess };
  }

  // The storeId is not handed to the button; it only tells which result to expect. Without one the
  // line must have lost its bopis data, and with one it must have it.
  async function switchLine(action: 'setItemToDelivery' | 'setItemToPickup', storeId?: string) {
    const item = line();
    if (!item) throw new Error('The bag is empty.');
    const buttons = await phone.open(() => useDeliveryMode(item));
    await settle(buttons.state()[action]);
    const { isSwitchingToDelivery, isSwitchingToPickUp } = buttons.state();
    return {
      showsSuccess: Boolean(line()?.bopis) === Boolean(storeId),
      isLoading: isSwitchingToDelivery || isSwitchingToPickUp,
    };
  }

  async function openProductPage() {
    const product = await settle(() => commerceDataSource.fetchProduct(productId));
    const item = product.variants?.find(({ id }) => id === variantId);
    if (!item) throw new Error('The product page lacks the variant.');
    const page = {
      originalProduct: product,
      selectedProduct: product,
      personalizedProducts: {},
      variantsFullData: {},
    };
    productPage = {
      // The finder passes three arguments, of which only the store matters here. It reaches
      // addVariantToBag, so the line is created with its store.
      addToCart: (_update, _notify, storeId) => addVariantToBag(phone.store, page, item, storeId),
    };
  }

  return [
    {
      name: 'stores by zip code',
      // This road has no start step of its own, so the app is launched here, where nothing is
      // broken.
      prepare: () => launch(phone),
      take: () =>
        search((finder) => finder.handleSearchStore({ address: sampleZipCodes.withStores, radius: '30' })),
    },
    { name: 'stores by position', take: () => search((finder) => finder.handleLocationSearch('30')) },
    {
      name: 'add for pick-up',
      prepare: openProductPage,
      take: () => pickUpAt(FIRST_STORE, productPage),
      tookEffect: () => isPickedUpAt(FIRST_STORE),
    },
    {
      name: 'line to delivery',
      take: () => switchLine('setItemToDelivery'),
      tookEffect: () => isPickedUpAt(undefined),
    },
    {
      name: 'line to pick-up',
      take: () => switchLine('setItemToPickup', FIRST_STORE),
      tookEffect: () => isPickedUpAt(FIRST_STORE),
    },
    {
      name: 'another store',
      // Coming from the cart, the finder changes the line that is there instead of adding another.
      take: () => pickUpAt(LAST_STORE, { isFromCart: true }),
      tookEffect: () => isPickedUpAt(LAST_STORE),
    },
    {
      name: 'bag',
      async take() {
        phone.closeScreens();
        const bag = (await phone.open(() => useBagLoading('/cart'))).state();
        return { showsSuccess: !bag.hasFailed, isLoading: bag.isBusy || bag.arePaymentsLoading };
      },
      // The bag step changes nothing itself; loading the bag must leave the line at the last
      // store.
      tookEffect: () => isPickedUpAt(LAST_STORE),
    },
  ];
}

function checkingOut(phone: Phone): Step[] {
  let checkout: OpenScreen<ReturnType<typeof useCheckout>> | undefined;

  return [
    {
      name: 'contact for pick-up',
      isInCheckout: true,
      async take() {
        // Opened once and kept, so a second try and the delivery step go on in the same checkout
        // with whatever a failure left there.
        checkout ??= await phone.open(useCheckout);
        const { actions } = checkout.state();
        return { showsSuccess: await succeeds(() => actions.handleSetCustomerInfo('guest@example.com')) };
      },
      tookEffect: () => Boolean(sandbox().shop.readBasket()?.email),
    },
    {
      name: 'pick-up as delivery',
      isInCheckout: true,
      isSpared: true,
      async take() {
        if (!checkout) throw new Error('Checkout is not open.');
        const { state } = checkout;
        // Delivery is loaded again only after a failure, and before the delivery step opens, as
        // that step is built from this state.
        if (state().delivery.hasFailed) await settle(() => state().delivery.loadAgain());
        const step = await phone.open(() => useCheckoutDelivery(state()));
        // Saving is pressed only where the screen offers it, so the step also gets through when
        // there is nothing left to save.
        if (step.state().offersSave) await settle(step.state().onSaveDelivery);
        return {
          showsSuccess: state().currentStep === CheckoutSteps.third,
          isLoading: state().delivery.isLoading,
        };
      },
    },
    payingByCard(phone),
  ];
}

/** A guest adds a polo for pick-up, has it delivered, thinks again, changes the store and pays by card. */
export const pickUpRoad: Road = {
  createSteps: (phone) => [...choosingAStore(phone), ...checkingOut(phone)],
  order: { basket: { pickUpStoreId: LAST_STORE, lines: [{ variantId, quantity: 1, storeId: LAST_STORE }] } },
};
