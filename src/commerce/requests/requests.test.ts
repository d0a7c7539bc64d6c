/*
 * Checks the bodies and parameters that the two request builders make from the same records, and
 * the address of the back-in-stock request. Several tests put one record through both builders to
 * show where they differ: in look-ahead, in empty values and in which members each one carries.
 * The choice of matcher matters, since `toStrictEqual` also fails on members that are present but
 * undefined, while `toEqual` overlooks them.
 */
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { imageGroup, masterDocument } from '@/testing/documents';
import { CommerceCloudRequestMapping as mapping } from './CommerceCloudRequestMapping';
import { DemandwareDenormalizer as standard } from './DemandwareDenormalizer';
import { getNotifyMeURL } from './getNotifyMeURL';

describe('a product search', () => {
  // The category follows the other refinements, as `refine_3` in the third case, unless the query
  // already has a `cgid`, which then wins over `categoryId`. With nine refinements the category
  // would be the tenth and go unread, so the last case expects it first and "i" pushed to
  // `refine_10`. The "E=MC2" case shows that just the id before the first "=" is exchanged, and
  // `my_c_brand` that the whole id must match.
  it.each<[ProductQuery<QueryRefinements>, object]>([
    [{}, { count: 33 }],
    [
      { limit: '200', page: 1, keyword: 'polo' },
      { count: 200, start: 0, q: 'polo' },
    ],
    [
      {
        categoryId: 'men',
        refinements: { c_brand: ['A', 'B'], c_style: ['x'] },
        page: 2,
        sortBy: 'new',
        expand: ['images', 'prices'],
      },
      {
        refine_1: 'brand=A|B',
        refine_2: 'style=x',
        refine_3: 'cgid=men',
        count: 33,
        start: 30,
        sort: 'new',
        expand: 'images,prices',
      },
    ],
    [
      { categoryId: 'b', refinements: { cgid: ['a'] }, limit: 24 },
      { refine_1: 'cgid=a', count: 27 },
    ],
    [{ refinements: { priceRange: { min: 50, max: 10 } } }, { refine_1: 'priceRange=(10..50)', count: 33 }],
    [
      { refinements: { c_brand: ['E=MC2'], my_c_brand: ['x'] } },
      { refine_1: 'brand=E=MC2', refine_2: 'my_c_brand=x', count: 33 },
    ],
    [
      { categoryId: 'men', refinements: Object.fromEntries([...'abcdefghi'].map((id) => [id, ['1']])) },
      {
        refine_1: 'cgid=men',
        ...Object.fromEntries([...'abcdefghi'].map((id, index) => [`refine_${index + 2}`, `${id}=1`])),
        count: 33,
      },
    ],
  ])('for %j asks for %j', (query, params) => {
    expect(mapping.productQuery(query)).toStrictEqual(params);
  });

  it('has no look-ahead in its standard form', () => {
    // Two full pages of 24 come before page 3, hence the start of 48.
    expect(standard.productQuery({ categoryId: 'men', page: 3 })).toStrictEqual({
      orderable_only: true,
      refine_1: 'cgid=men',
      count: 24,
      start: 48,
    });
  });
});

it("leaves an address's empty extras out when adding, and sends them when editing", () => {
  const address = { id: 'Home', oldId: 'Flat', address2: '', city: 'Boston', emailAddress: 'a@b.example' };
  // `toEqual` is needed here: the standard address also holds members such as `first_name` as
  // undefined.
  expect(standard.customerAddress({ ...address, preferred: false })).toEqual({
    address_id: 'Home',
    city: 'Boston',
    preferred: false,
  });
  // The strict match proves that `oldId` and `title`, which have no entry in the table, are left
  // out entirely.
  expect(mapping.address({ ...address, title: 'Dr' })).toStrictEqual({
    address_id: 'Home',
    address2: '',
    city: 'Boston',
    c_shippingEmailAddress: 'a@b.example',
  });
});

it('splits a payment into its standard and its custom members', () => {
  // Both ids are set so that the expectations below show which one is used.
  const payment = {
    id: 'saved',
    customerPaymentId: 'other',
    amount: makeCurrency({ value: '19.99' }),
    paymentCard: { cardType: 'Visa' },
    encryptedSecurityCode: 'cipher',
    customerNumber: '007',
  };
  const payment_card = { card_type: 'Visa' };
  // The card object carries its other members as undefined, which `toEqual` passes over.
  expect(standard.payment(payment)).toEqual({
    amount: 19.99,
    customer_payment_instrument_id: 'saved',
    payment_card,
  });
  expect(standard.paymentMethod(payment)).toEqual({ payment_method_id: 'saved', payment_card });
  expect(mapping.payment(payment)).toStrictEqual({
    c_encryptedSecurityCode: 'cipher',
    c_shopperReference: '007',
  });
  expect(mapping.paymentMethod(payment)).toStrictEqual({ c_encryptedSecurityCode: 'cipher' });
});

describe('a back-in-stock request', () => {
  // The lifestyle group comes first in the document on purpose: the last test expects the
  // alternate picture all the same.
  const image_groups = [imageGroup('lifestyle', 'Navy'), imageGroup('alternate2', 'Navy')];
  const product = productNormalizer(masterDocument({ brand: 'Oak & Ash', image_groups }));
  // The size's name has a category before its id, so an exact comparison of names would miss it.
  // There is no secondary size, which must give an empty parameter.
  const variant = {
    id: 'v1',
    priceType: 'basic' as const,
    price: makeCurrency({ value: 98.5 }),
    optionValues: [
      { name: 'colorname', value: 'Navy' },
      { name: 'home-rugs-primarysize', value: '8 x 10' },
    ],
  };
  // Parsing undoes the encoding, so the tests compare what a receiver would read. It also turns a
  // bare "+" into a space, which is why the e-mail address contains one.
  const paramsOf = (url: string) => Object.fromEntries(new URL(url).searchParams);

  it('carries an e-mail address and a picture with reserved characters intact', () => {
    // The picture's own "&mymail=x" would add a second `mymail` parameter if it were not encoded.
    expect(
      paramsOf(getNotifyMeURL('a+b&c@d.example', product, variant, undefined, '/img?w=1&mymail=x')),
    ).toEqual({
      prodname: 'Oxford Shirt',
      brandname: 'Oak & Ash',
      productprice: '98.5',
      productimage: '/img?w=1&mymail=x',
      producturl: '/on/demandware.store/Sites-VevozaDurodu_US-Site/en_US/Product-Show?pid=v1',
      productstyleid: 'v1',
      productcolor: 'Navy',
      productsize: '8 x 10',
      sizeSltdSecondry: '',
      mymail: 'a+b&c@d.example',
    });
  });

  it("finds a picture of the variant's colour when given none", () => {
    expect(paramsOf(getNotifyMeURL('a@b.example', product, variant)).productimage).toBe(
      '/image/alternate2-Navy',
    );
  });
});
