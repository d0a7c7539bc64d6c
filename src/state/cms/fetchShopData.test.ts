/*
 * Runs the load twice against the sandbox, first with a broken connection and then with a working
 * one, and compares everything that was dispatched.
 */
import { sandbox } from '@/testing/sandbox';
import { fetchShopData } from './fetchShopData';

it('stores a failure, and on a later call the blocks of the category pages', async () => {
  const dispatch = jest.fn();
  // This breaks the first request only; the second call below gets through.
  sandbox().breakRequest('/cms/', 'drop');

  // The text must survive the wrapping: it is what brings up the offline toast.
  await expect(fetchShopData(dispatch)).rejects.toThrow(/network/i);
  await fetchShopData(dispatch);

  const picture = { path: expect.stringContaining(`${sandbox().origin}/images/`) };
  // The list is exact: one action for each call, with no start action before it, as the load is
  // silent.
  expect(dispatch.mock.calls.flat()).toEqual([
    { type: 'CMS_FETCH_SHOP_DATA_FAIL', error: expect.any(Error) },
    {
      type: 'CMS_FETCH_SHOP_DATA_DONE',
      value: expect.arrayContaining([
        expect.objectContaining({
          id: 'men',
          'Location-Label': 'Top',
          'Image-1': picture,
          'Image-2': picture,
        }),
        expect.objectContaining({
          id: 'men',
          'Location-Label': 'Bottom',
          'Link-1': '/shop/men-new-arrivals',
        }),
      ]),
    },
  ]);
});
