/*
 * Describes each fabric once, so that a product's look, colours, price and care follow from the
 * fabric's name. planOf reads palette and premium from here, and the key itself becomes the start
 * of the product's name. Care instructions hang on the material instead, which several fabrics
 * share.
 */
import type { PALETTES } from '@/sandbox/catalogue/colours';
import type { Pattern } from '@/sandbox/images/types';

/**
 * The material is also compared by its spelling elsewhere: merchandise treats Cashmere, Silk and
 * Leather as gifts.
 */
export interface Fabric {
  material: string;
  pattern: Pattern;
  palette: keyof typeof PALETTES;
  /** What it costs, as a multiple of a line's base price. */
  premium: number;
  /** Completes the sentence "It is made from …". */
  story: string;
}

/**
 * Declaring the result as Fabric checks the pattern and palette of each entry, while the keys of
 * FABRICS keep their literal names. The premium does more than scale the price: from 1.4 up,
 * brandOf gives most adult clothes to the main brand, so raising Merino from 1.2 to 1.4 would
 * change its brand as well.
 */
const fabric = (
  material: string,
  pattern: Pattern,
  palette: Fabric['palette'],
  premium: number,
  story: string,
): Fabric => ({ material, pattern, palette, premium, story });

/** Keyed by the words with which a product's name begins. */
export const FABRICS = {
  'Cotton Mesh': fabric('Cotton', 'solid', 'bright', 1, 'a breathable, textured piqué'),
  'Pima Cotton': fabric('Cotton', 'solid', 'bright', 1.1, 'silky long-staple cotton'),
  'Breton-Stripe': fabric('Cotton', 'stripe', 'bright', 1.1, 'a sturdy yarn-dyed jersey'),
  Fleece: fabric('Cotton', 'solid', 'knit', 1, 'fleece brushed soft on the inside'),
  Oxford: fabric('Cotton', 'solid', 'shirting', 1, 'oxford cloth that softens with age'),
  'Striped Poplin': fabric('Cotton', 'pinstripe', 'shirting', 1.1, 'a crisp two-ply poplin'),
  Gingham: fabric('Cotton', 'check', 'shirting', 1.1, 'a light yarn-dyed gingham'),
  'Plaid Flannel': fabric('Cotton', 'plaid', 'country', 1.2, 'a twice-brushed flannel'),
  Linen: fabric('Linen', 'solid', 'linen', 1.2, 'airy, garment-washed flax'),
  'Cable-Knit': fabric('Cotton', 'cable', 'knit', 1, 'combed cotton in a deep cable'),
  'Aran Wool': fabric('Wool', 'cable', 'knit', 1.5, 'a lofty, hand-finished wool'),
  Merino: fabric('Wool', 'solid', 'knit', 1.2, 'a fine merino for every season'),
  Cashmere: fabric('Cashmere', 'solid', 'knit', 2.6, 'cloud-soft two-ply cashmere'),
  'Rib-Knit': fabric('Wool', 'rib', 'knit', 1.2, 'a springy fisherman’s rib'),
  'Wool Twill': fabric('Wool', 'solid', 'tailoring', 1.2, 'a smooth Italian worsted'),
  Herringbone: fabric('Wool', 'herringbone', 'tailoring', 1.4, 'tweed from a family mill'),
  Tartan: fabric('Wool', 'plaid', 'country', 1.4, 'an archival Scottish tartan'),
  Corduroy: fabric('Cotton', 'rib', 'country', 1, 'a velvety fine-wale corduroy'),
  Chino: fabric('Cotton', 'solid', 'chino', 0.8, 'washed twill with a little stretch'),
  Selvedge: fabric('Denim', 'solid', 'denim', 1.5, 'denim woven on shuttle looms'),
  'Washed Denim': fabric('Denim', 'solid', 'denim', 1, 'denim faded by hand'),
  Silk: fabric('Silk', 'solid', 'evening', 1.8, 'a fluid mulberry silk'),
  'Polka-Dot': fabric('Silk', 'dots', 'evening', 1.4, 'a screen-printed silk crepe'),
  Calfskin: fabric('Leather', 'solid', 'leather', 1.4, 'vegetable-tanned calfskin'),
  Suede: fabric('Leather', 'solid', 'leather', 1.2, 'a supple, short-napped suede'),
  Canvas: fabric('Cotton', 'solid', 'chino', 0.6, 'a hard-wearing cotton canvas'),
  Sateen: fabric('Cotton', 'solid', 'linen', 1.2, 'a lustrous 600-thread-count sateen'),
  'Ticking-Stripe': fabric('Cotton', 'pinstripe', 'linen', 1, 'a cool, crisp percale'),
  'Turkish Cotton': fabric('Cotton', 'solid', 'linen', 1, 'a dense, thirsty terry'),
  Stoneware: fabric('Stoneware', 'solid', 'linen', 1, 'clay thrown and glazed by hand'),
  'Hand-Forged': fabric('Metal', 'solid', 'metal', 1, 'solid metal, finished by hand'),
} as const;

/**
 * Derived from the keys, so that code naming a fabric, such as the Selvedge and Suede check in
 * brandOf, stops compiling when that key is renamed.
 */
export type FabricName = keyof typeof FABRICS;

const CARE: Record<string, string> = {
  Cotton: 'Machine washable.',
  Denim: 'Machine wash cold, inside out.',
  Linen: 'Machine wash cold and dry flat.',
  Leather: 'Wipe clean and condition twice a year.',
  Stoneware: 'Wash by hand.',
  Metal: 'Dust with a soft, dry cloth.',
};

/**
 * Wool, Cashmere and Silk have no entry and get 'Dry clean.' A new or misspelt material gets the
 * same without any error, so a washable one needs its own line in CARE.
 */
export const careOf = (material: string) => CARE[material] ?? 'Dry clean.';
