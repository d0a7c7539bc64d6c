/*
 * Checks two rules of the recently viewed shelf against the real store: it does no rendering work
 * while its page is covered, and it leaves out the product of the page it stands on. Rendering is
 * measured with a Profiler, whose callback fires when something inside it renders.
 */
import { act, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { addRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { RecentlyViewedContainer } from './RecentlyViewedContainer';

test('the shelf of a covered page is left alone, and has what was opened since once it is back', async () => {
  const countDrawing = jest.fn();
  const shelf = (
    <Profiler id="shelf" onRender={countDrawing}>
      <RecentlyViewedContainer pdpProductId="page" />
    </Profiler>
  );
  // The shelf element is created once and reused, so a rerender by itself does not reach into it.
  // Only the context value can, which makes the Profiler's count tell how the shelf reacts to it.
  const page = (isInView: boolean) => <InViewContext value={isInView}>{shelf}</InViewContext>;
  const { store } = renderWithApp(page(true));
  const view = (title: string) =>
    act(() => addRecentlyViewed(store.dispatch, aProduct({ id: title, title })));
  await view('First');
  expect(await screen.findByText('First')).toBeOnTheScreen();

  // Forgets the renders of mounting and of the first product; only those after this point count.
  countDrawing.mockClear();
  screen.rerender(page(false));
  screen.rerender(page(true));
  screen.rerender(page(false));
  await view('Second');
  expect(countDrawing).not.toHaveBeenCalled();

  screen.rerender(page(true));
  // Looked up without waiting: the product must be there as soon as the page is back in view.
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

test('the page of a product leaves it out, also where it was viewed as a variant', async () => {
  const { store } = renderWithApp(<RecentlyViewedContainer pdpProductId="polo" pdpMasterProductId="polo" />);
  // Its own id, 'polo-M', differs from the page's 'polo'; only its master's id gives it away.
  const variant = { id: 'polo-M', title: 'Polo', type: { variant: true }, master: { id: 'polo' } };
  for (const viewed of [{ id: 'cap', title: 'Cap' }, variant])
    await act(() => addRecentlyViewed(store.dispatch, aProduct(viewed)));
  // Waiting for the cap first proves that the shelf is drawn. Without that, the missing polo could
  // just mean that nothing is there yet.
  expect(await screen.findByText('Cap')).toBeOnTheScreen();
  expect(screen.queryByText('Polo')).toBeNull();
});
