import type { NormalizedProduct } from '@/commerce/records/product';
import type { HeroLayout } from '@/features/product/ProductPage/types';
import type { StoryRouteData } from '@/foundation/destinations/stories';

/** What the product page should preselect and report. */
interface PreselectedProductData {
  variantId?: string;
  colorValue?: string;
  tamselFit?: string;
  imageSceneGroupType?: string;
  productFindingMethod?: string;
  xSellType?: string;
}

interface ImageDims {
  width: number;
  height: number;
}

/** The picture that flies from where it lies to the top of the screen. */
export interface PressedImage {
  image: { uri: string };
  /** The width must not be 0. */
  imageDims: ImageDims;
  /** The picture's top-left corner in window coordinates. */
  imagePosition: { x: number; y: number };
  item?: Pick<NormalizedProduct, 'c_CategoryCode'>;
}

export interface ProductOpening extends PressedImage {
  productId: string;
  preselectedProductData?: PreselectedProductData;
}

export interface StoryOpening extends PressedImage {
  /** The path that the story would have as a screen of its own. */
  storyPath: string;
  routeData: StoryRouteData;
}

export type Opening = ProductOpening | StoryOpening;

export interface AnimatedPDPProps {
  /** The host screen's. */
  componentId: string;
  externalProductId: string;
  preselectedProductData?: PreselectedProductData;
  /** The page is drawn only from then on. */
  imageAnimationEnds: boolean;
  /** The height at which the flown picture came to rest. */
  imageHeight: number;
  pdpHeroCarouseLayout: HeroLayout;
  /** The hero has its own pictures, so the flown one can go. */
  onImagesLoaded: () => void;
  onCloseScreen: () => void;
  /** Moves the whole overlay sideways; at once without a duration. */
  onSetScreenGlobalPositionX: (x: number, duration?: number) => void;
}
