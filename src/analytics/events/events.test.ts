/*
 * Runs the event functions through to the recorded Adobe hits and compares names, fields and
 * products strings. A test prepares the app state or a token, calls an event and then reads the
 * recording. The mock set up here is `readAppState`; the builders and the failure wrappers run as
 * written, so a swallowed error shows up as a missing hit. The counts hold only if the recording
 * and the stored token are empty when a test starts.
 */
import { getCommonEventProps } from '@/analytics/hits/getCommonEventProps';
import { readAppState } from '@/analytics/hits/readAppState';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PlacedOrderShipment } from '@/commerce/records/order';
import { setToken } from '@/commerce/storage/credentials';
import type { CommerceTokenBody } from '@/commerce/tokens/types';
import { vendorCalls } from '@/platform/vendors/recording';
import type { AppState } from '@/state/types';
import {
  aCart,
  aCartLine,
  anAccount,
  anOrder,
  anOrderLine,
  aProduct,
  aVariantProduct,
  usd,
} from '@/testing/records';
import { adobeHits } from '@/testing/vendors';
import {
  addToBagFromPdpAnalyticsEvent,
  cartCreationAnalyticsEvent,
  cartRemovalAnalyticsEvent,
  cartScreenViewEvent,
} from './bag';
import { feedImpressionAnalyticsEvent } from './engagement';
import { plpScreenViewEvent, searchResultsScreenViewEvent } from './listing';
import { orderConfirmationScreenViewEvent } from './orders';
import { colorSwatchClickAnalyticsEvent, notifyMeClickAnalyticsEvent, pdpScreenViewEvent } from './product';
import { generalScreenViewEvent } from './screenViews';
import { storeLocatorEngagementAnalyticsEvent } from './stores';
import { styleQuizSelectionAnalyticsEvent } from './styleQuiz';
import { wishlistAddAnalyticsEvent } from './wishlist';

// Jest lifts this call above the imports, so the event modules receive the mocked reader although
// their imports stand earlier in the text.
jest.mock('@/analytics/hits/readAppState');

/**
 * The name doubles as the id, so a test can tell stores apart by one word.
 */
const store = (name: string, storetype: string) => ({ id: name, name, storetype, address: {} });
const storeToken = (token: CommerceTokenBody) => setToken({ token, expiresAt: new Date() });
/**
 * The length is checked first, so a hit that was swallowed or sent twice fails here with a clear
 * count instead of as a mismatch on undefined.
 */
const onlyHit = () => {
  expect(adobeHits()).toHaveLength(1);
  return adobeHits()[0];
};

/**
 * Fills only the slices that the tests need, hence the cast. Bag and store are present in every
 * case; the account and the in-store tag are what vary. An undefined account stands for a guest.
 */
function startAppWith(account: CustomerAccount | undefined, tag?: string) {
  jest.mocked(readAppState).mockResolvedValue({
    account: { data: { loading: false, value: account } },
    cart: { data: { loading: false, value: aCart() } },
    inStore: { data: { tag }, storeDetails: { loading: false, value: store('Madison', '1') } },
  } as AppState);
}

// The reset also drops a resolved value set by an earlier test, so a test that does not call
// `startAppWith` gets undefined from the reader.
beforeEach(() => jest.mocked(readAppState).mockReset());

describe('the common properties', () => {
  // Of the four rows only the member with a tag expects `instore`. The store details are loaded in
  // all of them, so the tag and the account make the difference.
  it.each([
    ['a member in a store', anAccount(), 'store', { isemployee: 'false', instore: 'true' }],
    ['a member elsewhere', anAccount(), undefined, { isemployee: 'false' }],
    ['a guest in a store', undefined, 'store', { isemployee: 'false' }],
    ['an employee in a store', anAccount({ c_activeEmployee: true }), 'store', { isemployee: 'true' }],
  ])('describe %s', async (_who, account, tag, expected) => {
    startAppWith(account, tag);
    // `toStrictEqual` also rejects keys whose value is undefined, so `instore` has to be left out
    // altogether, not just unset.
    expect(await getCommonEventProps()).toStrictEqual(expected);
  });

  // A failed state read must not cost the hit: it still goes out, with `isemployee` as 'false' and
  // the event's own data intact.
  it('fall back when the state cannot be read', async () => {
    jest.mocked(readAppState).mockRejectedValue(new Error('no store'));
    await styleQuizSelectionAnalyticsEvent('colors', 'navy');
    expect(onlyHit()?.data).toMatchObject({ isemployee: 'false', selectedcolors: '[navy]' });
  });
});

describe('actions', () => {
  // The category code 'C' is set so that it can be seen as the first segment of the products
  // strings below.
  const product = aProduct({ c_CategoryCode: 'C' });
  const wish = {
    id: 'W1',
    productId: 'V1',
    public: false,
    quantity: 1,
    purchasedQuantity: 0,
    product: aVariantProduct(),
  };

  // The call is not awaited, so the hit must be recorded by the time the function returns.
  // `toEqual` compares the whole hit, which makes an additional field with a defined value fail
  // the test. The quantity goes in as the number 1 and comes out as the text '1'.
  it('reports an add to the bag at once', () => {
    addToBagFromPdpAnalyticsEvent('V1', 'M1', 'Knit Shirt', '59.5', 1);
    expect(onlyHit()).toEqual({
      type: 'trackAction',
      name: 'Add to bag from PDP',
      data: {
        mobileSource: 'dev-app',
        eventAction: 'click',
        identifier: 'M1',
        name: 'Knit Shirt',
        price: '59.5',
        quantity: '1',
        '&&events': 'event102,scAdd',
        '&&products':
          ';M1;1;59.5;;eVar20=browse|eVar22=Knit Shirt|eVar24=basic|eVar25=IN_STOCK|eVar28=V1|eVar149=M1:Knit Shirt',
      },
    });
  });

  // The rows hold functions, so an event is sent inside its own test and not while the table is
  // being built. The segments read category, id, quantity, price, events and eVars: ';V1;2;30' has
  // no category and stops after the price. `%#` puts the row's index in the title, as a function
  // would not read well there.
  it.each([
    [() => colorSwatchClickAnalyticsEvent(product, { eVar71: 'navy' }), 'C;P1;1;40;;eVar71=navy'],
    [
      () =>
        notifyMeClickAnalyticsEvent(product, {
          id: 'V1',
          priceType: 'basic',
          optionValues: [{ name: 'primarysize', value: 'M' }],
        }),
      'C;P1;1;40;;eVar70=M|eVar71=',
    ],
    [() => cartRemovalAnalyticsEvent(aCartLine({ quantity: 2 })), ';V1;2;30'],
    [
      () => wishlistAddAnalyticsEvent(wish, product),
      ';V1;1;40;;eVar20=wishlist|eVar22=Knit Shirt|eVar24=basic|eVar25=5|eVar28=V1|eVar149=V1:Knit Shirt',
    ],
  ])('writes the products string of action %#', (send, products) => {
    send();
    expect(onlyHit()?.data).toMatchObject({ '&&products': products });
  });

  // The first call finds no state and must still send, with an empty identifier, a guest and zero
  // totals. The second finds bag B1 and account C1.
  it('reads the opened bag and its owner from the store, and does without them', async () => {
    await cartCreationAnalyticsEvent();
    startAppWith(anAccount());
    await cartCreationAnalyticsEvent();

    // Matching against an array also checks its length and order, so exactly two hits are allowed,
    // the one without state first.
    expect(adobeHits('Cart creation')).toMatchObject([
      { data: { identifier: '', userLoginState: 'guest', totalPrice: '0', totalQuantity: '0' } },
      {
        data: {
          identifier: 'B1',
          userId: 'C1',
          userLoginState: 'registered',
          totalPrice: '30',
          totalQuantity: '1',
        },
      },
    ]);
  });

  // An impression reaches Adobe as `trackState`, unlike the click actions, which arrive as
  // `trackAction`.
  it('sends a feed impression as a state', () => {
    feedImpressionAnalyticsEvent({ id: 'F1', name: 'Drop' });
    expect(onlyHit()).toMatchObject({
      type: 'trackState',
      data: { eventAction: 'impression', evar219: 'F1' },
    });
  });

  // 'Outlet' comes first but its type '2' is passed over, and 'Corner' with type '5' is named. The
  // stores are handed over as a promise, and the latitude 40 arrives as text.
  it('names the first store of a listed type', async () => {
    await storeLocatorEngagementAnalyticsEvent(
      Promise.resolve([store('Outlet', '2'), store('Corner', '5')]),
      40,
      -73,
    );
    expect(onlyHit()?.data).toMatchObject({ storename: 'Corner', locationLatitude: '40' });
  });

  // The price 'free' breaks the synchronous event and the rejected store list breaks the
  // asynchronous one. An error that escaped either wrapper would fail the test at the call, and
  // the empty recording shows that no partial hit was sent.
  it('neither throws nor rejects when a hit cannot be built', async () => {
    addToBagFromPdpAnalyticsEvent('V1', 'M1', 'Knit Shirt', 'free', 1);
    await storeLocatorEngagementAnalyticsEvent(Promise.reject(new Error('refused')), 40, -73);
    expect(adobeHits()).toEqual([]);
  });
});

describe('screen views', () => {
  // Without a token the user id passed by the caller is used and counts as registered. A guest
  // token makes the user a guest although 'fallback' is passed, and in a registered token
  // `customer_id` wins over 'fallback'.
  it.each<[CommerceTokenBody | undefined, object]>([
    [undefined, { userLogInState: 'registered', userId: 'fallback', userSessionId: '' }],
    [{ auth_type: 'guest', customer_id: 'G1' }, { userLogInState: 'guest' }],
    [
      { auth_type: 'registered', customer_id: 'C1', visit_id: 'visit' },
      { userId: 'C1', userSessionId: 'visit' },
    ],
  ])('takes the user from the token %j', async (token, expected) => {
    if (token) await storeToken(token);
    // The last argument is step 0, which must arrive as '0' and not be dropped as a falsy value.
    await generalScreenViewEvent('stylequiz', 'stylequiz', '/quiz', undefined, 'fallback', 0);
    // This second view must send nothing, since `onlyHit` accepts a single hit.
    await generalScreenViewEvent('unrouted', 'account', '');

    expect(onlyHit()?.data).toMatchObject({
      ...expected,
      eventCategory: 'stylequiz',
      url: '/quiz',
      previousPageName: '',
      quizstep: '0',
    });
  });

  // The master id M1 names the screen and leads the products string, while `productsku` and
  // `eVar149` keep the variant's id V1. The price range shows as '10 - 20' in its own field, but
  // the products string takes the lower price, 10.
  it('describes a variant under its master', async () => {
    // The promotion id appears in both lists, and the callout expected below is the text of the
    // matching detail.
    const variant = aVariantProduct({
      price: usd(10),
      maxPrice: usd(20),
      priceType: 'sale-partial',
      brand: 'Blue',
      promotions: ['polo-event'],
      promotionsDetails: [{ promotion_id: 'polo-event', callout_msg: 'Buy two, save 20%' }],
    });
    await pdpScreenViewEvent(variant, '/product/V1', '/shop', undefined, 'search');

    expect(onlyHit()).toMatchObject({
      name: 'pdp:M1',
      data: {
        productsku: 'V1',
        productprice: '10 - 20',
        productpromocallout: 'Buy two, save 20%',
        productwebcategory: 'search',
        '&&products':
          ';M1;1;10;;eVar20=search|eVar22=Knit Shirt|eVar24=MRKD|eVar25=IN_STOCK|eVar105=|eVar106=Blue|eVar149=V1:Knit Shirt|eVar224=search',
      },
    });
  });

  // The banner's `fit` is left out because its row is not a grid. `colour` gathers 'red' and
  // 'blue' from the first and third rows, and 'newest' survives because the third row has no sort
  // of its own.
  it('merges the refinements of a listing’s grid rows', async () => {
    await plpScreenViewEvent(
      [
        { type: 'grid', query: { refinements: { colour: ['red'] }, sortBy: 'newest' } },
        { type: 'banner', query: { refinements: { fit: ['slim'] } } },
        { type: 'grid-break', query: { refinements: { size: ['m'], colour: ['blue'] } } },
      ],
      'shirts',
      [{ id: 'men' }, { id: 'shirts' }],
    );
    expect(onlyHit()).toMatchObject({
      name: 'plp:men:shirts',
      data: { pagegender: 'men', sortvalue: 'newest', filtername: 'colour,size', filtervalue: 'red,blue,m' },
    });
  });

  // A query without refinements must still report its sort, with an empty filter name.
  it('reports how a listing is sorted that is not filtered', async () => {
    await plpScreenViewEvent([{ type: 'grid', query: { sortBy: 'newest' } }]);
    expect(onlyHit()?.data).toMatchObject({ sortvalue: 'newest', filtername: '' });
  });

  // 'Pets' has no page gender and disappears without leaving an empty entry, so three values give
  // 'women,kids'.
  it('lists the divisions that a search offers', async () => {
    const values = ['Women', 'Pets', 'Kids & Baby'].map((value) => ({ value, title: value }));
    await searchResultsScreenViewEvent({
      refinements: [{ id: 'c_TamselDivision', title: 'Division', values }],
    });
    expect(onlyHit()?.data).toMatchObject({ pagegender: 'women,kids' });
  });

  // The line for V1 is reported as M1 because the cart's product details contain the variant. A
  // null bag still counts as a view, with an empty products string and `scView` alone.
  it('reports bag lines under their masters, and a missing bag as empty', async () => {
    await cartScreenViewEvent(aCart({ productDetails: [aVariantProduct()] }));
    await cartScreenViewEvent(null);
    expect(adobeHits('Shopping Bag')).toMatchObject([
      {
        data: {
          '&&products':
            ';M1;1;30;;eVar20=|eVar22=Knit Shirt|eVar24=FP|eVar25=IN_STOCK|eVar28=V1|eVar149=M1:Knit Shirt',
        },
      },
      { data: { '&&products': '', '&&events': 'scView' } },
    ]);
  });
});

describe('the order confirmation', () => {
  // One id serves as shipment id and shipping method id, so the expected method shows which
  // shipment was chosen.
  const shipment = (id: string): PlacedOrderShipment => ({
    id,
    gift: false,
    shippingMethod: { id, name: id, shippingPromotions: [] },
  });
  const shipments = [shipment('Ground'), shipment('BOPIS_Method')];

  // A third of 100 rounded to 33.33 would add up to 99.99 again, yet the string must say 100. The
  // two calls differ only in the repeat flag, and the second hit must lack 'purchase' and nothing
  // else among its events.
  it('counts the purchase once, with a line total that three units do not round', async () => {
    const order = anOrder({
      tax: usd(8.25),
      productItems: [anOrderLine({ quantity: 3, totalPrice: usd(100), discountPrice: usd(5) })],
    });
    await orderConfirmationScreenViewEvent(order, [aVariantProduct()], '/done', '/checkout', 'C1', false);
    await orderConfirmationScreenViewEvent(order, [aVariantProduct()], '/done', '/checkout', 'C1', true);

    // The order's discount is written as plain 5, while the same amount on the line is fixed to
    // two decimals as 5.00.
    const events = "event59=5,event60='',event61='',event62='',event77='',event63=8.25,event64,event65";
    const products =
      ';M1;3;100;event64=5.00|event65=100;eVar20=|eVar22=Knit Shirt|eVar24=FP|eVar25=IN_STOCK|eVar28=V1|eVar40=';
    expect(adobeHits('Confirmation')).toMatchObject([
      { data: { '&&events': `purchase,${events}`, '&&products': products } },
      { data: { '&&events': events } },
    ]);
  });

  // A donation is not goods, so only the pick-up line decides and the pick-up method is reported.
  // V2 is goods sent home, so Ground is reported. Both orders count as split, because that check
  // includes donations.
  it.each([
    ['DONATION', 'BOPIS_Method'],
    ['V2', 'Ground'],
  ])('with a pick-up line and a home line of %s ships by %s', async (productId, method) => {
    const productItems = [anOrderLine({ shipmentId: 'bopis' }), anOrderLine({ productId })];
    await orderConfirmationScreenViewEvent(anOrder({ productItems, shipments }), []);
    expect(onlyHit()?.data).toMatchObject({ ordershippingmethod: method, orderissplitshipment: 'true' });
  });

  // The tokens, the masked number and the order token all contain the word 'secret', so a single
  // search covers them.
  it('tells the card’s type and nothing secret', async () => {
    await storeToken({
      auth_type: 'registered',
      access_token: 'secret-access',
      refresh_token: 'secret-refresh',
    });
    const paymentCard = {
      cardType: 'Visa',
      maskedNumber: 'secret-1111',
      creditCardToken: 'secret-card',
      expirationMonth: 1,
      expirationYear: 2040,
    };
    // The gift certificate comes first and has no card, so the expected type has to come from the
    // second payment.
    const payments = [
      { id: '1', paymentMethodId: 'GIFT_CERTIFICATE' },
      { id: '2', paymentMethodId: 'CREDIT_CARD', paymentCard },
    ];
    await orderConfirmationScreenViewEvent(anOrder({ payments, orderToken: 'secret-order' }), []);

    expect(onlyHit()?.data).toMatchObject({
      orderpaymentmethod: 'GIFT_CERTIFICATE,CREDIT_CARD',
      orderpaymenttype: 'Visa',
    });
    // The search runs over the calls to all recorded vendors, not just over the Adobe hits.
    expect(JSON.stringify(vendorCalls())).not.toContain('secret');
  });
});
