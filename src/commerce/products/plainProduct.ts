import type { NormalizedProduct } from '@/commerce/records/product';

/** What a product is where its data source says nothing more, so that screens need no special case for it. */
export const PLAIN_PRODUCT = {
  priceType: 'basic',
  backorderable: false,
  links: [],
  promotions: [],
  description: '',
  short_description: '',
  page_description: '',
  page_title: '',
  isCustomHomePDP: false,
  isHomeRugs: false,
  isHomeLighting: false,
  isHomeFurniture: false,
  c_ProductSet: false,
  c_whiteGloveRequired: false,
  c_giftwrappable: false,
  c_displaySDDBlock: false,
  c_openSDDZipModal: false,
} satisfies Partial<NormalizedProduct>;
