/*
 * Drives the app's web views through the Phone object: the settings a page gets, what the shopper
 * reads when an address is broken or a load fails, and how back, links and redirects behave. Tests
 * about stories call publish first, because it rewrites the inbox answer on its way to the app and
 * its links exist only once that answer has passed. Tests about payments go through openPayment.
 * How loads end, forward or redirect is set on phone.views.webPages before the step that depends
 * on it.
 */
import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { onPhone, signIn } from './onPhone';
import type { Phone } from './Phone';

test(
  'on Android a web page opens no window outside the app, and does not learn where the shopper is',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('faq'));
    expect(phone.propsOf('RNCWebView')).toMatchObject([
      { geolocationEnabled: false, setSupportMultipleWindows: false },
    ]);
  }),
);

test(
  'a web page that a phone cannot load says so in the app’s words, and can be tried again',
  onPhone({ bundle: 'ios' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('faq'));
    const error = {
      url: 'https://shop.example/faq',
      code: -1009,
      domain: 'NSURLErrorDomain',
      description: '',
    };
    // The error event is fired at the view by hand, so no load has to fail for real. The pattern
    // /./ accepts a web page of whatever name, as long as it has one.
    phone.views.fire(await phone.find('web page', /./), 'topLoadingError', error);
    await phone.see(/Something went wrong/);
    expect(phone.words()).not.toContain(error.domain);
    await phone.press('button', 'Try again');
    expect(phone.words()).not.toContain('Something went wrong');
  }),
);

/** Has each story be an article at one of these addresses. Gives the links to the stories. */
function publish(sandbox: Sandbox, addresses: string[]): Map<string, string> {
  // Returned empty and filled later, when the callback runs. A caller must look up a link only
  // after the inbox has been fetched; before that, get gives undefined.
  const links = new Map<string, string>();
  sandbox.alterAnswers((document, { url }) => {
    if (!url.includes('fetchInbox') || !Array.isArray(document)) return document;
    return document.map((record, index) => {
      // Addresses are dealt out by position: the first record gets addresses[0], and records
      // beyond the end of the list keep their own story. If the inbox has fewer records than there
      // are addresses, the surplus ones get no link.
      const address = addresses[index];
      if (address === undefined) return record;
      links.set(address, appLink(`core/${record.id}`));
      // The message is JSON inside JSON, so it is parsed, changed and turned into a string again.
      // The story is replaced as a whole, while the rest of the content stays.
      const message = JSON.parse(record.message);
      const content = { ...message.content, story: { html: { link: address } } };
      return { ...record, message: JSON.stringify({ ...message, content }) };
    });
  });
  return links;
}

/**
 * Published address on the left, the address that must load on the right. A line break and outer
 * spaces vanish, inner spaces become %20 in path and query alike, and scheme and host end up in
 * lower case.
 */
const PAGES = {
  ' https://blog.example/linen\nshirt ': 'https://blog.example/linenshirt',
  'HTTPS://Blog.example/Linen shirt?q=a b': 'https://blog.example/Linen%20shirt?q=a%20b',
};
/**
 * None of these may reach a web view. The first two need care, since the URL standard's parser
 * mends missing slashes after "https:" and would accept them.
 */
const NOWHERE = [
  'https:/blog.example/linen',
  'https:blog.example/linen',
  'https://',
  'https://blog example/linen',
  '//blog.example/linen',
  'www.blog.example/linen',
  'javascript:alert(1)',
  'data:text/html,Linen',
  'about:blank',
];
/**
 * Only the space in front goes; "TEL:" keeps its capitals when the link is handed over.
 */
const OTHER_APPS = {
  ' mailto:care@blog.example': 'mailto:care@blog.example',
  'TEL:555-0142': 'TEL:555-0142',
};

for (const bundle of ['ios', 'android'] as const)
  test(
    `a story's mistyped address ends neither the app nor in an endless load on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone, sandbox) => {
      // 2 pages, 9 dead addresses and 2 links for other apps make 13, so the inbox needs at least
      // 13 stories for each address to get its link.
      const links = publish(sandbox, [...Object.keys(PAGES), ...NOWHERE, ...Object.keys(OTHER_APPS)]);
      const open = async (address: string) => {
        await phone.openLink(links.get(address) ?? '');
        await phone.wait(5000);
      };
      await phone.press('tab', 'Discover');

      for (const [address, page] of Object.entries(PAGES)) {
        await open(address);
        expect(await phone.addressOn(/./)).toBe(page);
        await phone.press('button', 'Back');
      }
      for (const address of NOWHERE) {
        await open(address);
        await phone.see(/Something went wrong/);
        // The address is passed as the message, because a failure inside the loop would not tell
        // which entry caused it.
        expect(phone.propsOf('RNCWebView'), address).toEqual([]);
        await phone.press('button', 'Back');
      }
      for (const [address, link] of Object.entries(OTHER_APPS)) {
        await open(address);
        expect(phone.openedOutside.at(-1)).toBe(link);
        // With the m flag, ^Back$ matches a line of its own. No screen with a Back button may
        // remain, which is why this loop, unlike the two before it, presses none.
        expect(phone.words()).not.toMatch(/^Back$/m);
      }
      // Counts over the whole test: had one of the pages or dead addresses been handed to another
      // app as well, there would be more than two.
      expect(phone.openedOutside).toHaveLength(2);
    }),
  );

test(
  'only a press tries again to open the app that a story’s address belongs to',
  onPhone({ bundle: 'ios' }, async (phone, sandbox) => {
    const link = 'mailto:care@blog.example';
    const links = publish(sandbox, [link]);
    phone.lacksOtherApps = true;
    await phone.press('tab', 'Discover');
    await phone.openLink(links.get(link) ?? '');
    await phone.see(/Something went wrong/);

    // The other app becomes available while the shopper is away. Coming back must not open it
    // unasked, so the list is still empty until "Try again" is pressed.
    await phone.leave();
    phone.lacksOtherApps = false;
    await phone.comeBack();
    expect(phone.openedOutside).toEqual([]);
    await phone.press('button', 'Try again');
    expect(phone.openedOutside).toEqual([link]);
  }),
);

for (const { bundle, page, breaksOff } of [
  { bundle: 'ios' as const, page: 'https://blog.example/linen', breaksOff: true },
  { bundle: 'android' as const, page: 'https://blog.example/linen.pdf', breaksOff: false },
])
  test(
    `a page whose load never ends comes out from behind its loader on the ${bundle} bundle`,
    onPhone({ bundle }, async (phone, sandbox) => {
      phone.views.webPages.breaksOff = breaksOff;
      const links = publish(sandbox, [page]);
      await phone.press('tab', 'Discover');
      await phone.openLink(links.get(page) ?? '');
      await phone.wait(3000);
      expect(phone.words()).not.toContain('Loading');
    }),
  );

/**
 * Leaves the phone on the payment page of the given method. The basket is filled directly in the
 * sandbox for the sample member, which saves a walk through a product page, and before the cart is
 * opened.
 */
async function openPayment(phone: Phone, { shop }: Sandbox, method: string) {
  await phone.find('tab', 'Account');
  await signIn(phone);
  shop.putInBasket(shopSamples.member.id, samples.polo.variantId);
  await phone.openLink(appLink('cart'));
  await phone.press('button', 'Checkout');
  await phone.press('button', method);
}

test(
  'Android’s back key goes back within a payment’s pages, and closes the first, or one to which that leads again',
  // The late answers make the shopper impatient.
  onPhone({ bundle: 'android', answerDelay: 100 }, async (phone, sandbox) => {
    await openPayment(phone, sandbox, 'PayPal');
    const { webPages } = phone.views;
    const first = await phone.addressOn(/^Pay with/);
    const terms = 'https://pay.example/terms';

    // The second round shows that going back once leaves the history fit for another step forward
    // and back.
    for (let visit = 0; visit < 2; visit++) {
      await phone.followLink(/^Pay with/, terms);
      await phone.pressBackKey();
      expect(await phone.addressOn(/^Pay with/)).toBe(first);
    }

    const entry = 'https://pay.example/entry';
    // The entry page forwards to the terms. The first back key returns to the entry, which
    // forwards again, so the address is still that of the terms; a second press must then close
    // the payment, or the shopper would be caught in the circle.
    webPages.forwards.set(entry, terms);
    await phone.followLink(/^Pay with/, entry);
    expect(await phone.addressOn(/^Pay with/)).toBe(terms);
    await phone.pressBackKey();
    expect(await phone.addressOn(/^Pay with/)).toBe(terms);
    await phone.pressBackKey();
    await phone.find('button', 'PayPal');
    expect(phone.propsOf('RNCWebView')).toEqual([]);
  }),
);

test(
  'on an iPhone a swipe goes back within a payment’s pages, and none stays behind its loader',
  onPhone({ bundle: 'ios' }, async (phone, sandbox) => {
    // Has to be set before the payment opens, since its first load is the one that must not leave
    // a loader behind.
    phone.views.webPages.breaksOff = true;
    await openPayment(phone, sandbox, 'PayPal');
    expect(phone.propsOf('ActivityIndicatorView')).toEqual([]);
    expect(phone.propsOf('RNCWebView')).toMatchObject([{ allowsBackForwardNavigationGestures: true }]);
  }),
);

test(
  'a release asks for a page with encryption, whoever leads there, and says so where a site has none',
  onPhone({ bundle: 'android-release' }, async (phone, sandbox) => {
    const links = publish(sandbox, ['http://blog.example/linen']);
    await phone.press('tab', 'Discover');
    await phone.openLink(links.get('http://blog.example/linen') ?? '');
    expect(await phone.addressOn(/./)).toBe('https://blog.example/linen');
    // Two visits of five taps follow the same http link ten times. Each is turned into https, and
    // so many in a row must not be mistaken for an endless redirect.
    for (let visit = 0; visit < 2; visit++) {
      // The page leads to itself, too.
      for (let tap = 0; tap < 5; tap++) await phone.followLink(/./, 'http://blog.example/wool');
      expect(await phone.addressOn(/./)).toBe('https://blog.example/wool');
      expect(phone.words()).not.toContain('Something went wrong');
      await phone.followLink(/./, 'https://blog.example/linen');
    }

    // The link is asked for with https, the site sends that back to http, and that would be turned
    // into https again. Such a circle has to end in the error message.
    phone.views.webPages.redirects.set('https://old.example/', 'http://old.example/');
    await phone.followLink(/./, 'http://old.example/');
    await phone.see(/Something went wrong/);
  }),
);
