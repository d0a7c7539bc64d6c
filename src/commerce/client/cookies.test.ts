/*
 * Checks that cookies are picked by host, and that the dwsid cookie of a web session is enough for
 * another client to read what was put in the basket there.
 */
import { removeToken } from '@/commerce/storage/credentials';
import { env } from '@/framework/env/env';
import { cookieStore } from '@/platform/http/cookieStore';
import { samples } from '@/sandbox/catalogue/samples';
import { newClient } from '@/testing/commerce';
import { getCookies, getDwsidCookie } from './cookies';

const { apiConfig } = env.app.dataSource;
const polo = samples.polo.variantId;
const cap = samples.singleVariant.variantId;

it('gives the cookies of one host', async () => {
  await cookieStore.setFromResponse(apiConfig.endpoint, 'a=1; Path=/');
  await cookieStore.setFromResponse('https://elsewhere.example', 'b=2; Path=/');

  // The path and the query of the address play no part, and the cookie of the other host stays
  // out.
  expect(await getCookies(`${apiConfig.endpoint}/a/path?query`)).toBe('a=1');
});

describe('what was designed in the web view', () => {
  // Removing the token comes last, since the filling and the session still need it. The client
  // that reads the basket afterwards then has the returned cookie to go by, not this sign-in.
  async function webSession(fill: (web: ReturnType<typeof newClient>) => Promise<unknown>) {
    const web = newClient();
    await fill(web);
    await web.initSession();
    await removeToken();
    return (await getDwsidCookie(apiConfig.endpoint)) ?? '';
  }

  it('is the last line of its basket', async () => {
    const design = { c_unmadeRecipeId: 'recipe', c_unmadeSizeValue: 'M' };
    const cookie = await webSession(async (web) => {
      await web.addLines([{ productId: cap }]);
      await web.addLines([{ productId: polo, customProperties: design }]);
    });
    expect(await newClient().readWebViewCart(cookie)).toEqual({ productId: polo, customProperties: design });
  });

  it('fails when it is empty', async () => {
    const cookie = await webSession((web) => web.fetchCart());
    await expect(newClient().readWebViewCart(cookie)).rejects.toThrow('Error while adding item to cart');
  });
});
