/** One of each kind of thing in the catalogue, for tests and demonstrations. */
export const samples = {
  /** $110 in seven colours, sizes XS to XXL. The variants named here are Navy but for the back-ordered one, which is Black. */
  polo: {
    id: '100001',
    name: 'The Everyday Cotton Polo Shirt',
    variantId: '100001103',
    largeVariantId: '100001104',
    lowStockVariantId: '100001101',
    soldOutVariantId: '100001106',
    backOrderedVariantId: '100001703',
    upc: '888100001103',
  },
  /** $119.99, down from $168. */
  sale: { id: '100002', name: 'The Heritage Cable Sweater', variantId: '100002103' },
  /** $898 to $998. It is not offered for same-day delivery, pick-up or a gift box. */
  range: { id: '100003', name: 'The Camel-Hair Town Coat', variantId: '100003103' },
  salePartial: { id: '100004', name: 'The Varsity Fleece Hoodie', variantId: '100004103' },
  saleRangePartial: { id: '100005', name: 'The Doeskin Regatta Blazer', variantId: '100005103' },
  saleRangeFull: { id: '100006', name: 'The Canyon Denim Jacket', variantId: '100006103' },
  /** $125, by waist and length. */
  twoSizes: { id: '100007', name: 'The Officer’s Chino', variantId: '100007105' },
  /** $200, with 25% off in the bag. */
  promoted: { id: '100008', name: 'The Merino Reading Cardigan', variantId: '100008103' },
  monogram: { id: '100009', name: 'The Monogram Oxford Shirt', variantId: '100009103' },
  soldOut: { id: '100010', name: 'The Anniversary Loafer', variantId: '100010101' },
  /** $50, in one colour and one size. */
  singleVariant: { id: '100011', name: 'The Emblem Ball Cap', variantId: '100011101' },
  /** Has a video in its first colour. */
  dress: { id: '100012', name: 'The Terrace Linen Dress', variantId: '100012103' },
  fitSet: { id: '100020', name: 'The Everyday Striped Shirt', variantId: '100021103' },
  towel: { id: '100030', name: 'The Estate Towel Collection', variantId: '100030103' },
  sheeting: { id: '100031', name: 'The Percale Sheeting Collection', variantId: '100031104' },
  lamp: { id: '100040', name: 'Library Table Lamp', variantId: '100040101' },
  rug: { id: '100050', name: 'Hartwell Hand-Knotted Rug', variantId: '100050101' },
  furniture: { id: '100060', name: 'Calfskin Writer’s Chair', variantId: '100060101' },
  /** From $5,295, in three sizes. Its page also offers the upholstery of the two products linked to it. */
  sofa: { id: '100070', name: 'Ellery Roll-Arm Sofa', variantId: '100070101' },
  /** Ink Herringbone, 84 inches, $6,895. */
  woolSofa: { id: '100071', name: 'Ellery Roll-Arm Sofa', variantId: '100071202' },
  /** Not sold in the app: the basket check moves it to the wishlist. */
  whiteGlove: { id: '100062', name: 'Linen Writer’s Chair', variantId: '100062101' },
  /** $50, and $15 more with lettering. It is designed on the storefront's own page. */
  designed: { id: '100090', name: 'Create-Your-Own Ball Cap', variantId: '100090101' },
  /** $195. It is designed in the partner's frame. */
  partnerDesigned: { id: '100091', name: 'Made-to-Order Merino Scarf', variantId: '100091101' },
  giftCard: { id: '31162', name: 'Gift Card', variantId: '311620050', soldOutAmount: 300 },
  virtualGiftCard: { id: 'qm-virtual-gift-card', name: 'Virtual Gift Card', variantId: '3560762' },
  customGiftCard: { id: '000000001010', name: 'Gift Card', variantId: '000000001010' },
  donation: { id: 'DONATION', name: 'Donation to the Davrin Olvesk Foundation', variantId: 'DONATION' },
  giftBox: { id: '284208', name: 'Gift Box', variantId: '284208' },
} as const;

export const sampleCategories = {
  /** Men, then New Arrivals; it has quick filters. */
  of120: 'men-new-arrivals',
  of2000: 'archive',
  gridBreak: 'men-icons',
  alternativeQuery: 'men-linen',
  hidden: 'web-exclusives',
} as const;

export const sampleZipCodes = {
  sameDay: '10001',
  nextDay: '02116',
  neither: '59715',
  unknown: '00000',
  /** Five stores lie within 30 miles, SoHo nearest. */
  withStores: '10012',
  withoutStores: '59715',
} as const;

export const sampleStores = {
  stocked: '1001',
  alsoStocked: '1002',
  withoutStock: '1003',
  /** The café, which is closed today whichever day that is. */
  withoutPickUp: '1004',
} as const;

export const sampleSearches = {
  redirected: 'gift card',
  withoutHits: 'xylophone',
  misspelt: 'swaeter',
} as const;
