/*
 * Exercises `productNormalizer` from whole documents to whole records, covering prices, colours,
 * pictures, sets and home products, with `getSceneOverrideType` also called directly. Documents
 * are built by shared helpers and overridden member by member, so each case shows just the data
 * that it depends on.
 */
import type { ProductDocument } from '@/commerce/wire/product';
import { env } from '@/framework/env/env';
import { attribute, imageGroup, masterDocument, variantEntry } from '@/testing/documents';
import { getSceneOverrideType } from './getSceneOverrideType';
import { productNormalizer } from './productNormalizer';

const LIST = 'vevozadurodu-us-usd-list-prices';

const uris = ({ images }: { images: { uri: string }[] }) => images.map(({ uri }) => uri);

/**
 * Options and variants start with Navy while the pictures start with Red. That difference lets a
 * test tell whether a colour came from the option or from the first picture.
 */
const shirt = (members?: Partial<ProductDocument>) =>
  masterDocument({
    variation_attributes: [attribute('colorname', 'Navy', 'Red')],
    variants: [variantEntry({ colorname: 'Navy' }), variantEntry({ colorname: 'Red' })],
    image_groups: ['large', 'lifestyle', 'alternate10', 'alternate1'].flatMap((viewType) => [
      imageGroup(viewType, 'Red'),
      imageGroup(viewType, 'Navy'),
    ]),
    ...members,
  });

// Also puts back the brand name that the image tests replace, so that it can't leak into the next
// test.
afterEach(() => jest.restoreAllMocks());

// An expected text reads type, lowest price, highest price, lowest list price, highest list price,
// with a dash for a missing amount. For `70/100` and `80/100` the selling prices differ but the
// list prices don't, which gives `sale-partial 70 80 100 -`.
describe('prices', () => {
  // Each variant is "selling price/list price".
  it.each<[string[], Partial<ProductDocument>, string]>([
    [['80/100', '80/100'], {}, 'sale 80 - 100 -'],
    [['80/100', '90/120'], {}, 'sale-range-full 80 90 100 120'],
    [['80/100', '120/120'], {}, 'sale-range-partial 80 120 100 120'],
    [['70/100', '80/100'], {}, 'sale-partial 70 80 100 -'],
    [['80/100', '100/100'], {}, 'sale-partial 80 100 100 -'],
    [['80.00000000000001/100', '80/100'], { price: 79.99999999999999 }, 'sale 80 - 100 -'],
    [['80.00000000000001/80'], {}, 'basic 80 - 80 -'],
    [['50/50', '90/90'], { price: 50, price_max: 90 }, 'range 50 90 50 90'],
    [['50/50', '90/90'], { price: 50 }, 'basic 50 90 50 90'],
    [['0/0', '19.9/19.90'], {}, 'basic 19.9 - 19.9 -'],
    [[], { price: 0 }, 'basic 0 - - -'],
    [[], { price: 60, prices: { [LIST]: 75 } }, 'sale 60 - 75 -'],
    [[], {}, 'basic - - - -'],
  ])('a master of %j with %j is "%s"', (prices, members, expected) => {
    const pairs = prices.map((pair) => pair.split('/'));
    // The ids `v0`, `v1` and so on tie each variant to its entry in `c_priceBooks`, which is
    // looked up by `product_id`.
    const product = productNormalizer(
      masterDocument({
        variants: pairs.map(([price], index) => ({ product_id: `v${index}`, price: Number(price) })),
        c_priceBooks: Object.fromEntries(
          pairs.map(([, list = ''], index) => [`v${index}`, { [LIST]: list }]),
        ),
        ...members,
      }),
    );
    const amounts = [product.price, product.maxPrice, product.originalPrice, product.originalPriceMax];
    expect([product.priceType, ...amounts.map((money) => money?.value ?? '-')].join(' ')).toBe(expected);
  });

  it('puts a variant on sale whenever its list price differs, in the currency of its document', () => {
    // The id differs from the `master_id`, so the document is priced as a variant and not as a
    // master.
    const variant = { id: 'v', master: { master_id: 'shirt' }, price: 100, currency: 'EUR' };
    // A list price of 90 is below the price of 100 and still makes a sale.
    expect(productNormalizer({ ...variant, prices: { [LIST]: 90 } })).toMatchObject({
      priceType: 'sale',
      price: { currencyCode: 'EUR' },
    });
    // Equal amounts leave no original price to show.
    expect(productNormalizer({ ...variant, prices: { [LIST]: 100 } })).toMatchObject({
      priceType: 'basic',
      originalPrice: undefined,
    });
  });

  it("prices a set over its products' variants, with their own price books and colour filters", () => {
    // Both the set and its product have a price book for Navy. The product's 125 has to win over
    // the set's 500.
    const set = productNormalizer({
      id: 'set',
      type: { set: true },
      c_priceBooks: { Navy: { [LIST]: '500' } },
      set_products: [
        shirt({
          c_filteredColors: ['Navy'],
          c_priceBooks: { Navy: { [LIST]: '125' } },
          product_promotions: [{ promotion_id: 'A' }, { promotion_id: '' }],
        }),
      ],
    });
    // Red is filtered out by the set product's own list, as the set has none.
    expect(set.variants.map(({ id }) => id)).toEqual(['Navy']);
    expect(`${set.priceType} ${set.originalPrice?.value}`).toBe('sale 125');
    // Promotions come from the set's product, and the blank id is dropped.
    expect(set.promotions).toEqual(['A']);
  });
});

it("has a variant's values in the order of its product's options, however they were sent", () => {
  const size = attribute('primarysize', 'M');
  const colour = attribute('colorname', 'Navy');
  // Sent in an order that matches neither product. Neither has `length` among its options, so that
  // value is expected last in both.
  const variants = [variantEntry({ length: '30', primarysize: 'M', colorname: 'Navy' })];
  const set_products = [
    [colour, size],
    [size, colour],
  ].map((variation_attributes, index) =>
    masterDocument({ id: `fit${index}`, variation_attributes, variants }),
  );
  const set = productNormalizer({ id: 'set', set_products });
  const orders = [
    ['colorname', 'primarysize', 'length'],
    ['primarysize', 'colorname', 'length'],
  ];
  expect(set.variants.map(({ optionValues }) => optionValues.map(({ name }) => name))).toEqual(orders);
});

describe('colours and images', () => {
  it('drops the values, variants and pictures of a filtered colour', () => {
    // The filter sits on the document alone; options, variants and pictures each have to follow
    // it.
    const product = productNormalizer(shirt({ c_filteredColors: ['Red'] }));
    expect(product.options?.[0]?.values.map(({ value }) => value)).toEqual(['Red']);
    expect(product.variants.map(({ id }) => id)).toEqual(['Red']);
    expect(product.imageGroups?.large?.map(({ optionValue }) => optionValue)).toEqual(['Red']);
  });

  it('keeps every picture, and takes its colour from the first, when no colour is on offer', () => {
    // The empty filter leaves no option value to start from, and an empty colour set turns off the
    // picture filter. Red then comes from the first coloured picture.
    const product = productNormalizer(shirt({ c_filteredColors: [] }));
    expect(product).toMatchObject({ variants: [], preselectedColor: 'Red' });
    expect(product.imageGroups?.large).toHaveLength(2);
  });

  it('keeps a colourless large picture only for a create-your-own product', () => {
    // The group has no colour at all, and its second picture has no link, so one picture at most
    // can be kept.
    const image_groups = [{ view_type: 'large', images: [{ link: '/shell?w=1' }, { alt: 'no link' }] }];
    // Navy and Red are on offer, so a large group of no colour is dropped here.
    expect(productNormalizer(shirt({ image_groups })).imageGroups).toEqual({});
    // No picture matches Navy, so the fallback takes the large one. The link already has a query,
    // hence the preset is joined with `&`.
    expect(uris(productNormalizer(shirt({ image_groups, c_isCYOProduct: true })))).toEqual([
      '/shell?w=1&$qmapp$',
    ]);
  });

  // An override moves its view type to the front without repeating it: `large` leads and is not
  // listed again at the end. The `tamsel` row shows that this brand ignores the document's
  // override.
  it.each([
    ['vevozadurodu', undefined, ['alternate10', 'lifestyle', 'large']],
    ['vevozadurodu', 'alternate1', ['alternate1', 'alternate10', 'lifestyle', 'large']],
    ['vevozadurodu', 'large', ['large', 'alternate10', 'lifestyle']],
    ['tamsel', 'alternate1', ['lifestyle', 'alternate10', 'large']],
  ] as const)('%s with the override %s leads with %j of the first colour', (brand, override, viewTypes) => {
    jest.replaceProperty(env.app, 'name', brand);
    const product = productNormalizer(shirt({ c_Scene7Override: override }));
    // Navy is the first option value and wins although each group of pictures lists Red first.
    expect(uris(product)).toEqual(viewTypes.map((viewType) => `/image/${viewType}-Navy?$qmapp$`));
  });

  // The set hands its view type `alternate1` down to its products. A lone product with the same
  // override takes Red from its first picture of that type; with two products, both start with
  // their first option value, Navy.
  it("starts a set's product in the colour of the set's picture only when it is the only one", () => {
    const member = shirt({ c_Scene7Override: 'alternate1' });
    const colors = (set_products: ProductDocument[]) =>
      productNormalizer({ id: 'set', c_Scene7Override: 'alternate1', set_products }).setProducts?.map(
        ({ preselectedColor }) => preselectedColor,
      );
    expect(colors([member])).toEqual(['Red']);
    expect(colors([member, member])).toEqual(['Navy', 'Navy']);
  });

  // The keys are tried in the order `women-new`, `women-knits`, `women-clothing`. The code
  // `men-knits` is turned into `women-knits` first, so an entry under the men's key is not used
  // and the last row ends with the default.
  it.each([
    [{ 'women-new': 'a', 'women-knits': 'b', 'women-clothing': 'c' }, 'a'],
    [{ 'men-knits': 'x', 'women-knits': 'b', 'women-clothing': 'c' }, 'b'],
    [{ 'men-knits': 'x', 'women-clothing': 'c' }, 'c'],
    [{ 'men-knits': 'x' }, 'default'],
  ])("shows a men's product in a women's listing with %j as %s", (main, expected) => {
    expect(getSceneOverrideType('default', JSON.stringify({ main }), 'women-new', 'men-knits')).toBe(
      expected,
    );
  });

  it('shows a rug in its first colour that can be bought', () => {
    const id = 'home-rugs-colorname';
    // Sand comes first everywhere but its variant can't be ordered, so Slate must be both the
    // colour and the picture.
    const rug = masterDocument({
      c_CategoryCode: 'home-rugs',
      variation_attributes: [attribute(id, 'Sand', 'Slate')],
      variants: [variantEntry({ [id]: 'Sand' }, { orderable: false }), variantEntry({ [id]: 'Slate' })],
      image_groups: [imageGroup('lifestyle', 'Sand', id), imageGroup('lifestyle', 'Slate', id)],
    });
    const product = productNormalizer(rug);
    expect(product).toMatchObject({
      isCustomHomePDP: true,
      customColorOptionId: id,
      preselectedColor: 'Slate',
    });
    // There is no large group, so the lifestyle picture stands alone.
    expect(uris(product)).toEqual(['/image/lifestyle-Slate?$qmapp$']);
    // The rug code has to match exactly; a longer one is no home product page.
    expect(productNormalizer({ ...rug, c_CategoryCode: 'home-rugs-pads' }).isCustomHomePDP).toBe(false);
  });
});

it('survives broken JSON attributes and tidies the description', () => {
  // The category code matters here: without it or a listing category, the override text would not
  // be read at all.
  const product = productNormalizer({
    id: 'lamp',
    long_description: '<ul>\n <li>Brass  base</li> <li>Linen</li></ul>',
    inventory: { stock_level: 0, orderable: true },
    c_CategoryCode: 'decor',
    c_dimensionData: '[{',
    c_scene7OverrideJSON: 'null',
    c_subhead: 'Hand made',
  });
  // Stock of 0 makes the lamp unavailable even though it is marked orderable. Only white space
  // before `<li` is removed, so the double space inside the text stays.
  expect(product).toMatchObject({
    description: '<ul><li>Brass  base</li><li>Linen</li></ul>',
    available: false,
    images: [],
    preselectedColor: '',
    c_dimensionData: undefined,
    c_subhead: 'Hand made',
  });
  // The override text serves to choose pictures and is not copied to the record.
  expect(product).not.toHaveProperty('c_scene7OverrideJSON');
});
