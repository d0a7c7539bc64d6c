/*
 * Plans one sofa for each cover material and a swatch for each colour. Both come from COVERS:
 * UPHOLSTERY flattens it into one list of colours, and a colour's position there gives the swatch
 * id that sofa variants refer to.
 */
import type { ColourName } from '@/sandbox/catalogue/colours';
import type { FabricName } from './fabrics';
import { GARMENT_COPY } from './garmentCopy';
import { bulky, dimensions, FURNITURE_ATTRIBUTES, homeware, upholstered } from './homeGoods';
import { BRANDS, type ProductPlan } from './makeProduct';

interface Cover {
  id: string;
  fabric: FabricName;
  colours: ColourName[];
  /** In inches. */
  widths: number[];
  /** The price of the narrowest sofa; every further foot adds $600. */
  price: number;
}

/** The backend keeps one product for each material of a sofa, and lists only the first. */
const COVERS: Cover[] = [
  {
    id: '100070',
    fabric: 'Linen',
    colours: ['Flax Linen', 'Chalk Linen', 'Slate Linen', 'Fern Linen'],
    widths: [72, 84, 96],
    price: 5295,
  },
  {
    id: '100071',
    fabric: 'Herringbone',
    colours: ['Camel Herringbone', 'Ink Herringbone', 'Claret Herringbone'],
    widths: [72, 84, 96],
    price: 6295,
  },
  { id: '100072', fabric: 'Calfskin', colours: ['Chestnut Leather'], widths: [84, 96], price: 9495 },
];

/**
 * Eight colours in all. Inserting one in the middle shifts the swatch ids of those after it.
 */
const UPHOLSTERY = COVERS.flatMap(({ fabric, colours }) => colours.map((colour) => ({ fabric, colour })));

/**
 * Ink Herringbone is at position 5, so its swatch is 100085. Colour names must be unique across
 * covers, since the first match is taken.
 */
const swatchId = (name: string) => String(100080 + UPHOLSTERY.findIndex(({ colour }) => colour === name));

/**
 * The arms take 16 inches of the width, so an 84-inch sofa seats 68.
 */
const sofaDimensions = (width: number) =>
  dimensions(`${width}" W x 40" D x 34" H`, {
    'Seat Width': `${width - 16}"`,
    'Seat Depth': '24"',
    'Seat Height': '19"',
    'Arm Height': '25"',
  });

/**
 * Later covers have their category emptied and are reached through linkedIds, which for 100070 are
 * 100072 and then 100071.
 */
export const sofas = COVERS.map(
  ({ id, fabric, colours, widths, price }, index): ProductPlan => ({
    ...homeware('home-furniture', 'Furniture'),
    ...bulky({
      ...sofaDimensions(Math.min(...widths)),
      ...upholstered(fabric),
      c_CategoryCode: 'home-furniture-sofas',
      c_subhead: 'Made to order, by hand',
      c_lookProductIDs: ['100040', '100050', '100060'],
      c_whiteGloveRequired: fabric === 'Calfskin',
    }),
    ...(index > 0 && { categoryIds: [] }),
    id,
    name: 'Ellery Roll-Arm Sofa',
    description: `${GARMENT_COPY.sofa[0]} Choose it in linen, wool or leather.`,
    garment: 'sofa',
    fabric,
    colours,
    sizes: widths.map((width) => `${width} Inch`),
    attributeNames: FURNITURE_ATTRIBUTES,
    // The newest link comes first.
    linkedIds: COVERS.flatMap((cover) => (cover.id === id ? [] : cover.id)).reverse(),
    // $50 an inch, counted from the cover's own narrowest width: linen at 96 inches costs 5295 +
    // 24 * 50 = 6495. parseInt reads the number in front of "Inch".
    listPrice: ({ size }) => price + (Number.parseInt(size, 10) - Math.min(...widths)) * 50,
    // Fern Linen at 72 inches drops from 5295 to 4295.
    salePrice: ({ colour }, listPrice) => (colour === 'Fern Linen' ? listPrice - 1000 : undefined),
    isOnBackOrder: () => true,
    // Sold out in this one combination, though it too is marked as on back order.
    stock: ({ colour, size }) => (colour === 'Chalk Linen' && size === '96 Inch' ? 0 : undefined),
    // Replaces the narrowest sofa's measurements with those of the chosen width, and links the
    // colour to its swatch.
    variantCustom: ({ colour, size }) => ({
      ...sofaDimensions(Number.parseInt(size, 10)),
      c_swatchProductID: swatchId(colour),
    }),
  }),
);

/** What "See Swatch Details" shows. */
export const swatches = UPHOLSTERY.map(
  ({ fabric, colour }): ProductPlan => ({
    id: swatchId(colour),
    name: `${colour} Swatch`,
    brand: BRANDS.home,
    garment: 'cutting',
    fabric,
    care: '',
    colours: [colour],
    sizes: ['8 x 8'],
    attributeNames: FURNITURE_ATTRIBUTES,
    listPrice: 5,
    local: false,
    giftWrappable: false,
    custom: { c_whiteGloveRequired: true },
  }),
);
