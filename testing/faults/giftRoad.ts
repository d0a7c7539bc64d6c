/*
 * Buys two gift cards, a monogrammed shirt and homeware as a guest, through the hooks that the
 * screens use, and states the order the shop must hold afterwards. A page step loads a product
 * into a variable that the add steps after it read, so the gift cards must follow their page and
 * the shirt its own. Start and checkout are marked as spared, which leaves the shopping in between
 * as the part to break.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import type { GiftCartEnum } from '@/features/product/AmountPage/amountRules';
import { useAmountPage } from '@/features/product/AmountPage/useAmountPage';
import { addVariantToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import { useInitPDP } from '@/features/product/ProductPage/page/useInitPDP';
import { doNothing } from '@/foundation/utils/noop';
import { samples } from '@/sandbox/catalogue/samples';
import { getCartItems } from '@/state/selectors/cart';
import { sandbox } from '@/testing/sandbox';
import { homewareLines, homewareSteps } from './homewareSteps';
import type { Phone } from './Phone';
import { checkingOut, type Road, type Step, spared, starting, succeeds } from './poloRoad';
import { settle } from './settle';

const { giftCard, virtualGiftCard, customGiftCard, monogram } = samples;

/**
 * Typed into the form as the text "135" and expected in both gift card lines as the number 135.
 */
const AMOUNT = 135;
const RECIPIENT = {
  c_message: '',
  c_recipientName: 'Ada',
  c_recipientEmail: 'ada@example.com',
  c_recipientEmailConfirm: 'ada@example.com',
  c_recipientSenderName: 'Maya',
};
const MONOGRAM = { OMS_TC1: 'C3822', OMS_PL1: 'CUFF', OMS_CT1: 'SCR2', c_productIntitials: 'ML' };

function shopping(phone: Phone): Step[] {
  // Holds the product of the latest page step, so opening the shirt page replaces the gift card
  // page's product.
  let product: NormalizedProduct | undefined;

  function shownProduct() {
    if (!product) throw new Error('No product page is open.');
    return product;
  }

  const opening = (name: string, id: string): Step => ({
    name,
    async take() {
      const { originalProduct, read } = (await phone.open(() => useInitPDP(id))).state();
      product = originalProduct;
      return { showsSuccess: Boolean(product), isLoading: !product && !read.error };
    },
  });

  // The quantity must be exactly 1. An add that reached the shop, was taken for a failure and then
  // ran again would leave 2 and not pass.
  const adding = (variantId: string) => ({
    tookEffect: () => sandbox().shop.readBasket()?.quantities[variantId] === 1,
    showsInBag: () => getCartItems(phone.store.getState()).some(({ productId }) => productId === variantId),
  });

  async function addCard(kind: GiftCartEnum) {
    const page = { originalProduct: shownProduct(), isVirtualGiftCard: kind === 'virtual' };
    const { state, openedPaths } = await phone.open(() => useAmountPage(page, doNothing));
    await settle(() => state().choice.handleType(String(AMOUNT)));
    await settle(() => void state().gift.form.setValues(RECIPIENT));
    await settle(() => state().handleAddToBagPress());

    const showsSuccess = openedPaths().includes('/cart');
    // An error shows exactly when the cart did not open, so neither a silent failure nor an error
    // beside a success gets through.
    expect(Boolean(state().pageError)).toBe(!showsSuccess);
    return { showsSuccess, isLoading: state().isAddingToCart };
  }

  async function addMonogrammedShirt() {
    const shirt = shownProduct();
    const variant = shirt.variants.find(({ id }) => id === monogram.variantId);
    if (!variant) throw new Error('The product page lacks the variant.');
    const page = {
      originalProduct: shirt,
      selectedProduct: shirt,
      personalizedProducts: { [variant.id]: true },
      selectedPersonalizeOptions: MONOGRAM,
      variantsFullData: {},
    };
    return { showsSuccess: await succeeds(() => addVariantToBag(phone.store, page, variant)) };
  }

  return [
    opening('gift card page', giftCard.id),
    { name: 'e-gift card', take: () => addCard('virtual'), ...adding(virtualGiftCard.variantId) },
    { name: 'card by mail', take: () => addCard('traditional'), ...adding(customGiftCard.variantId) },
    opening('shirt page', monogram.id),
    { name: 'monogram', take: addMonogrammedShirt, ...adding(monogram.variantId) },
  ];
}

/** A guest buys a gift card of each kind, a monogrammed shirt, towels and a lamp. */
export const giftRoad: Road = {
  createSteps: (phone) => [
    spared(starting(phone)),
    ...shopping(phone),
    ...homewareSteps(phone),
    ...checkingOut(phone).map(spared),
  ],
  order: {
    basket: {
      lines: [
        { variantId: virtualGiftCard.variantId, quantity: 1, custom: { c_gcPrice: AMOUNT, c_giftTo: 'Ada' } },
        { variantId: customGiftCard.variantId, quantity: 1, custom: { c_customPGCPrice: AMOUNT } },
        { variantId: monogram.variantId, quantity: 1, custom: { c_productIntitials: 'ML' } },
        ...homewareLines,
      ],
    },
  },
};
