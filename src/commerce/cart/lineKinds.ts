import { findKey } from 'es-toolkit/object/findKey';
import type { CartItem } from '@/commerce/records/cart';
import { isGiftWrapItem } from './giftWrap';

interface KindRules {
  /** How its flags or attributes tell a line of this kind. */
  fits: (line: CartItem) => boolean | undefined;
  /** Which of the stepper's buttons change its quantity. One more of a monogram is chosen on its product's page. */
  stepper: 'both' | 'minus' | 'none';
  /** Product and quantity say it all, as for the wishlist and the product's page: no amount, monogram or design is lost. */
  isPlain: boolean;
  /** The product goes by e-mail or not at all, so it needs no address. */
  isIntangible: boolean;
}

/** A line knows its design also while its product cannot be read. A monogram may have a picture, too. */
const isDesign = (line: CartItem) =>
  Boolean(
    line.isCustomizable ||
      line.c_cyoProductId ||
      line.c_fluidRecipeId ||
      line.c_unmadeRecipeId ||
      (!line.c_isMonogramProduct && (line.c_fluidImageURL || line.c_unmadeImageURL)),
  );

/** All kinds of bag lines. A line is of the first that fits. */
const LINE_KINDS = {
  giftBoxes: { fits: isGiftWrapItem, stepper: 'none', isPlain: false, isIntangible: false },
  eGiftCard: {
    fits: (line) => line.c_isVirtualGiftCard,
    stepper: 'none',
    isPlain: false,
    isIntangible: true,
  },
  donation: { fits: (line) => line.c_isDonationProduct, stepper: 'none', isPlain: false, isIntangible: true },
  giftCard: {
    fits: (line) => line.c_isGiftCardProduct,
    stepper: 'none',
    isPlain: false,
    isIntangible: false,
  },
  design: { fits: isDesign, stepper: 'none', isPlain: false, isIntangible: false },
  monogram: {
    fits: (line) => line.c_isMonogramProduct,
    stepper: 'minus',
    isPlain: false,
    isIntangible: false,
  },
  product: { fits: () => true, stepper: 'both', isPlain: true, isIntangible: false },
} satisfies Record<string, KindRules>;

type LineKind = keyof typeof LINE_KINDS;

export const kindOf = (line: CartItem) => findKey(LINE_KINDS, ({ fits }) => Boolean(fits(line))) as LineKind;

export const rulesOf = (line: CartItem): KindRules => LINE_KINDS[kindOf(line)];
