/*
 * Breaks the app's reads, checks that no screen passes the failure off as an empty answer, then
 * mends the outage and expects the content once the shopper returns to the app. The places are put
 * together for a brand and a kind of shopper and cut into journeys. A journey prepares its shopper
 * and basket once, then takes each place through the same order: break, launch, open, check, mend,
 * return. The tests at the end do likewise for pictures, and take a second page, loaded after the
 * outage, as the measure.
 */
import type { Page } from '@playwright/test';
import { chunk } from 'es-toolkit/array/chunk';
import { difference } from 'es-toolkit/array/difference';
import { uniq } from 'es-toolkit/array/uniq';
import { App } from '@/e2e/support/App';
import { appLink } from '@/e2e/support/appLink';
import { currentShopper } from '@/e2e/support/bag';
import { listingLink } from '@/e2e/support/listing';
import { bottomTabs, button } from '@/e2e/support/locators';
import { type Brand, EMPTY, routeSamples } from '@/e2e/support/routeSamples';
import { shownPictures } from '@/e2e/support/shownPictures';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { wordsOn } from '@/e2e/support/wordsOn';
import { sampleCategories, sampleStores, samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import type { LoggedRequest } from '@/sandbox/http/requestLog';
import { shopSamples } from '@/sandbox/shop/shopSamples';

/**
 * The places of a journey share one test and its time limit, so a larger number makes fewer but
 * longer tests.
 */
const ROUTES_PER_JOURNEY = 8;
/** In turn, the screens' reads fail by a proxy's answer, a dropped connection or silence. */
const FAILURES: Failure[] = [{ status: 200, body: { error: 'Blocked' } }, 'drop', 'stall'];
/**
 * Keeps a breakage up through any number of retries, until mend is called.
 */
const UNTIL_MENDED = { times: Number.POSITIVE_INFINITY };

/** All that is read but for who the shopper is: also the bag, the site's settings, and whether there is what a link names. */
const isRead = ({ method, path }: LoggedRequest) =>
  (method === 'GET' || /fetchInbox|einstein/.test(path)) && !/\/(images|slas)|\/customers\/[^/]+$/.test(path);

/**
 * Waits for the wish to reach localStorage, because the test launches the app again soon after and
 * what was not stored by then could be lost.
 */
async function wishForFirst(page: Page) {
  await button(page, 'Favorite').first().click();
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).toContain('WISHLIST');
}

interface Place {
  pattern: string;
  /** A path of the app, or of the website. */
  path: string;
  /**
   * Each of these must be found after the outage, in whatever order they stand on the page.
   */
  shows: RegExp[];
  /** What a link names can be told once it is opened again. */
  isWebsiteLink?: boolean;
}

/** The routes whose sample says what their reads bring. */
const READING =
  /order|address-book|payments|wallet|reviews|pindex|product\/:productId$|Stores-Details|for-you|discover|core|feed|calendar|qmmag|shop\/:category/;
/**
 * Tested against a route's pattern, not its path. Such a place is opened by its address on the
 * site instead of an app link.
 */
const WEBSITE_LINK = /\.html$|^\/:categories\+\/r/;

/**
 * A route must be picked by one of the first two expressions and then survive the exclusions: a
 * pattern that ends in "review" is dropped, while one that ends in "reviews" stays. The sample's
 * single text becomes a list, because a place may ask for several.
 */
const routesOf = (brand: Brand): Place[] =>
  routeSamples(brand)
    .filter(({ pattern }) => READING.test(pattern) || WEBSITE_LINK.test(pattern))
    .filter(({ pattern }) => !/summary|review$|not-placed/.test(pattern))
    .map(({ shows, ...route }) => ({
      ...route,
      shows: [shows],
      isWebsiteLink: WEBSITE_LINK.test(route.pattern),
    }));

/** With something in the bag, and on the wishlist. */
const BAG: Place = {
  pattern: '/cart',
  path: 'cart',
  shows: [/The Everyday Cotton Polo Shirt/, /Your Wishlist/, /Klarna/],
};

/**
 * The two places of a guest fit into one journey; a member's list grows with the brand's routes
 * and is cut into several when it exceeds eight.
 */
const PLACES: Record<'guest' | 'member', (brand: Brand) => Place[]> = {
  guest: () => [BAG, { pattern: '/sign-in', path: 'sign-in', shows: [/Google/] }],
  member: (brand) => [
    ...routesOf(brand),
    ...(brand === 'qm' ? [{ pattern: '/stores', path: 'stores', shows: [/Store Details/] }] : []),
    BAG,
    { pattern: '/cart/checkout', path: 'cart/checkout', shows: [/Portland|The Everyday Cotton Polo Shirt/] },
  ],
};

for (const brand of ['qm', 'tamsel'] as const) {
  for (const shopper of ['guest', 'member'] as const) {
    for (const [part, places] of chunk(PLACES[shopper](brand), ROUTES_PER_JOURNEY).entries()) {
      test(`${brand}: what a ${shopper} could not read never looks like an empty answer, and is there at the next return (${part + 1})`, async ({
        app,
        page,
        sandbox,
      }) => {
        // Triples the time limit, as every place adds a launch, a fixed wait of two seconds and a
        // return.
        test.slow();
        // The store is written into the sandbox's own profile before the launch, so the app does
        // not meet this member without one.
        const { profile } = sandbox.shop.members.get(shopSamples.member.id) ?? {};
        Object.assign(profile ?? {}, { c_mystore: sampleStores.stocked });
        await app.launch({ brand, link: listingLink(sampleCategories.of120) });
        if (shopper === 'member') await signIn(page);
        else await wishForFirst(page);
        // Comes after the sign-in, so that the current shopper is the one who goes on the journey.
        // The basket is filled in the sandbox and not on the page; the launch at each place lets
        // the app read it.
        sandbox.shop.putInBasket(await currentShopper(sandbox), samples.polo.variantId);

        for (const [index, { pattern, path, shows, isWebsiteLink }] of places.entries()) {
          await test.step(pattern, async () => {
            const open = () => app.openLink(isWebsiteLink ? `${app.origin}/${path}` : appLink(path));
            // Places 0, 3 and 6 of a journey get the proxy's answer, 1, 4 and 7 a dropped
            // connection, 2 and 5 silence. The fallback only satisfies the type, since the
            // remainder is always a valid index.
            const failure = FAILURES[index % FAILURES.length] ?? 'drop';
            // In force before the launch, so that the reads made while starting fail as well as
            // those of the place itself.
            const outage = sandbox.breakRequest(isRead, failure, UNTIL_MENDED);
            await app.launch({ brand });
            await expect(bottomTabs(page)).toBeVisible();
            await open();
            // Nothing marks the moment at which a false empty answer would appear, so it is given
            // two seconds.
            await page.waitForTimeout(2000);
            // Soft, so that one place at fault is noted and the rest of the journey still runs.
            expect.soft(await wordsOn(page), `${pattern}, during the outage`).not.toMatch(EMPTY);

            outage.mend();
            await app.leaveAndReturn();
            if (isWebsiteLink) await open();
            for (const text of shows)
              await expect.soft.poll(() => wordsOn(page), `${pattern}, after the outage`).toMatch(text);
          });
        }
      });
    }
  }

  for (const [place, link] of [
    ['first tab', undefined],
    ['listing', listingLink(sampleCategories.of120)],
  ]) {
    test(`${brand}: pictures of the open ${place} that could not be loaded come with the return`, async ({
      app,
      context,
      page,
      sandbox,
    }) => {
      const outage = sandbox.breakRequest('GET /images/', 'drop', UNTIL_MENDED);
      await app.launch({ brand, link });
      // Each is tried twice.
      const asked = () => sandbox.requests.map(({ url }) => url).filter((url) => url.startsWith('/images/'));
      // All requests less the distinct addresses leaves the repeats: four requests for three
      // pictures make 4 - 3 = 1, so a second try has begun.
      await expect.poll(() => asked().length - uniq(asked()).length).toBeGreaterThan(0);
      expect(await shownPictures(page)).toEqual([]);
      outage.mend();
      await app.leaveAndReturn();

      // Opened only after the outage is mended, so its pictures load undisturbed and tell what the
      // first page should show.
      const other = await context.newPage();
      await new App(other, app.origin).launch({ brand, link });
      // A link opens its page after the first tab, whose pictures may come first.
      const lacking = async () => {
        // Read again at each poll, as the second page may itself still be loading.
        const expected = await shownPictures(other);
        // Nothing expected would leave no difference and pass at once. The made-up entry keeps the
        // poll going until the second page shows a picture.
        return expected.length > 0 ? difference(expected, await shownPictures(page)) : ['any'];
      };
      await expect.poll(lacking).toEqual([]);
    });
  }
}
