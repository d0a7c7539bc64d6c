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
  slides: CarouselItem[];
}

const answerFor = (division: string) =>
  division === CHILDREN ? DIVISION_QUESTION_CHOICE_SLUG_KIDS : division.toLowerCase();

function toSlides(product: NormalizedProduct): CarouselItem[] {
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

/** The products as slides, by division. A shopper who has answered with divisions sees only those. */
export function getDivisionGroups(products: NormalizedProduct[], answered: string[] = []): DivisionGroup[] {
  return [WOMEN, MEN, CHILDREN, HOME]
    .filter((division) => answered.length === 0 || answered.includes(answerFor(division)))
    .flatMap((division) => {
      const ofDivision = products.filter(({ c_TamselDivision }) => c_TamselDivision === division);
      return ofDivision.length > 0 ? { division, slides: ofDivision.flatMap(toSlides) } : [];
    });
}
