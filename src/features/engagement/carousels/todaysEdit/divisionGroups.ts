/*
 * Sorts recommended products into divisions and turns one division's products into carousel
 * slides. getDivisionGroups decides which divisions appear and in what order; getSlides then takes
 * one of its groups and passes each product through toSlide, which may leave it out.
 */
import { getPreselectedColor } from '@/commerce/products/cardImages';
import { getColorImage } from '@/commerce/products/getColorImage';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import { DIVISION_QUESTION_CHOICE_SLUG_KIDS } from '@/features/styleQuiz/conversation/slugs';
import { ProductTamselDivision } from '@/foundation/constants/product';
import { keys, string } from '@/foundation/i18n/i18n';

const { WOMEN, MEN, CHILDREN, HOME } = ProductTamselDivision;

export interface DivisionGroup {
  division: string;
  products: NormalizedProduct[];
}

/**
 * Gives the quiz's slug for a division. The children's division has a constant of its own, since
 * its slug is not taken from its name.
 */
const answerFor = (division: string) =>
  division === CHILDREN ? DIVISION_QUESTION_CHOICE_SLUG_KIDS : division.toLowerCase();

/**
 * Returns a list so that flatMap can drop a product without a picture: three products, one of them
 * lacking an image, give two slides.
 */
function toSlide(product: NormalizedProduct): CarouselItem[] {
  const productColorValue = getPreselectedColor(product);
  const image = getColorImage(product, productColorValue);
  if (!image?.uri) return [];
  return [
    {
      private_type: 'ImageWithOverlay',
      source: { uri: image.uri },
      resizeMode: 'cover',
      id: product.id,
      key: product.handle,
      name: product.title,
      productColorValue,
      productVariantId: product.type?.variant ? product.id : undefined,
      c_CategoryCode: product.c_CategoryCode,
      accessibilityLabel: string(keys.accessibilityLabels.carouselProductCard),
    },
  ];
}

export const getSlides = ({ products }: DivisionGroup): CarouselItem[] => products.flatMap(toSlide);

/** The products by division. A shopper who has answered with divisions sees only those. */
export function getDivisionGroups(products: NormalizedProduct[], answered: string[] = []): DivisionGroup[] {
  // This list sets the order of the tabs, whatever the order of the answers or products. A product
  // of any other division is left out.
  return [WOMEN, MEN, CHILDREN, HOME]
    .filter((division) => answered.length === 0 || answered.includes(answerFor(division)))
    .map((division) => ({
      division,
      products: products.filter(({ c_TamselDivision }) => c_TamselDivision === division),
    }))
    .filter((group) => group.products.length > 0);
}
