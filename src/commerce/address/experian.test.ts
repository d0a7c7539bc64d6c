/*
 * Runs the address lookup on the sandbox's answers and on replaced ones, checking both what is
 * sent and how the reply is reshaped for the form.
 */
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { experian } from './experian';

const answerWith = (body: object) => sandbox().breakRequest('/experian/', { status: 200, body });

it("suggests addresses, and splits the chosen one into the form's fields", async () => {
  const [suggestion] = await experian.search('12 madis');

  // The typed "madis" matches "Madis" in the text's own case, because the ranges index the
  // suggestion and not the input.
  expect(suggestion?.matched.map((range) => suggestion.text.slice(...range))).toEqual(['12', 'Madis']);
  expect(requestsTo('/search/v1').map(({ body }) => JSON.parse(body))).toEqual([
    { country_iso: 'USA', components: { unspecified: ['12 madis'] } },
  ]);
  // The strict comparison also fails on an address2 key that is present but undefined.
  expect(await experian.format(suggestion?.globalAddressKey ?? '')).toStrictEqual({
    address1: '12 Madison Avenue',
    city: 'New York',
    stateCode: 'NY',
    postalCode: '10016',
  });
});

it('accepts a result without suggestions, and a second address line', async () => {
  answerWith({ result: {} });
  expect(await experian.search('x')).toEqual([]);
  answerWith({ result: { address: { address_line_2: 'Apt 4' } } });
  expect((await experian.format('key')).address2).toBe('Apt 4');
});

it('fails on an answer that lacks what was asked for', async () => {
  // No result at all is a failure, unlike the empty result above.
  answerWith({});
  await expect(experian.search('x')).rejects.toThrow('no result');
  answerWith({ result: {} });
  await expect(experian.format('key')).rejects.toThrow('no address');
});
