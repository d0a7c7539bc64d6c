import type { Product } from '@/sandbox/catalogue/types';
import { BRANDS, makeProduct, type ProductPlan } from './makeProduct';

const TOWEL_PRICES: Record<string, number> = {
  'Wash Towel': 14,
  'Hand Towel': 24,
  'Bath Towel': 45,
  'Bath Sheet': 75,
};
const SHEET_PRICES: Record<string, number> = { Twin: 95, Queen: 135, King: 165 };
const RUG_PRICES: Record<string, number> = { '5 x 8': 1295, '8 x 10': 2495, '9 x 12': 3295 };

const homeware = (categoryId: string, productClass: string) => ({
  division: 'Home' as const,
  brand: BRANDS.home,
  categoryIds: [categoryId],
  productClass,
});

const bulky = (dimensions: string, custom: Record<string, unknown> = {}) => ({
  kind: 'homeGood' as const,
  local: false,
  giftWrappable: false,
  custom: {
    c_dimensionData: JSON.stringify([{ key: 'Overall Dimensions', imperial: dimensions }]),
    c_shippingReturnsOverrideAssetID: 'pdp-shipping-returns-home',
    ...custom,
  },
});

const towels: ProductPlan = {
  ...homeware('home-towels', 'Towels'),
  id: '100030',
  kind: 'towel',
  name: 'The Estate Towel Collection',
  garment: 'towel',
  fabric: 'Turkish Cotton',
  colours: ['Navy', 'White', 'Sage', 'Oatmeal'],
  sizes: Object.keys(TOWEL_PRICES),
  listPrice: ({ size }) => TOWEL_PRICES[size] ?? 0,
  stock: ({ colour, size }) => (colour === 'Sage' && size === 'Bath Sheet' ? 0 : undefined),
  custom: { c_isTowelProduct: true },
};

const sheeting: ProductPlan = {
  ...homeware('home-bedding', 'Bedding'),
  id: '100031',
  kind: 'sheeting',
  name: 'The Percale Sheeting Collection',
  garment: 'bedding',
  fabric: 'Ticking-Stripe',
  colours: ['Sky Blue', 'Oatmeal'],
  sizes: Object.keys(SHEET_PRICES),
  secondSizes: ['Fitted', 'Flat', 'Pillowcases'],
  attributeNames: [
    ['colorname', 'Color'],
    ['primarysize', 'Size'],
    ['secondarysize', 'Piece'],
  ],
  listPrice: ({ size, secondSize }) => (SHEET_PRICES[size] ?? 0) - (secondSize === 'Pillowcases' ? 50 : 0),
  stock: ({ size, secondSize }) => (size === 'Twin' && secondSize === 'Flat' ? 0 : undefined),
  custom: { c_sheetingPDP: true },
};

const lamps = ['Library', 'Marlowe', 'Observatory'].map(
  (name, index): ProductPlan => ({
    ...homeware('home-lighting', 'Lighting'),
    ...bulky('17" W x 17" D x 29" H'),
    id: String(100040 + index),
    name: `${name} Table Lamp`,
    garment: 'lamp',
    fabric: 'Hand-Forged',
    colours: index === 1 ? ['Bronze', 'Natural Brass'] : ['Natural Brass', 'Polished Nickel', 'Bronze'],
    sizes: ['Medium', 'Large'],
    attributeNames: [
      ['home-lighting-finish', 'Finish'],
      ['home-lighting-primarysize', 'Size'],
    ],
    listPrice: ({ size }) => (size === 'Large' ? 849 : 649) + index * 100,
  }),
);

const rugs = (['Burgundy', 'Navy', 'Oatmeal'] as const).map(
  (colour, index): ProductPlan => ({
    ...homeware('home-rugs', 'Rugs'),
    ...bulky('Pile height 0.25"'),
    id: String(100050 + index),
    name: `${['Hartwell', 'Ashcombe', 'Dunmore'][index]} Hand-Knotted Rug`,
    garment: 'rug',
    fabric: 'Aran Wool',
    pattern: 'solid',
    colours: [colour, 'Olive'],
    sizes: Object.keys(RUG_PRICES),
    attributeNames: [
      ['home-rugs-colorname', 'Color'],
      ['home-rugs-primarysize', 'Size'],
    ],
    listPrice: ({ size }) => RUG_PRICES[size] ?? 0,
  }),
);

const chairs = (['Calfskin', 'Tartan', 'Linen'] as const).map(
  (fabric, index): ProductPlan => ({
    ...homeware('home-furniture', 'Furniture'),
    ...bulky('36" W x 39" D x 35" H', {
      c_vendorShipMethod: 'WHITE GLOVES',
      c_whiteGloveRequired: fabric === 'Linen',
    }),
    id: String(100060 + index),
    name: `${fabric} Writer’s Chair`,
    garment: 'armchair',
    fabric,
    colours: fabric === 'Calfskin' ? ['Saddle', 'Espresso'] : ['Hunter Green', 'Oatmeal', 'Navy'],
    sizes: ['Standard'],
    attributeNames: [
      ['home-furniture-upholstery', 'Upholstery'],
      ['home-furniture-primarysize', 'Size'],
    ],
    listPrice: 4295 - index * 600,
  }),
);

export const homeProducts = (): Product[] =>
  [towels, sheeting, ...lamps, ...rugs, ...chairs].map(makeProduct);
