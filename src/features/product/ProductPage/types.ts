import type { ScrollViewProps } from 'react-native';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant, OptionErrors, SelectedOptions } from '@/commerce/records/selection';

export type HeroLayout = 'horizontal' | 'vertical';

/** The wish-list item that a page was opened for. It leaves the list once the product is in the bag. */
export interface WishlistOrigin {
  listId?: string;
  listItemId?: string;
}

/** What the product screen and the overlay tell the page, beside the product. */
export interface ProductPageOptions {
  componentId: string;
  preselectedColorValue?: string;
  preselectedTamselFit?: string;
  preselectedPDPAmount?: string;
  productFindingMethod?: string;
  addToBagFromWishlistMode?: WishlistOrigin;
  /** Home goods only: a press replaces the bag line `editableCartItemID`. */
  editCartItemMode?: boolean;
  editableCartItemID?: string;
  pdpHeroCarouseLayout?: HeroLayout;
  /** The image group that leads the hero. */
  heroCarouselPrioritizeImageType?: string;
  fromAnimatedScreen?: boolean;
  imageHeight?: number;
  onImagesLoaded?: () => void;
}

export interface PDPComponentProps extends ProductPageOptions {
  /** A plain product, a master with variants, or a set. */
  originalProduct: NormalizedProduct;
  preselectedVariantID?: string;
  isVirtualGiftCard?: boolean;
  requestedInvalidZipCode: string;
  onRefreshOriginalProduct: (variantId?: string) => Promise<unknown>;
  onScrollEvent: ScrollViewProps['onScroll'];
}

/** Variant id to whether that variant is to carry the monogram. */
export type PersonalizedProducts = Record<string, boolean>;

/** What the shopper has chosen on the page, with the variants that it names. */
export interface Selection {
  /** The loaded product itself, or the chosen member of its set. */
  selectedProduct: NormalizedProduct;
  /** Absent for a product without options. */
  selectedOptions?: SelectedOptions;
  selectedVariant?: ProductVariant;
  /** Towels and sheeting: the variants of the chosen colour, with their quantities. */
  multiSelectedVariants: MultiSelectedVariant[];
  isTowelsTemplate: boolean;
  isSheetingTemplate: boolean;
  /** What is still to be chosen. */
  optionSelectionError?: OptionErrors;
  personalizedProducts: PersonalizedProducts;
}

/** A selection of which only the product is sure to be there. */
export type BasicSelection = Pick<Selection, 'selectedProduct'> & Partial<Selection>;
