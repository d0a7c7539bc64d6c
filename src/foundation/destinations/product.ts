import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { Personalization } from '@/commerce/records/selection';
import type { PersonalizedProducts, WishlistOrigin } from '@/features/product/ProductPage/types';
import { path } from '@/foundation/utils/path';
import type { Destination } from './destination';

export interface PDPRouteData {
  title?: string;
  /** The category code as the opener knows it, which tells home goods before they have loaded. */
  category?: string;
  /** The variant of a shared link. It wins over `preselectedVariantID`. */
  deeplinkedProductId?: string;
  preselectedVariantID?: string;
  preselectedColorValue?: string;
  preselectedTamselFit?: string;
  /** Gift cards only. */
  preselectedPDPAmount?: string;
  addToBagFromWishlistMode?: WishlistOrigin;
  /** Home goods only: replace the bag line `editableCartItemID` instead of adding one. */
  editCartItemMode?: boolean;
  editableCartItemID?: string;
  /** Called as the back button closes the page. */
  navBackButtonHandler?: () => void;
  /** A monitoring action that the opener started; it ends when the screen first shows. */
  dynatraceAction?: { leaveAction(): void };
  productFindingMethod?: string;
  productWebCategory?: string;
  xSellType?: string;
  referrer?: string;
}

export const productPath = (id: string): string => path`/product/${id}`;

export const toProduct = (id: string, data?: PDPRouteData): Destination => [productPath(id), data];

export const toShopProduct = (id: string, data?: PDPRouteData): Destination => [
  `/shop${productPath(id)}`,
  data,
];

export interface MonogrammingRouteData {
  onApplyPersonalizeOptions: (options: Personalization, statuses: PersonalizedProducts) => void;
  personalizedProducts: PersonalizedProducts;
  productData: NormalizedProduct;
  selectedPersonalizeOptions?: Personalization;
  selectedVariants: ProductVariant[];
  isMultiSelectedVariantsProduct: boolean;
  isSheetingTemplate: boolean;
}

export const toMonogramming = (data: MonogrammingRouteData): Destination => ['/monogramming', data];

export interface ReviewsRouteData {
  /** Whose reviews are shown: the chosen variant's id, else the product's. */
  productId: string;
  reviewsCount?: number;
}

export const toReviews = (id: string, data: ReviewsRouteData): Destination => [
  `${productPath(id)}/reviews`,
  data,
];

export const toGiftCardBalance = (): Destination => ['/gift-balance'];
