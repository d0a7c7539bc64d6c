/*
 * Holds the plans for lamps, rugs and chairs, and the helpers that other home plans share. A plan
 * is layered by spreading: homeware gives the place in the shop, bulky the delivery rules and
 * custom data, and the plan's own fields come last. What dimensions and upholstered return are
 * custom fields, so they go inside the argument of bulky and not beside it. The plans are plain
 * data with a few functions, which makeProduct later calls once for each variant.
 */
import { BRANDS, type ProductPlan } from './makeProduct';

/**
 * The keys double as the rugs' sizes, in this order, so a new entry adds a size and its price
 * together.
 */
const RUG_PRICES: Record<string, number> = { '5 x 8': 1295, '8 x 10': 2495, '9 x 12': 3295 };

export const homeware = (categoryId: string, productClass: string) => ({
  division: 'Home' as const,
  brand: BRANDS.home,
  categoryIds: [categoryId],
  productClass,
});

/**
 * The custom field holds a JSON string, not an object: an array of key and imperial pairs with the
 * overall size first, then the entries of more in their own order.
 */
export const dimensions = (overall: string, more: Record<string, string> = {}) => ({
  c_dimensionData: JSON.stringify(
    Object.entries({ 'Overall Dimensions': overall, ...more }).map(([key, imperial]) => ({ key, imperial })),
  ),
});

const list = (...items: string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

/**
 * The caller's custom fields are spread after the default asset id and may replace it. A plan that
 * sets custom again after this spread loses all of them, because spreading does not merge nested
 * objects.
 */
export const bulky = (custom: Record<string, unknown>) => ({
  kind: 'homeGood' as const,
  local: false,
  giftWrappable: false,
  // The garments' washing advice does not apply.
  care: '',
  custom: { c_shippingReturnsOverrideAssetID: 'pdp-shipping-returns-home', ...custom },
});

/**
 * The care advice turns on the exact fabric name: Calfskin is conditioned, and any other material
 * is vacuumed.
 */
export const upholstered = (material: string) => ({
  c_vendorShipMethod: 'WHITE GLOVES',
  c_productCare: list(
    'Keep out of direct sunlight.',
    'Turn and plump the cushions every week.',
    material === 'Calfskin'
      ? 'Condition twice a year.'
      : 'Vacuum with a soft brush, and blot spills at once.',
  ),
});

/**
 * Any size other than Large gets the Medium measurements.
 */
const lampDimensions = (size: string) =>
  dimensions(size === 'Large' ? '20" W x 20" D x 34" H' : '17" W x 17" D x 29" H', {
    'Cord Length': '96"',
    Socket: 'E26, up to 100 W',
  });

/**
 * The position in the list sets the id (100040 to 100042), the price step and the choices. The
 * third attribute name takes effect for index 2 alone, since attributesOf drops an attribute
 * without values.
 */
export const lamps = ['Library', 'Marlowe', 'Observatory'].map(
  (name, index): ProductPlan => ({
    ...homeware('home-lighting', 'Lighting'),
    ...bulky({
      ...lampDimensions('Medium'),
      c_productCare: list('Dust with a soft, dry cloth.', 'Use no polish: the finish is meant to age.'),
    }),
    id: String(100040 + index),
    name: `${name} Table Lamp`,
    garment: 'lamp',
    fabric: 'Hand-Forged',
    colours: index === 1 ? ['Bronze', 'Natural Brass'] : ['Natural Brass', 'Polished Nickel', 'Bronze'],
    sizes: ['Medium', 'Large'],
    secondSizes: index === 2 ? ['Pleated Linen', 'Pleated Silk'] : undefined,
    attributeNames: [
      ['home-lighting-finish', 'Finish'],
      ['home-lighting-primarysize', 'Size'],
      ['home-lighting-shades', 'Shade'],
    ],
    // A Large lamp at index 2 with a Pleated Silk shade costs 849 + 200 + 120 = 1169; a Medium one
    // at index 0 costs 649.
    listPrice: ({ size, secondSize }) =>
      (size === 'Large' ? 849 : 649) + index * 100 + (secondSize === 'Pleated Silk' ? 120 : 0),
    // The product itself carries the Medium measurements; each variant carries those of its own
    // size.
    variantCustom: ({ size }) => lampDimensions(size),
  }),
);

/**
 * Turns "5 x 8" into "5' W x 8' L".
 */
const rugDimensions = (size: string) =>
  dimensions(size.replace(/(\d+) x (\d+)/, "$1' W x $2' L"), { 'Pile Height': '0.25"' });

export const rugs = (['Burgundy', 'Navy', 'Oatmeal'] as const).map(
  (colour, index): ProductPlan => ({
    ...homeware('home-rugs', 'Rugs'),
    ...bulky({
      ...rugDimensions('5 x 8'),
      c_subhead: 'Nine months on the loom',
      c_productCare: list('Vacuum without a beater bar.', 'Turn twice a year.', 'Lay over a felt pad.'),
    }),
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
    // The sizes are the keys of the price table, so the fallback serves the type checker.
    listPrice: ({ size }) => RUG_PRICES[size] ?? 0,
    // undefined leaves the usual stock in place, whereas 0 means sold out.
    stock: (choice) => (choice.colour === 'Olive' && choice.size === '9 x 12' ? 0 : undefined),
    variantCustom: ({ size }) => rugDimensions(size),
  }),
);

/**
 * The pairs go by position, colour first and size second. Sofas and swatches use them too.
 */
export const FURNITURE_ATTRIBUTES: ProductPlan['attributeNames'] = [
  ['home-furniture-upholstery', 'Upholstery'],
  ['home-furniture-primarysize', 'Size'],
];

/**
 * Each step down the list takes 600 off: 4295, 3695, 3095.
 */
export const chairs = (['Calfskin', 'Tartan', 'Linen'] as const).map(
  (fabric, index): ProductPlan => ({
    ...homeware('home-furniture', 'Furniture'),
    ...bulky({
      ...dimensions('36" W x 39" D x 35" H', { 'Seat Height': '19"' }),
      ...upholstered(fabric),
      c_whiteGloveRequired: fabric === 'Linen',
    }),
    id: String(100060 + index),
    name: `${fabric} Writer’s Chair`,
    garment: 'armchair',
    fabric,
    colours: fabric === 'Calfskin' ? ['Saddle', 'Espresso'] : ['Hunter Green', 'Oatmeal', 'Navy'],
    sizes: ['Standard'],
    attributeNames: FURNITURE_ATTRIBUTES,
    listPrice: 4295 - index * 600,
  }),
);
