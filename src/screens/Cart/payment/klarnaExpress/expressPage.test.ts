import { runInNewContext } from 'node:vm';
import { buildExpressPage, readExpressMessage } from './expressPage';

const SEAL = 'seal-1';
/**
 * The country differs from the expected 'US' on purpose: the result takes its country from a
 * constant, not from the buyer.
 */
const address = {
  street_address: '1 Main St',
  city: 'Boston',
  region: 'MA',
  postal_code: '02108',
  country: 'SE',
};
const buyer = {
  first_name: 'Ida',
  last_name: 'Berg',
  phone: '+16175550100',
  email: 'ida@example.com',
  address,
  age: 30,
};
const cancelled = { klarnaExpressCanceled: true };

it('takes only the known fields of the buyer', () => {
  // The strict comparison also fails on a key that is present but undefined, so it proves that
  // address2 is left out.
  expect(readExpressMessage(SEAL + JSON.stringify(buyer), SEAL)).toStrictEqual({
    addressData: {
      firstName: 'Ida',
      lastName: 'Berg',
      phone: '6175550100',
      emailAddress: 'ida@example.com',
      address1: '1 Main St',
      city: 'Boston',
      stateCode: 'MA',
      postalCode: '02108',
      countryCode: 'US',
    },
  });
});

it.each([
  ['a cancellation', `${SEAL}cancelExpressKlarna`, cancelled],
  ['a buyer without a phone', SEAL + JSON.stringify({ ...buyer, phone: '' }), cancelled],
  ['a buyer without an address', SEAL + JSON.stringify({ ...buyer, address: undefined }), cancelled],
  ['broken JSON', `${SEAL}{"first_name"`, cancelled],
  ['other text', `${SEAL}cancelExpressKlarna `, undefined],
  ['a buyer sent by another page', JSON.stringify(buyer), undefined],
  ['a cancellation sent by another page', 'cancelExpressKlarna', undefined],
])('reads %s', (_case, message, result) => {
  expect(readExpressMessage(message, SEAL)).toEqual(result);
});

describe('the page', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** Gives the messages of a page whose body has these classes at these times, and whose button is there from the start. */
  function messagesWith(classes: [ms: number, name: string][]) {
    const messages: string[] = [];
    let bodyClass = '';
    let tell = () => {};
    const element = { classList: { add() {} } };
    const button = { getElementById: () => ({ click() {} }) };
    const page = {
      setTimeout,
      ReactNativeWebView: { postMessage: (text: string) => messages.push(text) },
      document: {
        body: { classList: { contains: (name: string) => name === bodyClass } },
        querySelector: () => ({ shadowRoot: button }),
        getElementById: () => element,
      },
      MutationObserver: class {
        constructor(onChange: () => void) {
          this.observe = () => {
            tell = onChange;
          };
        }
        observe: () => void;
      },
    };
    const html = buildExpressPage({ mid: 'm', env: 'e', cdnUrl: 'https://cdn.example', seal: SEAL });
    // The pattern wants a script tag without attributes, so it finds the inline script and not the
    // tag that loads the library.
    const [, script = ''] = /<script>([\s\S]*?)<\/script>/.exec(html) ?? [];
    // The page object is both the global scope and its own `window`, so the script reaches the
    // same members either way.
    runInNewContext(script, Object.assign(page, { window: page }));
    for (const [ms, name] of classes) {
      setTimeout(() => {
        bodyClass = name;
        tell();
      }, ms);
    }
    // The last change comes at 2100 ms and a cancellation waits 500 ms more, so 5000 ms leaves
    // nothing pending.
    jest.advanceTimersByTime(5000);
    return messages;
  }

  const OPEN = 'klarna-express-button-fso-open';

  // In the late case watching starts at 1000 ms with 'a', so 'b' at 1100 counts as no closing. The
  // flow opens at 1200 and closes at 2000, which posts at 2500; 'b' at 2100 finds it already
  // closed and adds no second message.
  it.each<[string, number, [number, string][]]>([
    [
      'the sign-in that closes',
      1,
      [
        [900, OPEN],
        [2000, ''],
      ],
    ],
    [
      'one that opens late',
      1,
      [
        [900, 'a'],
        [1100, 'b'],
        [1200, OPEN],
        [2000, 'a'],
        [2100, 'b'],
      ],
    ],
    [
      'classes of the library’s own',
      0,
      [
        [900, 'a'],
        [1100, 'b'],
        [1200, OPEN],
      ],
    ],
  ])('tells after %s of %d cancellations', (_case, count, classes) => {
    expect(messagesWith(classes)).toEqual(Array(count).fill(`${SEAL}cancelExpressKlarna`));
  });
});
