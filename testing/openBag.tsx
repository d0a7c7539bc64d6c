import { screen, waitFor, within } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { AppStore } from '@/framework/app/types';
import type { LineExtras } from '@/sandbox/shop/createHandles';
import { Cart } from '@/screens/Cart/Cart';
import { fetchCart } from '@/state/cart/fetchCart';
import { createTestStore } from './createTestStore';
import { renderWithApp } from './renderWithApp';
import { sandbox } from './sandbox';

type Line = LineExtras & { variantId: string; quantity?: number };

/** Puts the lines into the current shopper's basket at the shop, and loads it into the store. */
export async function fillBag(lines: Line[], store: AppStore = createTestStore()) {
  const { shop } = sandbox();
  const { id } = await commerceDataSource.fetchCart();
  const customerId = shop.baskets.get(id)?.customerId ?? '';
  for (const { variantId, quantity, ...extras } of lines)
    shop.putInBasket(customerId, variantId, quantity, extras);
  await fetchCart(store.dispatch);
  return store;
}

export const bagSettles = () => waitFor(() => expect(screen.getByTestId('bag')).not.toBeBusy());

/** Draws the bag screen, and waits until it has loaded and been checked. */
export async function openBag(store: AppStore) {
  const view = renderWithApp(<Cart componentId="/cart" />, { store });
  await bagSettles();
  return view;
}

/** Queries within the bag's line at this place. */
export function bagLine(place = 0) {
  const line = screen.UNSAFE_root.findAll(
    (node) => typeof node.type === 'string' && node.props.role === 'listitem',
  )[place];
  if (!line) throw new Error(`The bag has no line ${place}.`);
  return within(line);
}
