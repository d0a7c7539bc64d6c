/*
 * Lists the hand-picked products as plans and turns them into products, adding one set of shirts
 * in three fits. Shared parts such as menswear and MONOGRAMMING are spread in first, and the
 * plan's own fields follow. Prices, stock and back orders that differ between variants are small
 * functions of the choice, which makeProduct evaluates for each variant. Products refer to one
 * another by id through lookIds, so an id must be changed everywhere at once.
 */
import { KNITWEAR_EVENT } from '@/sandbox/catalogue/promotions';
import type { Product, ProductOption } from '@/sandbox/catalogue/types';
import { BRANDS, makeProduct, type ProductPlan } from './makeProduct';
import { LETTER_SIZES } from './sizes';

/**
 * Spread this first: a plan that states its own sizes, as the chino, loafer and cap do, then
 * replaces the letter sizes.
 */
const menswear = (categoryId: string, productClass: string) => ({
  division: 'Men' as const,
  categoryIds: [categoryId],
  productClass,
  sizes: LETTER_SIZES,
});

/**
 * The value id "Yes" alone costs extra, 10.00; every other value is priced 0.00. For the monogram
 * that charges once, whatever thread, placement or style goes with it.
 */
const option = (id: string, name: string, values: Record<string, string>): ProductOption => ({
  id,
  name,
  values: Object.entries(values).map(([valueId, valueName]) => ({
    id: valueId,
    name: valueName,
    price: valueId === 'Yes' ? '10.00' : '0.00',
  })),
});

/**
 * Brings both options and custom. A plan that sets its own custom after this spread would lose the
 * monogram flags.
 */
const MONOGRAMMING = {
  options: [
    option('monogramType', 'Monogram', { No: 'No', Yes: 'Yes' }),
    option('OMS_TC1', 'Thread Color', {
      C7969: 'Navy',
      C1123: 'White',
      C3822: 'Red',
      M1225: 'Gold',
      C5510: 'Seasonal',
    }),
    option('OMS_PL1', 'Placement', { CUFF: 'Cuff', CHEST: 'Chest', HEM: 'Hem' }),
    option('OMS_CT1', 'Style', { CLA2: 'Classic', SCR2: 'Script', CIRCLE2: 'Circle', CLA1: 'Initial' }),
  ],
  custom: { c_monogramEnabled: true, c_monogramTooltipTemplate: 'monogram-placement' },
};

/**
 * Keyed by colour and size with one space between them. Navy XXL is sold out and Navy XS has 3
 * left; a pair that is missing here gives undefined and so the default of 80.
 */
const POLO_STOCK: Record<string, number> = { 'Navy XXL': 0, 'Navy XS': 3 };

/**
 * Ids run from 100001 to 100012, and the listing keeps this order, with the fit set after them.
 */
const PLANS: ProductPlan[] = [
  {
    ...menswear('men-polo-shirts', 'Polo Shirts'),
    id: '100001',
    name: 'The Everyday Cotton Polo Shirt',
    garment: 'polo',
    fabric: 'Cotton Mesh',
    colours: ['Navy', 'White', 'Hunter Green', 'Red', 'Sky Blue', 'Rose', 'Black'],
    listPrice: 110,
    // The key is built from the choice, so the table must use the exact colour and size names.
    stock: ({ colour, size }) => POLO_STOCK[`${colour} ${size}`],
    // Separate from stock: Black is marked as on back order and still has the default stock.
    isOnBackOrder: ({ colour }) => colour === 'Black',
    custom: {
      c_plpBadgeText: 'Best Seller',
      c_pdpBadgeText: 'Best Seller',
    },
    lookIds: ['100006', '100007', '100011', '100008'],
  },
  {
    ...menswear('men-sweaters', 'Sweaters'),
    id: '100002',
    lookIds: ['100003', '100007', '100009'],
    name: 'The Heritage Cable Sweater',
    garment: 'sweater',
    fabric: 'Cable-Knit',
    colours: ['Cream', 'Navy', 'Burgundy'],
    listPrice: 168,
    // A flat price that ignores the choice: every variant goes from 168.00 to 119.99.
    salePrice: () => 119.99,
  },
  {
    ...menswear('men-coats-jackets', 'Coats & Jackets'),
    id: '100003',
    name: 'The Camel-Hair Town Coat',
    brand: BRANDS.main,
    garment: 'coat',
    fabric: 'Wool Twill',
    colours: ['Camel', 'Navy'],
    // The largest size costs 100 more, so one product shows two prices.
    listPrice: ({ size }) => (size === 'XXL' ? 998 : 898),
    local: false,
    giftWrappable: false,
  },
  {
    ...menswear('men-t-shirts-sweatshirts', 'T-Shirts & Sweatshirts'),
    id: '100004',
    name: 'The Varsity Fleece Hoodie',
    garment: 'hoodie',
    fabric: 'Fleece',
    colours: ['Heather Grey', 'Navy', 'Hunter Green'],
    listPrice: 148,
    // One colour is reduced, from 148.00 to 99.99; undefined keeps the others at the list price.
    salePrice: ({ colour }) => (colour === 'Hunter Green' ? 99.99 : undefined),
  },
  {
    ...menswear('men-blazers', 'Blazers'),
    id: '100005',
    name: 'The Doeskin Regatta Blazer',
    garment: 'blazer',
    fabric: 'Wool Twill',
    colours: ['Navy', 'Camel'],
    listPrice: ({ size }) => (size === 'XXL' ? 648 : 598),
    // Taken off the list price of the size, so Camel costs 598 - 150 = 448, and 648 - 150 = 498 in
    // XXL.
    salePrice: ({ colour }, listPrice) => (colour === 'Camel' ? listPrice - 150 : undefined),
  },
  {
    ...menswear('men-coats-jackets', 'Coats & Jackets'),
    id: '100006',
    name: 'The Canyon Denim Jacket',
    brand: BRANDS.original,
    garment: 'jacket',
    fabric: 'Washed Denim',
    colours: ['Faded Indigo', 'Indigo'],
    listPrice: ({ size }) => (size === 'XXL' ? 268 : 248),
    // Every variant is reduced by the same amount: 248 becomes 178, and 268 becomes 198 in XXL.
    salePrice: (_, listPrice) => listPrice - 70,
  },
  {
    ...menswear('men-pants-shorts', 'Pants & Shorts'),
    id: '100007',
    name: 'The Officer’s Chino',
    garment: 'trousers',
    fabric: 'Chino',
    colours: ['Khaki', 'Navy'],
    sizes: ['30', '32', '34', '36'],
    secondSizes: ['30', '32', '34'],
    listPrice: 125,
  },
  {
    ...menswear('men-sweaters', 'Sweaters'),
    id: '100008',
    name: 'The Merino Reading Cardigan',
    garment: 'cardigan',
    fabric: 'Merino',
    colours: ['Hunter Green', 'Oatmeal'],
    listPrice: 200,
    promotionIds: [KNITWEAR_EVENT.id],
  },
  {
    ...menswear('men-shirts', 'Shirts'),
    ...MONOGRAMMING,
    id: '100009',
    name: 'The Monogram Oxford Shirt',
    garment: 'shirt',
    fabric: 'Oxford',
    colours: ['Sky Blue', 'White', 'Rose'],
    listPrice: 130,
  },
  {
    ...menswear('men-loafers', 'Loafers'),
    id: '100010',
    name: 'The Anniversary Loafer',
    brand: BRANDS.main,
    garment: 'loafer',
    fabric: 'Calfskin',
    colours: ['Saddle'],
    sizes: ['9', '10', '11'],
    listPrice: 495,
    // Sells out every size. Leaving the function out would mean 80 of each.
    stock: () => 0,
  },
  {
    ...menswear('men-hats', 'Hats'),
    id: '100011',
    name: 'The Emblem Ball Cap',
    garment: 'cap',
    fabric: 'Chino',
    colours: ['Navy'],
    sizes: ['One Size'],
    listPrice: 50,
  },
  {
    division: 'Women',
    categoryIds: ['women-dresses'],
    productClass: 'Dresses',
    id: '100012',
    name: 'The Terrace Linen Dress',
    film: 'terraceDress.mp4',
    brand: BRANDS.main,
    garment: 'dress',
    fabric: 'Linen',
    colours: ['Terracotta', 'White', 'Navy'],
    sizes: ['2', '4', '6', '8', '10', '12'],
    listPrice: 298,
  },
];

/**
 * The keys go into c_tamselFits and the titles into the names. Their order fixes the members' ids,
 * so a new fit belongs at the end.
 */
const FITS = { classic: 'Classic', customSlim: 'Custom Slim', slim: 'Slim' };

/** One shirt in three fits: a set whose members are whole products of their own. */
function fitSet(): Product {
  // Serves twice, for the set itself and as the base of each member.
  const plan: ProductPlan = {
    ...menswear('men-shirts', 'Shirts'),
    id: '100020',
    name: 'The Everyday Striped Shirt',
    garment: 'shirt',
    fabric: 'Striped Poplin',
    colours: ['Harbor Blue', 'Rose', 'Sage'],
    listPrice: 138,
    custom: { c_tamselFits: 'classic', c_ProductSet: true },
  };
  // Members get the ids 100021 to 100023. Their empty categoryIds leave them without a category of
  // their own, and c_productSetsCollection points back to the set. Their custom replaces the set's
  // entirely, so c_ProductSet is not passed on.
  const members = Object.entries(FITS).map(([fit, title], index) =>
    makeProduct({
      ...plan,
      id: String(100021 + index),
      name: `${title} Fit Striped Shirt`,
      categoryIds: [],
      custom: {
        c_tamselFits: fit,
        c_productSetsCollection: [plan.id],
        c_fit: title,
        c_CategoryCode: 'men-shirts',
      },
    }),
  );
  // makeProduct still supplies the set's copy and colours, but its attributes and variants are
  // emptied, because the sizes and prices to choose from sit on the members.
  return { ...makeProduct(plan), attributes: [], variants: [], members };
}

/** The hand-picked products that lead the listings; between them they show every way of pricing. */
export const signatureProducts = (): Product[] => [...PLANS.map(makeProduct), fitSet()];
