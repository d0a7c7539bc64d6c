/**
 * Names the things, patterns, views and sizes that the picture code shares. Garment also covers
 * furniture and gifts, and its words are looked for in picture names, so renaming one can change
 * which piece a still life puts first.
 */
export type Garment =
  | 'polo'
  | 'tee'
  | 'shirt'
  | 'sweater'
  | 'cardigan'
  | 'hoodie'
  | 'blazer'
  | 'coat'
  | 'jacket'
  | 'dress'
  | 'gown'
  | 'skirt'
  | 'trousers'
  | 'jeans'
  | 'shorts'
  | 'cap'
  | 'loafer'
  | 'sneaker'
  | 'tote'
  | 'satchel'
  | 'scarf'
  | 'tie'
  | 'towel'
  | 'bedding'
  | 'pillow'
  | 'lamp'
  | 'rug'
  | 'armchair'
  | 'sofa'
  | 'cutting'
  | 'vase'
  | 'giftCard'
  | 'letter'
  | 'giftBox';

export type Pattern =
  'solid' | 'stripe' | 'pinstripe' | 'check' | 'plaid' | 'cable' | 'rib' | 'herringbone' | 'dots';

export type View = 'alternate10' | 'lifestyle' | 'alternate1' | 'alternate2' | 'large' | 'swatch';

/** Listed among a product's pictures, but fetched as a stored file. */
export type Original = 'video';

export type EditorialShape = 'wide' | 'tall' | 'square';

/** One thing to draw. */
export interface Subject {
  garment: Garment;
  pattern: Pattern;
  /**
   * A colour value, not a catalogue name; item does that lookup.
   */
  hex: string;
}

export interface Size {
  width: number;
  height: number;
}
