/*
 * Tests a customer's account through its routes: address book, paging, password, profile and
 * wardrobe. Each test signs in to a fresh sandbox, so changes to the sample member do not carry
 * over to the next test.
 */
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logIn, signedIn } from '@/sandbox/testing/shoppers';

const { member, employee, addresses } = shopSamples;
const account = `/customers/${member.id}`;

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox();
});

// The member starts with Home, Mom and Studio. Adding a second Home is refused, the new address
// takes the preference and keeps it through its rename, and deleting Studio leaves the preference
// alone.
it('keeps address ids unique and one address preferred', async () => {
  const { send } = await signedIn(sandbox, member);
  const add = (address_id: string) =>
    send('POST', `${account}/addresses`, { ...addresses.portland, address_id, preferred: true });

  expect((await add('Home')).status).toBe(400);
  // The slash and the # make sure that an id survives as one encoded path segment.
  await add('Mum/Dad #2');
  await send('PATCH', `${account}/addresses/${encodeURIComponent('Mum/Dad #2')}`, { address_id: 'Parents' });
  await send('DELETE', `${account}/addresses/Studio`);

  expect((await send('GET', `${account}/addresses`)).body.data).toMatchObject([
    { address_id: 'Home', preferred: false },
    { address_id: 'Mom', preferred: false },
    { address_id: 'Parents', preferred: true, city: 'Portland' },
  ]);
});

it('gives ten addresses unless it is asked for another page', async () => {
  const { send } = await signedIn(sandbox, member);
  // Nine addresses join the three that the member has, which makes 12. The page from index 10
  // therefore holds the last two, H and I.
  for (const address_id of 'ABCDEFGHI')
    await send('POST', `${account}/addresses`, { ...addresses.boston, address_id });
  const page = (query: string) => send('GET', `${account}/addresses${query}`);

  expect((await page('')).body).toMatchObject({ start: 0, count: 10, total: 12 });
  expect((await page('?start=10')).body.data).toMatchObject([{ address_id: 'H' }, { address_id: 'I' }]);
  // A page may hold 200 entries at most, so 201 is the first count to be refused.
  expect((await page('?count=201')).status).toBe(400);
});

// A wrong current password gives 400 and changes nothing, which the second call proves by still
// succeeding with the old one. After that the old password gets 401 and the new one is redirected
// with 303.
it('changes the password only for someone who knows the current one', async () => {
  const { send } = await signedIn(sandbox, member);
  const password = 'Another#9753';
  const change = (current_password: string) =>
    send('PUT', `${account}/password`, { current_password, password });

  expect((await change('wrong')).status).toBe(400);
  expect((await change(member.password)).status).toBe(204);
  expect((await logIn(sandbox, member)).status).toBe(401);
  sandbox.shop.logins.latestLogins.clear();
  expect((await logIn(sandbox, { ...member, password })).status).toBe(303);
});

// Both refusals concern members that a profile may otherwise hold: an address in use by the
// employee, and the flag that marks an employee. The last answer shows the flag still false.
it("edits the profile, but neither to another's e-mail address nor into an employee's", async () => {
  const { send } = await signedIn(sandbox, member);
  expect((await send('PATCH', account, { email: employee.email })).status).toBe(400);
  expect((await send('PATCH', account, { c_activeEmployee: true })).status).toBe(400);

  const c_styleQuizData = [
    { questionSlug: 'style-women', slug: 'women_romantic' },
    { questionSlug: 'brand_pref-men-selection', slug: '' },
  ];
  const headers = { 'x-style-quiz-request': 'true' };
  // The quiz header goes with the answers, and the profile returns them as lists by subject: the
  // slug given for style-women appears under c_vorerozivoroStyle.
  const { body } = await send('PATCH', account, { c_styleQuizData }, headers);
  expect(body).toMatchObject({
    c_activeEmployee: false,
    c_vorerozivoroStyle: ['women_romantic'],
    c_vorerozivoroBrand: [],
  });
});

it('lists past purchases as the wardrobe', async () => {
  const { send } = await signedIn(sandbox, member);
  // The header selects which kind of product list is read; here it is the one made up of past
  // purchases.
  const { body } = await send('GET', `${account}/product_lists?expand=product`, undefined, {
    'x-product-list-type': 'custom_1',
  });
  const items = body.data[0].customer_product_list_items;
  expect(items).toHaveLength(15);
  // The expanded product has to be the one that the entry names by product_id.
  expect(items[0]).toMatchObject({
    product: { id: items[0].product_id },
    c_transactionDate: expect.any(String),
  });
});
