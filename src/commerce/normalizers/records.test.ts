/*
 * Checks several record normalizers on small documents with gaps: the customer account with its
 * quiz answers, cards and addresses, then wishlists and search suggestions. The cases fix what a
 * missing, empty or incomplete value turns into.
 */
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { address } from './address';
import { customerAccount } from './customerAccount';
import { customerProductListsNormalizer } from './productList';
import { searchSuggestion } from './searchSuggestion';

it('knows style-quiz answers only once there are some, and only as lists', () => {
  // An empty list alone does not count as an answer, so no quiz appears.
  expect(customerAccount({ c_vorerozivoroBrand: [] }).c_vorerozivoroStyleQuiz).toBeUndefined();
  // The brand list brings the quiz into being. The style is a plain text and not a list, so it
  // comes out empty like the parts that are missing.
  expect(
    customerAccount({ c_vorerozivoroStyle: 'classic', c_vorerozivoroBrand: ['A'] }).c_vorerozivoroStyleQuiz,
  ).toEqual({ brand: ['A'], division: [], interests: [], style: [] });
});

it('reads a saved card, which has no bank account', () => {
  const card = {
    payment_instrument_id: 'p1',
    creation_date: '2024-03-05',
    payment_card: { card_type: 'Visa' },
  };
  // toEqual ignores members that are undefined, so this also passes if the bank account is present
  // as undefined.
  expect(customerAccount({ payment_instruments: [card] }).paymentInstruments).toEqual([
    { id: 'p1', creationDate: '2024-03-05', paymentCard: { cardType: 'Visa' } },
  ]);
});

it.each([
  ['New York', 'NY'],
  ['or', 'OR'],
  ['Île-de-France', 'Île-de-France'],
  [undefined, undefined],
])('reads the state %p that the website has saved as %p', (state_code, stateCode) => {
  // The same document goes through both normalizers. A known name or a lower-case code becomes the
  // upper-case code, and a region that is not recognised stays as it was typed.
  const document = { state_code, city: 'Bostón' };
  expect(customerAccount({ addresses: [document] }).addresses).toMatchObject([{ stateCode, city: 'Bostón' }]);
  // Without a state, address gives an empty text where customerAccount leaves it undefined.
  expect(address(document)?.stateCode).toBe(stateCode ?? '');
});

it('gives a wishlist product a price that can be shown, also when it names no currency', () => {
  const item = {
    id: 'i1',
    product_id: 'v1',
    quantity: 0,
    c_customPrice: 75,
    product: { id: 'v1', price: 98 },
  };
  const [list] = customerProductListsNormalizer({
    data: [{ id: 'l1', customer_product_list_items: [item] }],
  });
  // The quantity of 0 in the document is expected to come out as 1, and the custom price stays
  // apart from the product's own price.
  expect(list?.items).toMatchObject([{ quantity: 1, public: false, c_customPrice: 75 }]);
  expect(getStringPrice(list?.items[0]?.product?.price)).toBe('$98.00');
  expect(customerProductListsNormalizer({})).toEqual([]);
});

it('keeps the suggestions that are complete, and the phrases of a group without a list', () => {
  // The empty brand, the category without a name and the entry without a phrase must all vanish.
  // The product group has no list of products, yet its phrase is kept.
  expect(
    searchSuggestion({
      brand_suggestions: { brands: ['A', '', 'B'] },
      category_suggestions: { categories: [{ id: 'men', name: 'Men' }, { id: 'nameless' }] },
      product_suggestions: { suggested_phrases: [{ phrase: 'oxford' }, {}] },
    }),
  ).toEqual({
    query: '',
    brandSuggestions: { brands: [{ title: 'A' }, { title: 'B' }] },
    categorySuggestions: { categories: [{ categoryId: 'men', title: 'Men' }] },
    productSuggestions: { suggestedPhrases: ['oxford'] },
  });
});
