import type { Product } from '@/sandbox/catalogue/types';
import { productImageUrl } from '@/sandbox/images/imageUrl';
import type { CustomAttributes, Line } from '@/sandbox/shop/types';

export const LETTERING_PRICE = 15;

export interface Design {
  colour: string;
  /** The words on the product, which only the storefront's own designer offers. */
  lettering: string;
}

export const isPartnerDesigned = ({ custom }: Product) => custom.c_isUnMadeProduct === true;

export const isDesigned = (product: Product) =>
  product.custom.c_isCYOProduct === true || isPartnerDesigned(product);

/** A design's id spells it out, so the shop has none to keep. */
const idOf = ({ colour, lettering }: Design) => Buffer.from(`${colour}/${lettering}`).toString('base64url');

/** The saved design of this id; without one, where a new design starts. */
export function readDesign(product: Product, id = ''): Design {
  const [colour, lettering = ''] = Buffer.from(id, 'base64url').toString().split('/');
  return { colour: colour || (product.colours[0]?.name ?? ''), lettering };
}

/** Why the design cannot be made, if it cannot. */
export function findFlaw(product: Product, { colour, lettering }: Design): string | undefined {
  if (!product.colours.some(({ name }) => name === colour)) return 'Please choose a color.';
  return /^[a-z]{0,8}$/i.test(lettering) ? undefined : 'We can embroider up to eight letters, from A to Z.';
}

/** The picture of a line that the shopper designed. */
export function designPicture({ custom }: Line): string | undefined {
  const picture = custom.c_unmadeImageURL ?? custom.c_fluidImageURL;
  return picture ? String(picture) : undefined;
}

/** What a basket line keeps of a design. */
export function designAttributes(origin: string, product: Product, design: Design): CustomAttributes {
  const picture = productImageUrl(origin, product, design.colour);
  if (isPartnerDesigned(product)) {
    return { c_unmadeRecipeId: idOf(design), c_unmadeImageURL: picture, c_unmadeColorValue: design.colour };
  }
  return {
    c_fluidRecipeId: idOf(design),
    c_cyoProductId: product.id,
    c_fluidImageURL: picture,
    c_gcPrice: design.lettering ? LETTERING_PRICE : 0,
  };
}
