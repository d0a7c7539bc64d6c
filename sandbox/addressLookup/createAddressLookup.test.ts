/*
 * Walks through the lookup as an address form does: search for typed text, then fetch the fields
 * of a suggestion by its key.
 */
import { settings } from '@/sandbox/settings';
import { createAddressLookup } from './createAddressLookup';

const lookup = createAddressLookup();
const headers = { 'Auth-Token': settings.addressToken };

it('suggests the streets that begin as typed, and splits the chosen one into fields', async () => {
  // The words 12 and madi begin at 0 and 3 of the suggested text, hence the ranges below, whose
  // ends are exclusive.
  const body = JSON.stringify({ components: { unspecified: ['12 madi'] } });
  const found = await (await lookup.request('/search/v1', { method: 'POST', headers, body })).json();
  expect(found.result.suggestions).toMatchObject([
    {
      text: '12 Madison Avenue, New York NY 10016',
      matched: [
        [0, 2],
        [3, 7],
      ],
    },
  ]);

  const formatted = await lookup.request(`/format/v1/${found.result.suggestions[0].global_address_key}`, {
    headers,
  });
  expect(await formatted.json()).toMatchObject({
    result: {
      address: {
        address_line_1: '12 Madison Avenue',
        locality: 'New York',
        region: 'NY',
        postal_code: '10016',
      },
    },
  });
  // The key is well formed, but 99 lies beyond the list of streets.
  expect((await lookup.request('/format/v1/12-99', { headers })).status).toBe(404);
});
