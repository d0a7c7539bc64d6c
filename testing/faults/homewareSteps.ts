/*
 * Adds towels and a lamp to the bag, swaps the lamp for another finish, and states the lines that
 * must result. Products are loaded in prepare and used in take, through variables that the steps
 * of one call share. The second lamp step edits the line that the first has added, so their order
 * is fixed. Whether a change arrived is read from the sandbox shop, and whether the shopper sees
 * it from the phone's store.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useHomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import { useHomeAddToBag } from '@/features/product/HomeGoods/useHomeAddToBag';
import { addQuantitiesToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { usePDPFrame } from '@/features/product/ProductPage/usePDPFrame';
import { doNothing } from '@/foundation/utils/noop';
import { samples } from '@/sandbox/catalogue/samples';
import { getCartItems } from '@/state/selectors/cart';
import { sandbox } from '@/testing/sandbox';
import type { OpenScreen, Phone } from './Phone';
import { type Step, succeeds } from './poloRoad';
import { settle } from './settle';

const { lamp, towel } = samples;
const NICKEL_LAMP = '100040201';
/**
 * Variant ids with the quantity of each. The add, the check at the shop and the expected lines all
 * draw on it.
 */
const TOWELS: Record<string, number> = { [towel.variantId]: 2, '100030102': 4 };

function useLampPage(props: PDPComponentProps) {
  const selection = useHomeSelection(props);
  const page = usePDPFrame(props, selection, {});
  return useHomeAddToBag(page, selection, { openModal: doNothing, closeModal: doNothing });
}

/** Towels are added in two sizes, and a lamp is changed for one in another finish. */
export function homewareSteps(phone: Phone): Step[] {
  const shownLines = () => getCartItems(phone.store.getState());
  const findLine = (variantId: string) => shownLines().find(({ productId }) => productId === variantId);
  const quantityAtShop = (variantId: string) => sandbox().shop.readBasket()?.quantities[variantId];
  let product: NormalizedProduct | undefined;
  // Replaced whenever a lamp page opens, so a press acts on the newest page.
  let lampPage: OpenScreen<ReturnType<typeof useLampPage>> | undefined;

  async function openLamp(props: Partial<PDPComponentProps>) {
    const originalProduct = await settle(() => commerceDataSource.fetchProduct(lamp.id));
    const route = { componentId: 'lamp', requestedInvalidZipCode: '', onScrollEvent: undefined };
    const page = { ...route, ...props, originalProduct, onRefreshOriginalProduct: async () => undefined };
    lampPage = await phone.open(() => useLampPage(page));
  }

  // Returns the press instead of doing it, because lampPage is still unset while the list of steps
  // is built.
  const pressButton = (updatesLine: boolean) => async () => ({
    showsSuccess: await succeeds(async () => lampPage?.state().onClickCta(updatesLine, false)),
    isLoading: lampPage?.state().isAddingToCart,
  });

  return [
    {
      name: 'towels',
      prepare: async () => {
        product = await settle(() => commerceDataSource.fetchProduct(towel.id));
      },
      async take() {
        if (!product) throw new Error('The towels have not loaded.');
        const page = {
          originalProduct: product,
          selectedProduct: product,
          personalizedProducts: {},
          variantsFullData: {},
        };
        // After a failure the shopper sees which of them are in the bag.
        const missing = product.variants
          .filter(({ id }) => TOWELS[id] && !findLine(id))
          .map((variant) => ({ ...variant, quantity: TOWELS[variant.id] }));
        // If the first size is already in the bag, only 100030102 is sent again, with its quantity
        // of 4.
        return { showsSuccess: await succeeds(() => addQuantitiesToBag(phone.store, page, missing)) };
      },
      tookEffect: () => Object.entries(TOWELS).every(([id, quantity]) => quantityAtShop(id) === quantity),
      showsInBag: () => Object.keys(TOWELS).every(findLine),
    },
    {
      name: 'lamp',
      prepare: () => openLamp({ preselectedVariantID: lamp.variantId }),
      take: pressButton(false),
      tookEffect: () => quantityAtShop(lamp.variantId) === 1,
      showsInBag: () => Boolean(findLine(lamp.variantId)),
    },
    {
      name: 'lamp in another finish',
      // The item id is looked up when the step is prepared, since the first lamp has no line yet
      // when the steps are created.
      prepare: () =>
        openLamp({
          preselectedVariantID: NICKEL_LAMP,
          editCartItemMode: true,
          editableCartItemID: findLine(lamp.variantId)?.itemId,
        }),
      take: pressButton(true),
      // A bag with both lamps fails. A missing quantity and 0 both count as gone.
      tookEffect: () => quantityAtShop(NICKEL_LAMP) === 1 && !quantityAtShop(lamp.variantId),
    },
  ];
}

/**
 * The lamp in its first finish is absent, as the last step has swapped it out.
 */
export const homewareLines = [
  ...Object.entries(TOWELS).map(([variantId, quantity]) => ({ variantId, quantity })),
  { variantId: NICKEL_LAMP, quantity: 1 },
];
