/*
 * Patches the commercetools mock through Fastify hooks, so that its answers carry what the app
 * reads from the real platform. One hook steps in before the handler, one reworks the answer
 * object before it is serialized, and one replaces the finished text. Two of them call the server
 * again with the caller's own authorization, and those inner requests run through the same hooks.
 */
import type { Cart, ProductProjection } from '@commercetools/platform-sdk';
import type { CommercetoolsMock } from '@labdigital/commercetools-mock';

export const TAX_RATE = 0.1;

function withPricesAndStock(product: ProductProjection) {
  // The master goes through the same mapping as the other variants and is taken off the front
  // again. `price` becomes the first listed price, or undefined if there is none.
  const [masterVariant, ...variants] = [product.masterVariant, ...product.variants].map((variant) => ({
    ...variant,
    price: variant.prices?.[0],
    availability: { isOnStock: true, availableQuantity: 5 },
  }));
  return { ...product, masterVariant, variants };
}

/**
 * Adds tax on the goods to a total that so far covers shipping alone. With a gross of 869 and
 * lines of 1990, the tax is 199 and the new gross 869 + 1990 + 199 = 3058. The tax is rounded
 * once, on the sum of the lines. A cart without `taxedPrice` gets none.
 */
function withTaxedLines({ taxedPrice, ...cart }: Cart) {
  if (!taxedPrice) return cart;
  const net = cart.lineItems.reduce((sum, { totalPrice }) => sum + totalPrice.centAmount, 0);
  const amount = { ...taxedPrice.totalGross, centAmount: Math.round(net * TAX_RATE) };
  const totalGross = { ...amount, centAmount: taxedPrice.totalGross.centAmount + net + amount.centAmount };
  return {
    ...cart,
    taxedPrice: { totalGross, taxPortions: [...taxedPrice.taxPortions, { rate: TAX_RATE, amount }] },
  };
}

/** What the platform does and its stand-in does not. */
export function fillGaps(app: CommercetoolsMock['app']) {
  // It cannot filter by category. Our one category holds every product.
  app.addHook('preHandler', async ({ query, headers: { authorization } }, reply) => {
    const { filter } = Object(query);
    // Matches both `categories.id:"x"` and `categories.id:subtree("x")`, giving x. Other filters
    // pass through untouched.
    const [, id] = /^categories\.id:(?:subtree\()?"([^"]+)"/.exec(filter) ?? [];
    if (!id) return undefined;
    // Cleared so that the mock's handler does not meet a filter it cannot apply. A known category
    // then lists all products, an unknown one an empty page.
    Object(query).filter = undefined;
    const category = await app.inject({ url: `/shop/categories/${id}`, headers: { authorization } });
    return category.statusCode === 200
      ? undefined
      : reply.send({ results: [], total: 0, count: 0, offset: 0, limit: 20 });
  });

  // It expands no references of the active cart.
  app.addHook('onSend', async ({ url, headers: { authorization } }, _reply, payload) => {
    // Matches only with a query string, since that is where an expansion is asked for. The inner
    // request goes to `/carts/`, which this pattern does not match, so the hook does not call
    // itself endlessly.
    const [, search] = /^\/shop\/me\/active-cart(\?.*)/.exec(url) ?? [];
    const { id } = search ? JSON.parse(String(payload)) : {};
    // An answer without an id, such as an error, goes out as it is.
    if (!id) return payload;
    return (await app.inject({ url: `/shop/me/carts/${id}${search}`, headers: { authorization } })).payload;
  });

  // It gives a single product neither price nor stock, and taxes only the shipping.
  app.addHook('preSerialization', async (_request, _reply, payload) => {
    const answer = Object(payload);
    if (answer.masterVariant) return withPricesAndStock(answer);
    // The first result decides whether a list holds carts. An empty list falls through unchanged.
    if (answer.results?.[0]?.lineItems) return { ...answer, results: answer.results.map(withTaxedLines) };
    return answer.lineItems ? withTaxedLines(answer) : payload;
  });
}
