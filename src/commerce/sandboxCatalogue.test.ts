/*
 * Runs the commerce data source against the sandbox shop and compares the answers with known
 * samples. Most tests ask the source for a product, a listing, a store or a setting and check the
 * normalized result; a few follow an address out of such a result and request it from the sandbox
 * itself. The listing tests run twice, once for each value of a stored switch that decides which
 * service answers. Sample ids come from one shared catalogue, so its prices, stock and counts must
 * agree with the figures expected here.
 */
import { fetchProductAssetContent } from '@/commerce/client/fetchProductAssetContent';
import { commerceDataSource as source } from '@/commerce/dataSource';
import { getProductImages } from '@/commerce/products/getProductImages';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import {
  sampleCategories,
  sampleSearches,
  sampleStores,
  samples,
  sampleZipCodes,
} from '@/sandbox/catalogue/samples';
import { sandbox } from '@/testing/sandbox';

// The sandbox and the client were written apart; these tests hold the two to each other.

describe('products', () => {
  // The price is compared as text, so "110" would not match "110.00". The first and last rows
  // share a price type: a set of fits has to be priced as "basic" too, just like a single polo.
  it.each([
    ['basic', samples.polo, '110'],
    ['sale', samples.sale, '119.99'],
    ['range', samples.range, '898'],
    ['sale-partial', samples.salePartial, '99.99'],
    ['sale-range-partial', samples.saleRangePartial, '448'],
    ['sale-range-full', samples.saleRangeFull, '178'],
    ['basic', samples.fitSet, '138'],
  ])('prices a %s product', async (priceType, { id }, price) => {
    const product = await source.fetchProduct(id);
    expect([product.priceType, product.price?.value.toString()]).toEqual([priceType, price]);
  });

  // The polo opens in Navy while the pictures are asked for in Red, so the list shows that the
  // colour passed in wins over the preselected one. The part of the address after the first "~"
  // names the picture, and the order counts as well.
  it('gives each colour its own pictures, and a set its fits', async () => {
    const polo = await source.fetchProduct(samples.polo.id);
    expect(polo.preselectedColor).toBe('Navy');
    expect(getProductImages(polo, undefined, 'Red').map(({ uri }) => uri?.split('~')[1])).toEqual([
      'red_alternate10',
      'red_lifestyle',
      'red_alternate1',
      'red_alternate2',
    ]);

    const set = await source.fetchProduct(samples.fitSet.id);
    expect(set.setProducts?.map((member) => member.c_tamselFits)).toEqual(['classic', 'customSlim', 'slim']);
  });

  it('serves a gallery’s video, whole or in pieces', async () => {
    const [video] = getProductImages(await source.fetchProduct(samples.dress.id), undefined, 'Terracotta');
    expect(video?.isVideo).toBe(true);
    const { request } = sandbox();

    // The whole file is fetched first, because its length is needed for the content-range expected
    // of the piece.
    const { byteLength } = await (await request(video?.uri ?? '')).arrayBuffer();
    // Both ends of a byte range are inclusive, so 4-7 is four bytes. In an MP4 file these hold the
    // type of the first box, "ftyp", which shows that the piece was cut at the right offset.
    const piece = await request(video?.uri ?? '', { headers: { range: 'bytes=4-7' } });
    expect([piece.status, piece.headers.get('content-range'), await piece.text()]).toEqual([
      206,
      `bytes 4-7/${byteLength}`,
      'ftyp',
    ]);
  });

  it('serves a home product’s tear sheet', async () => {
    const { imageGroups } = await source.fetchProduct(samples.lamp.id);
    // The tear sheet is listed among the image groups, but the document itself is requested under
    // /content/ in place of /image/.
    const uri = imageGroups?.['qm-tearsheetpdf']?.[0]?.uri.replace('/image/', '/content/');
    // The s flag lets the dots run across line breaks, so one pattern can check the PDF header,
    // the product's name and its height, in that order.
    expect(await (await sandbox().request(uri ?? '')).text()).toMatch(/^%PDF.*Library Table Lamp.*29" H/s);
  });

  it('follows the stock of the shop and of its stores', async () => {
    const { id, variantId, soldOutVariantId } = samples.polo;
    // Setting the stock to 0 makes a second variant unavailable beside the one that is already
    // sold out. Both must then be reported, in the order of the product's variants.
    sandbox().shop.stock.set(variantId, 0);
    const { variants } = await source.fetchProduct(id);
    expect(variants?.filter(({ available }) => !available).map((variant) => variant.id)).toEqual([
      variantId,
      soldOutVariantId,
    ]);

    expect(await source.getAvailableStoreProduct(variantId, sampleStores.withoutStock)).toMatchObject({
      c_bopis_storeInventory: [{ bopisStore: sampleStores.withoutStock, ATS: 0 }],
    });
  });

  it('counts every sample as one that a wish list keeps', async () => {
    const ids = Object.values(samples)
      .map(({ id }) => id)
      .filter((id) => id !== samples.giftBox.id);
    // The ids are compared in order, so a sample that is dropped, repeated or moved fails the
    // test. The gift box is the one sample left out.
    expect((await source.fetchAvailableProducts(ids)).map(({ id }) => id)).toEqual(ids);
  });

  // The flags depend on zip code and product together: the polo gets both deliveries at the
  // same-day zip code, while the range sample gets neither at that very place. Same-day delivery
  // comes with next-day delivery in these rows.
  it.each([
    [samples.polo, sampleZipCodes.sameDay, true, true],
    [samples.polo, sampleZipCodes.nextDay, false, true],
    [samples.polo, sampleZipCodes.neither, false, false],
    [samples.range, sampleZipCodes.sameDay, false, false],
  ])('judges local delivery, case %#', async ({ variantId }, zipCode, sameDay, nextDay) => {
    expect(await source.fetchProduct(variantId, zipCode)).toMatchObject({
      c_isEligibleForSDD: sameDay,
      c_isEligibleForNDD: nextDay,
    });
  });

  it('refuses a zip code that does not exist', async () => {
    await expect(source.fetchProduct(samples.polo.id, sampleZipCodes.unknown)).rejects.toThrow();
  });

  it('finds a variant by its barcode', async () => {
    // The barcode belongs to one variant, so the id that comes back is the variant's and not that
    // of the polo as a whole.
    expect(await source.getProductDataByUPC(samples.polo.upc)).toMatchObject({ id: samples.polo.variantId });
  });
});

// The two services name their colour refinement differently, so its id travels with the switch.
// The switch is stored as text, hence 'false' and 'true' in quotes.
describe.each([
  ['the shop API', 'false', 'c_basecolors'],
  ['the search proxy', 'true', 'color_groups_api'],
])('listings from %s', (_, proxyOn, colourId) => {
  const categoryId = sampleCategories.of120;
  beforeEach(() => setStorageValue(AsyncStorageKeys.MulesoftEnabled, proxyOn));

  it('pages through a category without a gap or a repeat', async () => {
    const pages = await Promise.all(
      [1, 2, 3, 4].map((page) => source.fetchProductIndex({ categoryId, page })),
    );
    // A page counts for 30 products at most, so four pages give 4 × 30 = 120 ids at best. A set of
    // 120 is reached only if each page is full and no id comes twice.
    const ids = pages.flatMap(({ products }) => products.slice(0, 30).map(({ id }) => id));

    expect(pages[0]).toMatchObject({ total: 120, title: 'New Arrivals' });
    expect(new Set(ids).size).toBe(120);
    expect(pages.map(({ hasNextPage }) => hasNextPage)).toEqual([true, true, true, false]);
  });

  it('gives as many products as a colour promises, each in that colour, and sorts them', async () => {
    const query = { categoryId, refinements: { [colourId]: ['Green'] }, sortBy: 'price-low-to-high' };
    const { refinements } = await source.fetchProductIndexDetails(query);
    const colours = refinements?.find(({ id }) => id === colourId)?.values;
    const { total, products } = await source.fetchProductIndex(query);
    const prices = products.map(({ price }) => Number(price?.value));

    // The count shown beside Green has to equal the total of the listing filtered by Green.
    // Staying below 120 shows that the filter has had an effect.
    expect(total).toBe(colours?.find(({ value }) => value === 'Green')?.count);
    expect(total).toBeLessThan(120);
    // Choosing Green must not remove the other colours from the choice, so Yellow is still
    // offered.
    expect(colours?.map(({ value }) => value)).toContain('Yellow');
    // One refinement colour covers several product colours: Green stands for these three, and the
    // set comparison allows no other.
    expect(new Set(products.map((product) => product.pipColorValueQuery))).toEqual(
      new Set(['HunterGreen', 'Olive', 'Sage']),
    );
    // The prices are copied before sorting, as sort works in place and would otherwise make the
    // comparison true for any order.
    expect(prices).toEqual([...prices].sort((a, b) => a - b));
  });

  it('searches by every word, and suggests a spelling', async () => {
    const { products } = await source.fetchProductIndex({ keyword: 'women’s linen dresses' });
    // Without this check an empty listing would pass the next line, which only looks for titles
    // that do not match.
    expect(products.length).toBeGreaterThan(1);
    expect(products.filter(({ title }) => !/Linen.*Dress/.test(title))).toEqual([]);
    expect((await source.fetchProductIndex({ keyword: sampleSearches.withoutHits })).total).toBe(0);

    const { productSuggestions } = await source.customSearchSuggestion(sampleSearches.misspelt);
    expect(productSuggestions).toEqual({ products: [], suggestedPhrases: ['sweater'] });
  });
});

it('shows the menu without the hidden categories, and lists an alternative query', async () => {
  const root = await source.fetchCategory('root');
  expect(root.categories.map(({ id }) => id)).toEqual([
    'men',
    'women',
    'kids',
    'home',
    'gifts',
    'sale',
    'archive',
  ]);

  // This category has to answer with linen products alone; a single other material, or an empty
  // listing, would make the sets differ.
  const { products } = await source.fetchProductIndex({ categoryId: sampleCategories.alternativeQuery });
  expect(new Set(products.map((product) => product.c_material))).toEqual(new Set(['Linen']));
});

it('finds the pick-up stores near a place, nearest first', async () => {
  const found = await source.getStores({ postalCode: '10012', radius: 25, onlyBOPIS: true });
  expect(found?.map(({ name }) => name)).toEqual(['SoHo', 'Brooklyn Heights', 'Madison Avenue']);
  // Either 6.00 PM or 7.00 PM is accepted, and the format is fixed: a dot between hours and
  // minutes.
  expect(found?.[0]?.openTime).toMatch(/^[67]\.00 PM$/);
});

it('reads the site preferences', async () => {
  const content = await fetchProductAssetContent();
  expect(content).toMatchObject({ klarna: true, giftCards: { customPGC: samples.customGiftCard.id } });
  // Only the end of the redirect is fixed, so the link may have any scheme as long as it leads to
  // product 31162.
  expect(content.searchRedirects[sampleSearches.redirected]).toMatch(/:\/\/product\/31162$/);
});
