/*
 * Turns a short plan into a whole product. makeProduct looks up the copy for the fabric and the
 * garment, has attributesOf work out what can be chosen, and has variantsOf make one variant for
 * each colour and sizing. Functions in the plan are called once per variant with its choice.
 * Fields that belong to Product itself are spread last and override the defaults.
 */
import { type ColourName, colour } from '@/sandbox/catalogue/colours';
import { seeded } from '@/sandbox/catalogue/seeded';
import type { Product, Variant, VariationAttribute } from '@/sandbox/catalogue/types';
import { careOf, FABRICS, type FabricName } from './fabrics';
import { GARMENT_COPY } from './garmentCopy';

export const BRANDS = {
  main: 'Davrin Olvesk',
  tamsel: 'Tamsel Davrin Olvesk',
  golf: 'Tamsel Golf',
  original: 'Original Label',
  home: 'Davrin Olvesk Home',
};

/**
 * Put before the variant id to form its code: 888100001103 for variant 100001103.
 */
export const UPC_PREFIX = '888';

/**
 * Used when a plan has no stock function or it returns undefined. A returned 0 is kept, because ??
 * replaces null and undefined alone.
 */
const AMPLE_STOCK = 80;

/** The colour, size and second size of one variant; a choice that the product lacks is "". */
export interface Choice {
  colour: string;
  size: string;
  secondSize: string;
}

/**
 * Colours and variants are left out of what may be given, since they are derived from the names
 * and sizes below.
 */
export interface ProductPlan
  extends Pick<Product, 'id' | 'name' | 'garment'>,
    Partial<Omit<Product, 'id' | 'name' | 'garment' | 'colours' | 'variants'>> {
  fabric: FabricName;
  /**
   * The order counts: a colour's position becomes its number in the variant ids, so new colours
   * belong at the end.
   */
  colours: readonly ColourName[];
  /**
   * An empty list yields no variants at all.
   */
  sizes: string[];
  /**
   * Leave it out when there is no second size; an empty array would yield no variants.
   */
  secondSizes?: string[];
  /** Replaces the ids and names of the colour, size and second size attributes. */
  attributeNames?: [id: string, name: string][];
  listPrice: number | ((choice: Choice) => number);
  /**
   * Receives the list price already worked out for the choice; undefined means no reduction.
   */
  salePrice?: (choice: Choice, listPrice: number) => number | undefined;
  stock?: (choice: Choice) => number | undefined;
  isOnBackOrder?: (choice: Choice) => boolean;
  variantCustom?: (choice: Choice) => Variant['custom'];
}

function attributesOf(plan: ProductPlan): VariationAttribute[] {
  const usual = [
    { id: 'colorname', name: 'Color', values: [...plan.colours] },
    { id: 'primarysize', name: 'Size', values: plan.sizes },
    { id: 'secondarysize', name: 'Length', values: plan.secondSizes ?? [] },
  ];
  // Renaming comes before filtering, so that the positions still match those in attributeNames.
  return usual
    .map((attribute, index) => {
      const [id, name] = plan.attributeNames?.[index] ?? [attribute.id, attribute.name];
      return { ...attribute, id, name };
    })
    .filter(({ values }) => values.length > 0);
}

/** A variant's id is its product's, then the colour's number and the size's: 100001 1 03. */
function variantsOf(plan: ProductPlan, attributes: VariationAttribute[]): Variant[] {
  // Without second sizes the single "" keeps one sizing for each size. Waists 30 to 36 with three
  // lengths give 12, with the length changing fastest.
  const sizings = plan.sizes.flatMap((size) =>
    (plan.secondSizes ?? ['']).map((secondSize) => ({ size, secondSize })),
  );
  return plan.colours.flatMap((colourName, colourIndex) =>
    sizings.map(({ size, secondSize }, sizeIndex) => {
      const choice = { colour: colourName, size, secondSize };
      // In the same order as the attributes, which are matched to it by position.
      const chosen = [colourName, size, secondSize];
      // Navy, the second colour of 100007, in waist 34 and length 32 is sizing 8, so its id is
      // 100007208.
      const id = `${plan.id}${colourIndex + 1}${String(sizeIndex + 1).padStart(2, '0')}`;
      const listPrice = typeof plan.listPrice === 'number' ? plan.listPrice : plan.listPrice(choice);
      return {
        id,
        productId: plan.id,
        values: Object.fromEntries(attributes.map((attribute, index) => [attribute.id, chosen[index] ?? ''])),
        price: (plan.salePrice?.(choice, listPrice) ?? listPrice).toFixed(2),
        listPrice: listPrice.toFixed(2),
        initialStock: plan.stock?.(choice) ?? AMPLE_STOCK,
        isOnBackOrder: plan.isOnBackOrder?.(choice),
        upc: UPC_PREFIX + id,
        custom: plan.variantCustom?.(choice),
      };
    }),
  );
}

const STYLES = [
  'classic',
  'casual',
  'refined',
  'preppy',
  'vintage',
  'dressy',
  'nautical',
  'sporty',
  'american',
  'bold',
];

export function makeProduct(plan: ProductPlan): Product {
  // Takes out the fields that are instructions and not product data, so that given holds nothing
  // foreign to Product.
  const {
    fabric,
    colours,
    sizes,
    secondSizes,
    attributeNames,
    listPrice,
    salePrice,
    stock,
    isOnBackOrder,
    variantCustom,
    ...given
  } = plan;
  const { material, pattern, story } = FABRICS[fabric];
  // The first entry of the garment's copy opens the description; the rest become the detail lines.
  const [opening, ...details] = GARMENT_COPY[plan.garment];
  const attributes = attributesOf(plan);
  // Seeded by the product's id. Two neighbouring styles are taken, so the start must not pass
  // index 8, or the slice would come up short.
  const firstStyle = seeded(`style ${plan.id}`, STYLES.length - 1);
  // given comes last and replaces whole fields: a plan's custom or details are not merged with the
  // defaults, and a key set to undefined overrides its default too.
  return {
    kind: 'standard',
    brand: BRANDS.tamsel,
    productClass: '',
    description: `${opening} It is made from ${story}.`,
    details,
    material,
    care: careOf(material),
    styles: STYLES.slice(firstStyle, firstStyle + 2),
    pattern,
    colours: colours.map(colour),
    colourAttributeId: attributes[0]?.id ?? 'colorname',
    attributes,
    variants: variantsOf(plan, attributes),
    members: [],
    options: [],
    categoryIds: [],
    promotionIds: [],
    giftWrappable: true,
    local: true,
    custom: {},
    ...given,
  };
}
