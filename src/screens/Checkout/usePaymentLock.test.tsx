/*
 * Checks how useNotedLock gathers notices and holds presses back while they are being read.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { sleep } from '@/foundation/utils/sleep';
import { samples } from '@/sandbox/catalogue/samples';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { useNotedLock } from './usePaymentLock';

it('adds notices up, each once, until the next press that comes after they can have been read', async () => {
  const store = await fillBag([samples.polo]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useNotedLock, { wrapper });
  const press = () => act(() => result.current.runAlone('card', async () => undefined));
  // This press marks the bag as seen before the shop's basket is changed behind the app's back.
  await press();

  const { shop } = sandbox();
  shop.putInBasket(shop.readBasket()?.customerId ?? '', samples.sale.variantId);
  await act(() => catchUpWithBasket(store.dispatch));
  act(() => {
    result.current.addNotice('Your gift card has gone.');
    result.current.addNotice('Your gift card has gone.');
    result.current.addChanges(['items', 'total']);
  });
  // The repeated notice is kept once. The message about changes leads although addChanges was
  // called last.
  expect(result.current.notices).toEqual([
    expect.stringContaining('has changed: items, order total.'),
    'Your gift card has gone.',
  ]);

  // Each was meant for what was there before.
  await press();
  // The two waits add up to 1600 ms, yet the next press is still dropped, because the notice added
  // at 800 ms prolongs the reading. This relies on READING_TIME being longer than 800 ms.
  await act(() => sleep(800));
  act(() => result.current.addNotice('Your promo code has lapsed.'));
  await act(() => sleep(800));
  await press();
  expect(result.current.notices).toHaveLength(3);
  await waitFor(() => expect(result.current.isHeldBack).toBe(false));
  await press();
  expect(result.current.notices).toEqual([]);
});
