import type { CartItem } from '@/commerce/records/cart';
import type { WishlistOrigin } from '@/features/product/ProductPage/types';

/** What an opener may hand to "/product/<id>". */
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
  cartItem?: CartItem;
  /** Called by the back button in place of leaving the screen. */
  navBackButtonHandler?: () => void;
  /** A monitoring action that the opener started; it ends when the screen first shows. */
  dynatraceAction?: { leaveAction(): void };
  productFindingMethod?: string;
  productWebCategory?: string;
  xSellType?: string;
  referrer?: string;
}
