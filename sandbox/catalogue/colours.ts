/*
 * Defines the colours that products come in and the groups from which a fabric draws them. A
 * shade's name is its key: palettes list names, and colour() turns a name into the full record.
 * Names also go into the key by which a product's colours are shuffled, so renaming a shade can
 * change which colours a product gets.
 */
import type { Colour } from './types';

const SHADES = {
  Navy: ['#1f2d4d', 'Blue'],
  'Harbor Blue': ['#4a6b94', 'Blue'],
  'Sky Blue': ['#a9c3de', 'Blue'],
  Indigo: ['#2f4468', 'Blue'],
  'Faded Indigo': ['#7490b0', 'Blue'],
  White: ['#f8f7f3', 'White'],
  Cream: ['#efe5cf', 'White'],
  Oatmeal: ['#cfc0a6', 'Tan'],
  Camel: ['#b98d5a', 'Tan'],
  Khaki: ['#bba784', 'Tan'],
  Saddle: ['#8d552d', 'Brown'],
  Espresso: ['#4a3227', 'Brown'],
  Black: ['#232326', 'Black'],
  Charcoal: ['#484b52', 'Grey'],
  'Heather Grey': ['#a7a8aa', 'Grey'],
  'Hunter Green': ['#27483a', 'Green'],
  Olive: ['#6a6c47', 'Green'],
  Sage: ['#a3b19a', 'Green'],
  Burgundy: ['#6a2432', 'Red'],
  Red: ['#ab2f31', 'Red'],
  Terracotta: ['#b8633f', 'Orange'],
  Rose: ['#e0b4b2', 'Pink'],
  Butter: ['#ead79a', 'Yellow'],
  Lavender: ['#b3a7c9', 'Purple'],
  'Natural Brass': ['#b3924f', 'Gold'],
  'Polished Nickel': ['#b4b6b8', 'Silver'],
  Bronze: ['#54432f', 'Brown'],
  'Flax Linen': ['#cdbb9c', 'Tan'],
  'Chalk Linen': ['#ece6d8', 'White'],
  'Slate Linen': ['#6f8497', 'Blue'],
  'Fern Linen': ['#8a9a78', 'Green'],
  'Camel Herringbone': ['#b08a5c', 'Tan'],
  'Ink Herringbone': ['#2c3852', 'Blue'],
  'Claret Herringbone': ['#6d2c38', 'Red'],
  'Chestnut Leather': ['#83492a', 'Brown'],
} as const;

export type ColourName = keyof typeof SHADES;

export function colour(name: ColourName): Colour {
  // The family is the broader colour that several shades share: 'Camel' gives '#b98d5a' and 'Tan',
  // as 'Khaki' also does with its own hex.
  const [hex, family] = SHADES[name];
  return { name, hex, family };
}

/**
 * The satisfies clause rejects a name that SHADES lacks, while the literal keys remain available
 * as the type of a fabric's palette. Everyday products ask for at least two colours, so a palette
 * needs two or more; a short one such as metal simply yields fewer than asked for.
 */
export const PALETTES = {
  bright: [
    'Navy',
    'White',
    'Hunter Green',
    'Red',
    'Sky Blue',
    'Rose',
    'Butter',
    'Harbor Blue',
    'Black',
    'Sage',
    'Terracotta',
  ],
  shirting: ['Sky Blue', 'White', 'Rose', 'Harbor Blue', 'Sage', 'Lavender', 'Navy'],
  country: ['Hunter Green', 'Burgundy', 'Navy', 'Camel', 'Olive', 'Terracotta', 'Espresso'],
  knit: ['Cream', 'Navy', 'Camel', 'Hunter Green', 'Burgundy', 'Heather Grey', 'Oatmeal', 'Harbor Blue'],
  tailoring: ['Navy', 'Charcoal', 'Camel', 'Oatmeal', 'Espresso', 'Black', 'Olive'],
  chino: ['Khaki', 'Navy', 'Olive', 'Cream', 'Terracotta'],
  denim: ['Indigo', 'Faded Indigo', 'Harbor Blue', 'Charcoal'],
  evening: ['Black', 'Burgundy', 'Navy', 'Cream', 'Hunter Green', 'Rose'],
  leather: ['Saddle', 'Espresso', 'Black', 'Camel', 'Burgundy'],
  linen: ['White', 'Oatmeal', 'Sky Blue', 'Sage', 'Navy', 'Rose', 'Terracotta'],
  metal: ['Natural Brass', 'Polished Nickel', 'Bronze'],
} as const satisfies Record<string, readonly ColourName[]>;
