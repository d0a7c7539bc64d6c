/*
 * Builds the gift cards, the donation and the gift box, with one variant apiece except for the
 * printed card, which has one for each amount. Every plan goes through gift, which lets
 * makeProduct fill in the general fields, lays the gift defaults over them and spreads the plan
 * last, so whatever a plan states wins. That is how the attributes and variants from printedCards
 * displace the single variant that gift makes. Each call of giftProducts builds the products anew.
 */
import type { Product, ProductKind } from '@/sandbox/catalogue/types';
import { BRANDS, makeProduct } from './makeProduct';

/**
 * Stands for a stock that is not meant to run out; printedCards swaps it for 0 on one amount.
 */
const ENDLESS_STOCK = 999_999;

/**
 * Beyond the three required fields, anything a plan states replaces what gift would set, as the
 * gift box does with local: true.
 */
type GiftPlan = Pick<Product, 'id' | 'kind' | 'name'> & Partial<Product>;

/** Wish lists drop a product that has no variation attribute, so those that can be saved get one. */
const FORMATS: Partial<Record<ProductKind, string>> = {
  customGiftCard: 'By Mail',
  virtualGiftCard: 'By Email',
  donation: 'One-Time',
};

/** A product with nothing to choose. The buyer names the amount of a card or a donation. */
function gift(plan: GiftPlan, price: string, variantId = plan.id): Product {
  // giftCard and giftBox have no entry, so gift gives them an empty attribute list and empty
  // values.
  const format = FORMATS[plan.kind];
  return {
    ...makeProduct({
      id: plan.id,
      name: plan.name,
      garment: plan.garment ?? 'giftCard',
      fabric: 'Canvas',
      colours: ['Navy'],
      sizes: [],
      listPrice: 0,
    }),
    brand: BRANDS.main,
    productClass: 'Gifts',
    description: 'Always the right size and always the right color.',
    details: [
      'In all our stores in the United States, on our web site and in this app. It never expires.',
      'Call us at 1-800-555-0142, any day from 8 am to midnight Eastern Time.',
    ],
    material: '',
    care: '',
    styles: [],
    attributes: format ? [{ id: 'format', name: 'Format', values: [format] }] : [],
    variants: [
      {
        id: variantId,
        productId: plan.id,
        values: format ? { format } : {},
        price,
        listPrice: price,
        initialStock: ENDLESS_STOCK,
        upc: '',
      },
    ],
    giftWrappable: false,
    local: false,
    ...plan,
  };
}

/**
 * Strings, since they serve as attribute values and are padded to four digits in variant ids: 50
 * gives 311620050 and 1000 gives 311621000.
 */
const PRINTED_AMOUNTS = [50, 75, 100, 150, 200, 300, 500, 1000].map(String);
/**
 * Compared by === with the strings above, so it must be spelled exactly like one of them to have
 * any effect.
 */
const SOLD_OUT_AMOUNT = '300';

/** The card that goes by mail is kept in stock for each of its usual amounts. */
const printedCards = (productId: string): Partial<Product> => ({
  attributes: [{ id: 'amount', name: 'Amount', values: PRINTED_AMOUNTS }],
  variants: PRINTED_AMOUNTS.map((amount) => ({
    id: `${productId}${amount.padStart(4, '0')}`,
    productId,
    values: { amount },
    price: `${amount}.00`,
    listPrice: `${amount}.00`,
    initialStock: amount === SOLD_OUT_AMOUNT ? 0 : ENDLESS_STOCK,
    upc: '',
  })),
});

/**
 * The virtual card passes a variant id of its own, 3560762; where that argument is left out, as
 * for DONATION, the variant shares the product's id.
 */
export const giftProducts = (): Product[] => [
  gift(
    {
      ...printedCards('31162'),
      id: '31162',
      kind: 'giftCard',
      name: 'Gift Card',
      categoryIds: ['gifts-gift-cards'],
      custom: { c_isGiftCardProduct: true },
    },
    '50.00',
  ),
  gift(
    {
      id: 'qm-virtual-gift-card',
      kind: 'virtualGiftCard',
      name: 'Virtual Gift Card',
      categoryIds: ['gifts-gift-cards'],
      custom: { c_isVirtualGiftCard: true },
    },
    '50.00',
    '3560762',
  ),
  gift(
    {
      id: '000000001010',
      kind: 'customGiftCard',
      name: 'Gift Card',
      custom: { c_isGiftCardProduct: true, c_isCustomPGCProduct: true },
    },
    '50.00',
  ),
  gift(
    {
      id: 'DONATION',
      kind: 'donation',
      name: 'Donation to the Davrin Olvesk Foundation',
      garment: 'letter',
      description: 'Every dollar goes to community care and scholarships.',
      details: ['Donations cannot be returned.'],
      categoryIds: ['gifts-give-back'],
      custom: { c_isDonationProduct: true },
    },
    '5.00',
  ),
  gift(
    {
      id: '284208',
      kind: 'giftBox',
      name: 'Gift Box',
      garment: 'giftBox',
      details: ['Navy board with a grosgrain ribbon.'],
      description: 'Our signature box, tied by hand.',
      local: true,
      custom: { c_isGiftWrapProduct: true },
    },
    '5.00',
  ),
];
