/*
 * Builds the address that requests a back-in-stock e-mail, with the product, the variant and the
 * shopper's e-mail in its query. The colour is read from the variant first, because the picture is
 * looked up by it when the caller gives none.
 */
import { findColorImage } from '@/commerce/products/findColorImage';
import { getVariantOptionValue } from '@/commerce/products/variants';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { env } from '@/framework/env/env';

const PRODUCT_PAGE_PATH = '/on/demandware.store/Sites-VevozaDurodu_US-Site/en_US/Product-Show';

/**
 * The order is a preference: pictures are joined in this order before the search, so an alternate
 * view in the right colour comes ahead of a lifestyle one.
 */
const VIEW_TYPES = [
  ProductImageGroupsType.ALTERNATE1,
  ProductImageGroupsType.ALTERNATE2,
  ProductImageGroupsType.ALTERNATE3,
  ProductImageGroupsType.ALTERNATE4,
  ProductImageGroupsType.ALTERNATE5,
  ProductImageGroupsType.ALTERNATE6,
  ProductImageGroupsType.ALTERNATE10,
  ProductImageGroupsType.LIFESTYLE,
];

function getProductImageURI({ imageGroups }: NormalizedProduct, color: string, colorOptionId: string) {
  const images = VIEW_TYPES.flatMap((viewType) => imageGroups?.[viewType] ?? []);
  return findColorImage(images, color, colorOptionId)?.uri;
}

/**
 * A missing value becomes empty text; `encodeURIComponent` alone would write the word "undefined".
 */
const encode = (value?: string) => encodeURIComponent(value ?? '');

/** The storefront address that signs a shopper up for a back-in-stock e-mail. */
export function getNotifyMeURL(
  email: string,
  product: NormalizedProduct,
  variant: ProductVariant,
  colorOptionId: string = OptionIDs.colorname,
  imageUrl?: string,
): string {
  const color = getVariantOptionValue(variant, colorOptionId) ?? '';
  // Home goods put their category before the id, as in "home-rugs-primarysize".
  const size = (id: OptionIDs) => variant.optionValues.find(({ name }) => name.includes(id))?.value;
  // The join below escapes nothing, so values are encoded here: "a+b&c" becomes "a%2Bb%26c" and
  // cannot start a parameter of its own.
  const query = Object.entries({
    prodname: encode(product.title),
    brandname: encode(product.brand),
    productprice: encode(variant.price?.value.toString()),
    productimage: encode(imageUrl || getProductImageURI(product, color, colorOptionId)),
    producturl: encodeURI(`${PRODUCT_PAGE_PATH}?pid=${variant.id}`),
    productstyleid: variant.id,
    productcolor: encode(color),
    productsize: encode(size(OptionIDs.primarysize)),
    sizeSltdSecondry: encode(size(OptionIDs.secondarysize)),
    mymail: encode(email),
  })
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
  return `${env.app.dataSource.apiConfig.orderUrl}/en_US/Product-TriggerEmailForNotify?${query}`;
}
