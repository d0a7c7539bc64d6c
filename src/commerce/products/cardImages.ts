import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { VIRTUAL_GIFT_CARD_MASTER_ID } from '@/foundation/constants/commerce';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { findColorImage } from './findColorImage';
import { findOption } from './options';

const { ALTERNATE10, LIFESTYLE, LARGE } = ProductImageGroupsType;

/** A set is shown as its first product. */
const cardProduct = (product: NormalizedProduct) => product.setProducts?.[0] ?? product;

function firstGroupImage({ imageGroups }: NormalizedProduct): ProductImage | undefined {
  const viewTypes = getBrandObject<string[]>({
    vevozadurodu: [ALTERNATE10, LIFESTYLE, LARGE],
    tamsel: [LIFESTYLE, LARGE],
  });
  return viewTypes.map((viewType) => imageGroups?.[viewType]?.[0]).find(Boolean);
}

/** The picture on a product card. The source has no address when the product has no picture. */
export function getProductCardImage(
  product: NormalizedProduct,
  virtualGiftCardUri?: string,
  giftCardUri?: string,
): Partial<ProductImage> {
  const isVirtualGiftCard = product.c_isVirtualGiftCard || product.master?.id === VIRTUAL_GIFT_CARD_MASTER_ID;
  if (isVirtualGiftCard && virtualGiftCardUri) return { uri: virtualGiftCardUri };
  if (product.c_isGiftCardProduct && giftCardUri) return { uri: giftCardUri };
  return { ...(cardProduct(product).images[0] ?? firstGroupImage(product)) };
}

/** A variant's picture in its own colour. No other colour stands in for it. */
export const findOwnColorImage = ({ imageGroups, c_colorname }: NormalizedProduct, viewType: string) =>
  c_colorname ? findColorImage(imageGroups?.[viewType], c_colorname) : undefined;

/** The colour that a card starts with. A listing names colours without their blanks. */
export function getPreselectedColor(product: NormalizedProduct, listedColor?: string): string | undefined {
  const { options, preselectedColor } = cardProduct(product);
  if (!listedColor) return preselectedColor;
  const colors = findOption(options, OptionIDs.colorname)?.values;
  return colors?.find(({ value }) => value.replace(/\s/g, '') === listedColor)?.value ?? preselectedColor;
}
