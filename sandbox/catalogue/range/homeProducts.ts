/*
 * Gathers the towels and sheets planned here with the lamps, rugs, chairs, sofas and swatches
 * planned elsewhere, and turns them all into products through makeProduct. For towels and sheets a
 * price table supplies both the sizes and their prices, so the two cannot drift apart.
 */
import type { Product } from '@/sandbox/catalogue/types';
import { chairs, homeware, lamps, rugs } from './homeGoods';
import { makeProduct, type ProductPlan } from './makeProduct';
import { sofas, swatches } from './sofas';

/**
 * The order of the keys is the order of the sizes, and so decides the number at the end of each
 * variant id.
 */
const TOWEL_PRICES: Record<string, number> = {
  'Wash Towel': 14,
  'Hand Towel': 24,
  'Bath Towel': 45,
  'Bath Sheet': 75,
};
const SHEET_PRICES: Record<string, number> = { Twin: 95, Queen: 135, King: 165 };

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
  // Sage in Bath Sheet is sold out; undefined lets the other variants take the default stock.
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
  // The piece matters for pillowcases alone, which take 50 off the price of their size: Twin 95 -
  // 50 = 45, King 165 - 50 = 115.
  listPrice: ({ size, secondSize }) => (SHEET_PRICES[size] ?? 0) - (secondSize === 'Pillowcases' ? 50 : 0),
  stock: ({ size, secondSize }) => (size === 'Twin' && secondSize === 'Flat' ? 0 : undefined),
  custom: { c_sheetingPDP: true },
};

/**
 * map also passes an index and the array, which makeProduct ignores; a second parameter added
 * there would receive the index.
 */
export const homeProducts = (): Product[] =>
  [towels, sheeting, ...lamps, ...rugs, ...chairs, ...sofas, ...swatches].map(makeProduct);
