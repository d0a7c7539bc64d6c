// A third party's stand-in for the commercetools API, with a small catalogue. It prints its address when ready.
// It runs as a process of its own, because it is an ES module and wants Node's own globals.
import { CommercetoolsMock } from '@labdigital/commercetools-mock';
import { fillGaps, TAX_RATE } from './fillGaps.mjs';

const { app } = new CommercetoolsMock({
  enableAuthentication: true,
  validateCredentials: true,
  silent: true,
});
// Has to come before `listen`, because Fastify takes no more hooks once it has started.
fillGaps(app);
/**
 * Port 0 lets the system choose a free one, so several servers can run side by side.
 */
const origin = await app.listen({ host: '127.0.0.1', port: 0 });

const granted = await app.inject({
  method: 'POST',
  url: '/oauth/token?grant_type=client_credentials',
  headers: { authorization: `Basic ${btoa('admin:admin')}` },
});

/**
 * Creates one resource with the token granted above and returns its answer, whose id later
 * resources refer to. A refusal throws, which ends the process before its address is printed, so
 * the starter sees a failed start instead of a partly filled shop.
 */
async function create(resource: string, payload: object): Promise<{ id: string }> {
  const headers = { authorization: `Bearer ${granted.json().access_token}` };
  const answer = await app.inject({ method: 'POST', url: `/shop/${resource}`, headers, payload });
  if (answer.statusCode >= 400) throw new Error(`${resource}: ${answer.body}`);
  return answer.json();
}

/**
 * Amounts are in cents: `usd(790)` is $7.90.
 */
const usd = (centAmount: number) => ({ currencyCode: 'USD', centAmount });

const zone = await create('zones', { name: 'United States', locations: [{ country: 'US' }] });
/**
 * Uses the rate that `fillGaps` applies to the goods, so shipping and goods are taxed alike. The
 * price excludes the tax, which is added on top.
 */
const { id: taxId } = await create('tax-categories', {
  name: 'Standard',
  rates: [{ name: 'Sales tax', amount: TAX_RATE, includedInPrice: false, country: 'US', state: 'NY' }],
});
const taxCategory = { typeId: 'tax-category', id: taxId };
const productType = await create('product-types', { name: 'Clothing', description: 'Clothing' });
const shirts = await create('categories', {
  name: { en: 'Shirts' },
  slug: { en: 'shirts' },
  orderHint: '0.1',
});

// Shipping turns free at $150.50. A linen and an oxford shirt come to 14,490 cents and pay for it;
// a second oxford makes 16,480 and does not.
await create('shipping-methods', {
  name: 'Ground',
  isDefault: true,
  taxCategory,
  zoneRates: [
    { zone: { typeId: 'zone', id: zone.id }, shippingRates: [{ price: usd(790), freeAbove: usd(15_050) }] },
  ],
});

/**
 * 1000 permyriad is 1000 / 10,000, or 10%: an oxford shirt at 1990 loses 199. It takes effect only
 * through the code created next, which needs this discount's id.
 */
const discount = await create('cart-discounts', {
  name: { en: 'Welcome' },
  value: { type: 'relative', permyriad: 1000 },
  cartPredicate: '1 = 1',
  target: { type: 'lineItems', predicate: '1 = 1' },
  sortOrder: '0.5',
  requiresDiscountCode: true,
});
await create('discount-codes', {
  code: 'WELCOME',
  cartDiscounts: [{ typeId: 'cart-discount', id: discount.id }],
});

// Makes 22 products, all in the one category.
for (const [slug, name, cents] of [
  ['oxford', 'Oxford Shirt', 1990],
  ['linen', 'Linen Shirt', 12_500],
  // More than the platform puts on a page.
  ...Array.from({ length: 20 }, (_, n) => [`polo-${n + 1}`, `Polo ${n + 1}`, 4500] as const),
] as const) {
  // S becomes the master variant, M and L the others. SKUs join slug and size, as in `oxford-S` or
  // `polo-20-L`, and tests name them when they fill a cart.
  const [masterVariant, ...variants] = ['S', 'M', 'L'].map((size) => ({
    sku: `${slug}-${size}`,
    prices: [{ value: usd(cents), country: 'US' }],
    attributes: [
      { name: 'size', value: size },
      { name: 'color', value: { key: 'navy', label: { en: 'Navy' } } },
      { name: 'fabric', value: 'Cotton' },
    ],
  }));
  await create('products', {
    name: { 'en-US': '', en: name },
    slug: { en: slug },
    productType: { typeId: 'product-type', id: productType.id },
    categories: [{ typeId: 'category', id: shirts.id }],
    taxCategory,
    masterVariant,
    variants,
    publish: true,
  });
}

// Comes after the whole catalogue is in place, since the reader takes the first output as the sign
// to begin. Nothing else may be written to standard output before it, or that would be read as the
// address.
process.stdout.write(origin);
// Ends with whoever started it.
process.stdin.on('end', () => process.exit()).resume();
